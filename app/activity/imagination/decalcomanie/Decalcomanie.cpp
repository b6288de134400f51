#include "app/activity/imagination/decalcomanie/Game.h"
#include "app/activity/imagination/decalcomanie/Instruction.h"
#include "app/activity/imagination/decalcomanie/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace decalcomanie
{

// Five pictures, each with a clock of its own. Each earns points for what is right in it, and a perfect one
// also for the seconds left.
class Decalcomanie : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "table",
               .boxes = {levelBox(NO_LEVELS), timeBox(), scoreBox()},
               .paper = {.picture = "wood6", .color = 0x817612}});
        _board = board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void newLevel() override
    {
        play(SoundManager::SHUFFLE);
        startClock(TIME_LIMIT + 10 * (_currLevel - 1));
    }

    void onTimeUp() override { _board->submit(); }

    void onLevelComplete(const Event& event) override
    {
        constexpr double LOOK_TIME = 2; // for looking at the result
        constexpr double READY_TIME = 1;
        const int score = event["score"].integer();
        const bool isPerfect = score == 100;
        play(isPerfect ? SoundManager::SUCCESS : SoundManager::FAIL);
        if (isPerfect)
            return winLevel(score, NO_LEVELS, LOOK_TIME);
        addScore(score);
        if (_currLevel == NO_LEVELS)
            return endRun();
        ++_currLevel;
        nextLevel(LOOK_TIME, LOOK_TIME + READY_TIME);
    }

private:
    static constexpr int NO_LEVELS = 5;
    static constexpr int TIME_LIMIT = 40; // of the first level; each further one has 10 seconds more

    Ref<Game> _board;
};
const Registration<Decalcomanie> REGISTRATION{"imagination.decalcomanie.Decalcomanie"};

} // namespace decalcomanie

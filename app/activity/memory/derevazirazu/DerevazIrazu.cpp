/*
 * Connects the game with its title, clock and score. Each level starts the clock afresh, and its
 * result decides between the next level, another attempt and the end of the run.
 */
#include "app/activity/memory/derevazirazu/Game.h"
#include "app/activity/memory/derevazirazu/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace derevazirazu
{

// Ten levels with a clock for each. The third lost level ends the run.
class DerevazIrazu : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "cabin",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = 0x00572C}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 0, .playKeyY = 96});
    }

    void newLevel() override
    {
        play(SoundManager::SHUFFLE);
        // The clock is set for each level, so seconds left over are not carried into the next one.
        startClock(30);
    }

    void onUpdateScore(const Event& event) override { addScore(event, 10, -5); }

    void onLevelComplete(const Event& event) override
    {
        if (event["result"] == Game::SUCCESS)
            return winLevel(50, NO_LEVELS);
        addScore(-20);
        // Counted from 1, the third loss makes this 4, which is above NO_TRIALS. Before that, the
        // level number stays the same.
        if (++_currTrial > NO_TRIALS)
            endRun();
        else
            nextLevel(1, 2);
    }

private:
    static constexpr int NO_LEVELS = 10;
    static constexpr int NO_TRIALS = 3;
};
const Registration<DerevazIrazu> REGISTRATION{"memory.derevazirazu.DerevazIrazu"};

} // namespace derevazirazu

#include "app/activity/imagination/doubledelivery/Game.h"
#include "app/activity/imagination/doubledelivery/Instruction.h"
#include "app/activity/imagination/doubledelivery/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace doubledelivery
{

// Four towns, each against a clock of its own. Whoever fails or taps Retry tries again with a full clock, but
// loses a few points.
class DoubleDelivery : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "square",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = 0x928921}});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void newLevel() override
    {
        play(SoundManager::SHUFFLE);
        startClock(TIME_LIMIT);
    }

    void onLevelComplete(const Event& event) override
    {
        if (event["result"] == BaseGame::SUCCESS)
            return winLevel(CORRECT_SCORE, NO_LEVELS, LOOK_TIME);
        addScore(WRONG_SCORE);
        nextLevel(LOOK_TIME);
    }

private:
    static constexpr int NO_LEVELS = 4;
    static constexpr int TIME_LIMIT = 60;
    static constexpr int CORRECT_SCORE = 25;
    static constexpr int WRONG_SCORE = -5;
    static constexpr double LOOK_TIME = 1;
};
const Registration<DoubleDelivery> REGISTRATION{"imagination.doubledelivery.DoubleDelivery"};

} // namespace doubledelivery

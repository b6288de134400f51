/*
 * Runs the fox hunt against a clock. Every finished level leads to another deal, and only a
 * trapped fox raises the level number, so an escape repeats the level with newly drawn bushes.
 * Higher levels start with fewer bushes, from 13 at level 1 down to 9 from level 5 on.
 */
#include "app/activity/space/rovuzevozavu/Game.h"
#include "app/activity/space/rovuzevozavu/Instruction.h"
#include "app/activity/space/rovuzevozavu/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace rovuzevozavu
{

// The player traps as many foxes as he can in three minutes. When a fox escapes, the level is dealt again.
class RovuZevOzavu : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene(
            {.background = "bg", .boxes = {levelBox(), timeBox(), scoreBox()}, .paper = {.color = 0x9E9313}});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void newRun() override { startClock(TIME_LIMIT); }

    // The event's result chooses between the two scores: a trapped fox brings 20 points, an escape
    // costs 5.
    void onUpdateScore(const Event& event) override { addScore(event, SUCCESS_SCORE, FAIL_SCORE); }

    void onLevelComplete(const Event& event) override
    {
        constexpr double LOOK_TIME = 1, READY_TIME = 1;
        if (event["result"] == Game::SUCCESS)
            ++_currLevel;
        // The second time includes the first: 1 second to look, then 2 in total.
        nextLevel(LOOK_TIME, LOOK_TIME + READY_TIME);
    }

private:
    static constexpr int TIME_LIMIT = 180;
    static constexpr int SUCCESS_SCORE = 20;
    static constexpr int FAIL_SCORE = -5;
};
const Registration<RovuZevOzavu> REGISTRATION{"space.rovuzevozavu.RovuZevOzavu"};

} // namespace rovuzevozavu

/*
 * Sets up the scene and turns the game's events into score, trials and levels. A tap is reported
 * twice: at once for the score, where the run may end, and again when the cloth has gone, to
 * choose the next level.
 */
#include "app/activity/memory/insectfriends/Game.h"
#include "app/activity/memory/insectfriends/Instruction.h"
#include "app/activity/memory/insectfriends/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace insectfriends
{

// Sixteen levels with a single clock. Choosing an insect again costs a trial; the third time, the run ends.
class InsectFriends : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "meadow",
               .boxes = {levelBox(NO_LEVELS, ""), timeBox(), scoreBox()},
               .paper = {.color = 0x006837}});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void newRun() override { startClock(120); }

    void onUpdateScore(const Event& event) override
    {
        // A right choice on level 7 is worth 70 points, while a wrong one costs 10 on any level.
        if (!addScore(event, 10 * _currLevel, -10))
        {
            if (++_currTrial > NO_TRIALS)
                endRun();
        }
        else if (_currLevel == NO_LEVELS)
            endRun({.withSecondsLeft = true});
    }

    void onLevelComplete(const Event& event) override
    {
        // Adds 1 or 0. After a wrong choice the same level is laid again, with the same insects in
        // new places.
        _currLevel += event["result"] == Game::SUCCESS;
        nextLevel();
    }

private:
    static constexpr int NO_LEVELS = 16;
    static constexpr int NO_TRIALS = 3;
};
const Registration<InsectFriends> REGISTRATION{"memory.insectfriends.InsectFriends"};

} // namespace insectfriends

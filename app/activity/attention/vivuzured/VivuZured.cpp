/*
 * Keeps count of levels and trials for the piggy puzzle and reacts to what its board reports. A
 * won level leads to the next one or to the end of the run, while an expired clock, a stuck board
 * and the replay key all end in loseTrial.
 */
#include "app/activity/attention/vivuzured/Game.h"
#include "app/activity/attention/vivuzured/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace vivuzured
{

// Ten levels against the clock, each won when only one piggy is left. The third lost attempt ends the run.
class VivuZured : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "bg",
               .boxes = {levelBox(NO_LEVELS), timeBox(), scoreBox()},
               .paper = {.color = 0x6369C7}});
        board<Game>();
        title<Title>();
    }

    void newLevel() override { startClock(TIME_LIMIT); }

    void onUpdateScore(const Event& event) override { addScore(event, CORRECT_SCORE, 0); }

    void onTimeUp() override { loseTrial(); }

    void onLevelComplete(const Event& event) override
    {
        if (event["result"] == Game::FAIL)
            return loseTrial();
        // Comes before the test for the last level, so that level earns its seconds too.
        addSecondsLeft();
        // Winning the last level on trial 1 gives a bonus of 50 * (3 - 1) = 100, on trial 3 a
        // bonus of 0.
        if (_currLevel == NO_LEVELS)
            return endRun({.bonuses = {BONUS_SCORE * (NO_TRIALS - _currTrial)}});
        ++_currLevel;
        nextLevel(1, 2);
    }

private:
    static constexpr int NO_LEVELS = 10;
    static constexpr int NO_TRIALS = 3;
    static constexpr int TIME_LIMIT = 20;
    static constexpr int CORRECT_SCORE = 10;
    static constexpr int BONUS_SCORE = 50; // for each trial left

    void loseTrial()
    {
        if (_currTrial == NO_TRIALS)
            return endRun();
        // Only the trial advances; _currLevel stays as it is.
        ++_currTrial;
        nextLevel(0, 1);
    }
};
const Registration<VivuZured> REGISTRATION{"attention.vivuzured.VivuZured"};

} // namespace vivuzured

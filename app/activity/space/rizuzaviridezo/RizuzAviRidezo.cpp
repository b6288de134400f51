/*
 * Keeps score, level and trials for the roof game. Each landing adds points and raises the level
 * without a new deal, so the same street goes on. A fall costs points and either starts the next
 * trial at level 1 or ends the run.
 */
#include "app/activity/space/rizuzaviridezo/Instruction.h"
#include "app/activity/space/rizuzaviridezo/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace rizuzaviridezo
{

// A run over the roofs ends with the third fall; there is no clock. Longer bridges bring more points.
class RizuzAviRidezo : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x57B6E7;
        scene({.background = "RizuzAviRidezo_bg",
               .boxes = {trialBox(NO_TRIALS), levelBox(), scoreBox()},
               .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void onUpdateScore(const Event& event) override
    {
        constexpr int TILE_SCORE = 10;
        // The event carries the bridge's length in units, and only whole columns count: 200 / 64 =
        // 3.125 gives 3, thus 30 points.
        addScore(TILE_SCORE * static_cast<int>(event["score"].number() / Street::TILE_SIZE));
        ++_currLevel;
    }

    void onLevelComplete(const Event&) override
    {
        constexpr int FALL_COST = 10;
        // The score can't drop below zero: a fall at 5 points leaves 0.
        _score = std::max(0, _score - FALL_COST);
        // Tested before the trial number goes up, so a fall in trial 3 ends the run and deals
        // nothing more.
        if (_currTrial == NO_TRIALS)
            return endRun();
        ++_currTrial;
        _currLevel = 1;
        nextLevel(0, 0.5);
    }

private:
    static constexpr int NO_TRIALS = 3;
};
const Registration<RizuzAviRidezo> REGISTRATION{"space.rizuzaviridezo.RizuzAviRidezo"};

} // namespace rizuzaviridezo

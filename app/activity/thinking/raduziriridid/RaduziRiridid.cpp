/*
 * Ties the pyramid game to a run: one clock covers all levels, each completed level leads to the
 * next, and the last one adds the time left and ends the run.
 */
#include "app/activity/thinking/raduziriridid/Game.h"
#include "app/activity/thinking/raduziriridid/Instruction.h"
#include "app/activity/thinking/raduziriridid/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace raduziriridid
{

// The player has two minutes to fill in five floors. The seconds left become points.
class RaduziRiridid : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x78506D;
        scene({.background = "desert_bg",
               .boxes = {levelBox(NO_LEVELS), timeBox(), scoreBox()},
               .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void newRun() override
    {
        play(SoundManager::SHUFFLE);
        startClock(TIME_LIMIT);
    }

    // Level n has n stones to fill in, so five levels give 15 right answers, or 300 points, before
    // the seconds are added.
    void onUpdateScore(const Event& event) override { addScore(event, CORRECT_SCORE, WRONG_SCORE); }

    void onLevelComplete(const Event&) override
    {
        play(SoundManager::SUCCESS);
        if (_currLevel == NO_LEVELS)
        {
            // Game raises STOP_TIMER before the last results are shown, so that showing them costs
            // no seconds.
            addSecondsLeft();
            return endRun();
        }
        ++_currLevel;
        nextLevel();
    }

private:
    static constexpr int NO_LEVELS = 5;
    static constexpr int TIME_LIMIT = 120;
    static constexpr int CORRECT_SCORE = 20, WRONG_SCORE = -5;
};
const Registration<RaduziRiridid> REGISTRATION{"thinking.raduziriridid.RaduziRiridid"};

} // namespace raduziriridid

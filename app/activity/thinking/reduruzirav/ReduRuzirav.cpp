/*
 * Gives each level its own clock and turns the events of the game into points and level ends. A
 * level closes in the same way whether time runs out or Game reports a loss, and after the third
 * the run ends.
 */
#include "app/activity/thinking/reduruzirav/Game.h"
#include "app/activity/thinking/reduruzirav/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace reduruzirav
{

// Three levels on the same rack. Each lasts until its minute is over, or the rack tips over or is full.
class ReduRuzirav : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x00562E;
        scene({.background = "pitch",
               .boxes = {levelBox(NO_LEVELS, ""), timeBox(), scoreBox()},
               .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay(
            {.scale = 0.75f, .captionY = 0, .scenes = {{}, {.isPractice = true, .gainsToSolve = 1}, {}}});
    }

    void newLevel() override { startClock(TIME_LIMIT); }

    void onUpdateScore(const Event& event) override
    {
        // Three balls that vanish together bring 30 points, and a chain reaction scores step by
        // step.
        addScore(BALL_SCORE * event["score"].integer(), placeOf(event));
    }

    void onTimeUp() override { endLevel(); }
    void onLevelComplete(const Event&) override { endLevel(); }

private:
    static constexpr int NO_LEVELS = 3;
    static constexpr int TIME_LIMIT = 60;
    static constexpr int BALL_SCORE = 10;

    void endLevel()
    {
        // Applies to both ways of ending, so the player can still see the final rack for a second.
        constexpr double LOOK_TIME = 1;
        if (_currLevel == NO_LEVELS)
            endRun({.lookTime = LOOK_TIME});
        else
            showLevelOut(LOOK_TIME);
    }
};
const Registration<ReduRuzirav> REGISTRATION{"thinking.reduruzirav.ReduRuzirav"};

} // namespace reduruzirav

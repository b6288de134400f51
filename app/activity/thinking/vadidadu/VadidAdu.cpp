/*
 * Connects the board to the activity's clock, score and levels. initView() creates the board, and
 * resume() relies on it. After that the board's events drive the scoring: a score update costs
 * points, and a completed level earns them and counts towards the last level.
 */
#include "app/activity/thinking/vadidadu/Game.h"
#include "app/activity/thinking/vadidadu/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace vadidadu
{

// Seven meadows, each with a clock of its own. The seconds left become points.
class VadidAdu : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

    void resume() override
    {
        BaseActivity::resume();
        _board->recallDog();
    }

protected:
    void initView() override
    {
        scene({.background = "sky",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = 0x26354D}});
        _board = board<Game>();
        title<Title>();
        howToPlay({.scale = 0.8f, .captionY = 0});
    }

    void newLevel() override { startClock(secondsForLevel(30, 10, 60)); }

    // The event's content is ignored, so every update costs 10 points; five of them equal the 50
    // for a level.
    void onUpdateScore(const Event&) override { addScore(FAIL_SCORE); }
    void onLevelComplete(const Event&) override { winLevel(SUCCESS_SCORE, NO_LEVELS); }

private:
    static constexpr int NO_LEVELS = 7, SUCCESS_SCORE = 50, FAIL_SCORE = -10;

    Ref<Game> _board;
};
const Registration<VadidAdu> REGISTRATION{"thinking.vadidadu.VadidAdu"};

} // namespace vadidadu

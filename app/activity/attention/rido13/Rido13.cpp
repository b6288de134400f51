/*
 * Sets up the screen and turns the game's events into score and progress. The clock starts once
 * per run and isn't restarted between pyramids, so a quickly cleared one leaves more time for the
 * next.
 */
#include "app/activity/attention/rido13/Game.h"
#include "app/activity/attention/rido13/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace rido13
{

// The player has two minutes to clear as many pyramids as possible.
class Rido13 : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x6369C7;
        scene({.layout = PlayScreen::Layout::TILED,
               .tint = BG_COLOR,
               .boxes = {{}, timeBox(), scoreBox()},
               .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 0});
    }

    void newRun() override { startClock(120); }
    // Takes the points as the game reports them. A pyramid cleared with a stock partner for each
    // card but the kings makes 28 removals: 28 * 5 + 100 = 240.
    void onUpdateScore(const Event& event) override { addScore(event["score"].integer()); }
    void onLevelComplete(const Event&) override { nextLevel(0.5, 0.5); }
};
const Registration<Rido13> REGISTRATION{"attention.rido13.Rido13"};

} // namespace rido13

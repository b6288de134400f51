/*
 * Sets up the play screen and the clock for the gem board, and turns its reports into points. The
 * board sends a score update each time gems vanish, and scoring needs nothing but the count in it,
 * so no state is kept here between updates.
 */
#include "app/activity/composition/treasurehunt/Game.h"
#include "app/activity/composition/treasurehunt/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace treasurehunt
{

// A run lasts two minutes. Each gem that vanishes brings ten points.
class TreasureHunt : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "Metal3",
               .layout = PlayScreen::Layout::TILED,
               .boxes = {{}, timeBox(), scoreBox()},
               .paper = {.picture = "Metal3", .color = 0x9DB4F0}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.85f, .captionY = 0});
    }

    void newRun() override { startClock(120); }

    // The streak is the number of gems that vanish together: 4 gems bring 40 points.
    void onUpdateScore(const Event& event) override { addScore(10 * event["streak"].integer()); }
};
const Registration<TreasureHunt> REGISTRATION{"composition.treasurehunt.TreasureHunt"};

} // namespace treasurehunt

/*
 * Sets up the scene and keeps score on a single clock of 90 seconds. There is no handling of
 * completed levels, as the game reports none outside the instruction.
 */
#include "app/activity/memory/samesymbol/Game.h"
#include "app/activity/memory/samesymbol/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace samesymbol
{

// As many cards as one can judge in a minute and a half.
class SameSymbol : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        // The first box stays empty because there is no level to show.
        scene({.background = "tent",
               .boxes = {{}, timeBox(), scoreBox()},
               .paper = {.picture = "wood6", .color = 0x78506D}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.75f, .captionY = 0});
    }

    void newRun() override { startClock(90); }

    void onUpdateScore(const Event& event) override { addScore(event, 10, -5); }
};
const Registration<SameSymbol> REGISTRATION{"memory.samesymbol.SameSymbol"};

} // namespace samesymbol

/*
 * Fills the screen with a veil that starts hidden and is only hidden again by a touch, so one node
 * can serve many pauses.
 */
#include "app/view/menu/SeriesPause.h"

#include "stage/Stage.h"
#include "stage/display/Quad.h"
#include "stage/text/Text.h"

using namespace stage;

namespace menu
{

SeriesPause::SeriesPause(const std::string& seriesName, std::function<void()> resumeGame)
{
    const float height = Stage::get().height();
    add<Quad>(Stage::WIDTH, height, BLACK)->setCornerAlphas({1, 1, 0.75f, 0.75f});
    add<Text>(seriesName + " Paused\n\nTouch anywhere to continue",
              TextStyle{.size = 48,
                        .width = Stage::WIDTH,
                        .height = height,
                        .align = Align::CENTER,
                        .alignY = AlignY::MIDDLE});
    onTouch(
        [this, resumeGame = std::move(resumeGame)](const Touch& touch)
        {
            // Acting at the end of the touch means that a cancelled one leaves the pause as it is.
            if (!touch.ended())
                return;
            // Hidden before the call, so that `resumeGame` may show the veil again.
            hide();
            resumeGame();
        });
    hide();
}

} // namespace menu

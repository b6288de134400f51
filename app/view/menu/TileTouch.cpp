/*
 * Shrinks a tile when a touch begins, restores it when the touch ends or is cancelled, and reports
 * only the touch that ended.
 */
#include "app/view/menu/TileTouch.h"

#include <utility>

using namespace stage;

namespace menu
{

void makeTileTappable(Node& tile, std::function<void()> onChosen)
{
    static constexpr float PRESSED_SCALE = 0.9f;
    constexpr double SHRINK_TIME = 0.08;
    tile.onTouch(
        [&tile, onChosen = std::move(onChosen)](const Touch& touch)
        {
            if (touch.began())
                tile.tween(SHRINK_TIME, {.scale = PRESSED_SCALE});
            if (!touch.ended() && !touch.cancelled())
                return;
            // A quick tap can end within the 0.08 seconds of shrinking. A tween still running
            // would then undo the scale set below.
            tile.stopTweens();
            tile.setScale(1);
            if (touch.ended())
                onChosen();
        });
}

} // namespace menu

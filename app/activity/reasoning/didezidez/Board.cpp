#include "app/activity/reasoning/didezidez/Board.h"

#include "stage/Stage.h"
#include "stage/display/Filter.h"
#include "stage/display/Quad.h"
#include "stage/display/Shape.h"
#include "stage/display/TiledImage.h"

#include <algorithm>
#include <cmath>

using namespace stage;

namespace didezidez
{

Board::Board(Ref<GameContent> content, int cols, int rows) : GameNode(std::move(content))
{
    constexpr Color BOARD_COLOR = 0xFAE89D, SIDE_COLOR = 0xB98A45;
    constexpr float SIDE = 10, LINE = 2;
    setTouchable(false);
    const Point end = crossing({cols, rows}), last = crossing({cols - 1, rows - 1});
    const auto block = add<Node>();
    block->add<Quad>(end.x, end.y + SIDE, SIDE_COLOR);
    block->add<TiledImage>(texture("wood_grain"), end.x, end.y, BOARD_COLOR);
    block->setFilter(Filter::shadow({.distance = 9, .alpha = 0.45f, .blur = 5}));

    // Whole pixels thick and apart, so that all look alike; smooth, so that none is lost where it is shown
    // smaller.
    const float pixel = 1 / Stage::get().density();
    const auto snapped = [pixel](float length) { return std::max(1.f, std::round(length / pixel)) * pixel; };
    const Stroke stroke{.thickness = snapped(LINE), .color = BLACK};
    const auto lines = add<Shape>();
    lines->setAlpha(0.6f);
    for (float x = TILE_SIZE; x <= last.x; x += TILE_SIZE)
        lines->line({snapped(x), TILE_SIZE}, {snapped(x), last.y}, stroke);
    for (float y = TILE_SIZE; y <= last.y; y += TILE_SIZE)
        lines->line({TILE_SIZE, snapped(y)}, {last.x, snapped(y)}, stroke);
}

} // namespace didezidez

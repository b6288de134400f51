#include "app/activity/reasoning/didezidez/Board.h"

#include "stage/display/Filter.h"
#include "stage/display/Quad.h"
#include "stage/display/TiledImage.h"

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

    const auto lines = add<Node>();
    lines->setAlpha(0.6f);
    const auto rule = [&](float x, float y, float width, float height)
    { lines->add<Quad>(width, height, BLACK)->setPosition(x - LINE / 2, y - LINE / 2); };
    for (float x = TILE_SIZE; x <= last.x; x += TILE_SIZE)
        rule(x, TILE_SIZE, LINE, last.y - TILE_SIZE + LINE);
    for (float y = TILE_SIZE; y <= last.y; y += TILE_SIZE)
        rule(TILE_SIZE, y, last.x - TILE_SIZE + LINE, LINE);
}

} // namespace didezidez

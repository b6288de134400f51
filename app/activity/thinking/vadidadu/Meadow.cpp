/*
 * Reads a level from its JSON data into a grid of tiles and the dog's starting place. Cells that
 * the data doesn't name stay holes.
 */
#include "app/activity/thinking/vadidadu/Meadow.h"

using namespace stage;

namespace vadidadu
{

namespace
{

Cell cellOf(const Json& item)
{
    return {item[0].integer(), item[1].integer()};
}

} // namespace

Tile Tile::ofCode(int code)
{
    constexpr Direction WAYS[] = {Direction::RIGHT, Direction::DOWN, Direction::UP, Direction::LEFT};
    constexpr int WAY_COUNT = 4;
    if (code < ARROW)
        return {static_cast<Kind>(code)};
    // Codes 6 to 9 are arrows and 10 to 13 escalators, in the order of WAYS. Code 11 gives (11 -
    // 6) % 4 = 1, an escalator that leads down.
    return {code < ARROW + WAY_COUNT ? ARROW : ESCALATOR, WAYS[(code - ARROW) % WAY_COUNT]};
}

Meadow::Meadow(const Json& level)
    : _grid{level["cols"].integer(), level["rows"].integer()}, _tiles(_grid.size())
{
    for (const Json& cell : level["tiles"].items())
        set(cellOf(cell), {Tile::GROUND});
    // Items come after the ground, as they replace it in their cells. Code 0 stands for the dog,
    // whose cell keeps its tile; its last two numbers must form a step that directionOf() knows,
    // because the result is used unchecked.
    for (const Json& item : level["items"].items())
        if (const int code = item[2].integer(); code != 0)
            set(cellOf(item), Tile::ofCode(code));
        else
        {
            _start = cellOf(item);
            _startWay = *directionOf({item[3].integer(), item[4].integer()});
        }
}

} // namespace vadidadu

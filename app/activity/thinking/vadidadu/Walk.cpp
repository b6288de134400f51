/*
 * Decides the dog's way one step at a time. next() first applies the tile of a cell that was just
 * entered, then tries the cell ahead and turns if that is closed. It changes cell and facing at
 * once, while secondsOf() tells how long the step lasts.
 */
#include "app/activity/thinking/vadidadu/Walk.h"

#include <utility>

namespace vadidadu
{

double Walk::secondsOf(Step step)
{
    switch (step)
    {
    case Step::TURN:
        return 0.1;
    case Step::LAND:
        return 0.15;
    case Step::HOP:
    case Step::RIDE:
        return 0.4;
    default:
        return 1;
    }
}

Walk::Step Walk::next()
{
    // The flag is cleared as it is read, so a tile acts once per entry and the start tile not at
    // all. After LAND the next call therefore goes straight to the hop: 0.4 + 0.15 seconds for a
    // plain tile.
    if (const Tile tile = _meadow.at(_cell); std::exchange(_hasEntered, false))
        switch (tile.kind)
        {
        case Tile::GOAL:
            return Step::WIN;
        case Tile::LAVA:
            return Step::LOSE;
        case Tile::CROSS:
            break;
        case Tile::ARROW:
            _facing = tile.way;
            break;
        case Tile::ESCALATOR:
            // An end outside the meadow makes the dog turn, but a closed one inside lets it try to
            // hop the way it faces. A ride leaves the facing as it was.
            if (const Cell end = _cell + stepTo(tile.way); !_meadow.grid().contains(end))
                return turn();
            else if (tryEnter(end))
                return Step::RIDE;
            break;
        default:
            return Step::LAND;
        }
    return tryEnter(_cell + stepTo(_facing)) ? Step::HOP : turn();
}

Walk::Step Walk::turn()
{
    _facing = turned(_facing, 1);
    return Step::TURN;
}

bool Walk::tryEnter(Cell cell)
{
    if (!_meadow.at(cell).isOpen())
        return false;
    _cell = cell;
    _hasEntered = true;
    return true;
}

} // namespace vadidadu

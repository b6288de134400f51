/*
 * Keeps the tiles in one flat vector and works out the rules of movement from it. targets walks
 * from a piggy in each direction and lets canPass judge the number of piggies crossed. canAnyMove
 * asks it about the cells of the grid, and move carries out one of its results without checking it
 * again.
 */
#include "app/activity/attention/vivuzured/Sty.h"

namespace vivuzured
{

namespace
{

// Returns whether a piggy of this kind can go to the cell behind `otherCount` other piggies.
bool canPass(Sty::Tile kind, int otherCount)
{
    switch (kind)
    {
    case Sty::JUMP_TILE:
        return otherCount == 1;
    case Sty::ONEMOVE_TILE:
        return otherCount == 0;
    case Sty::TELEPORT_TILE:
        return otherCount > 0;
    default:
        return false;
    }
}

} // namespace

Sty::Sty(const stage::Json& level)
    : _size{level["cols"].integer(), level["rows"].integer()}, _tiles(_size.size())
{
    // Cells missing from the layout stay EMPTY_TILE, as the vector starts out filled with zeros.
    for (const stage::Json& piece : level["layout"].items())
        _tiles[_size.indexOf({piece[0].integer(), piece[1].integer()})] =
            static_cast<Tile>(piece[2].integer());
}

bool Sty::hasPiggy(Cell cell) const
{
    // contains() comes first, so a walk past the edge ends here without reading a tile.
    return _size.contains(cell) && (*this)[cell] != EMPTY_TILE && (*this)[cell] != OBSTACLE_TILE;
}

int Sty::piggyCount() const
{
    int count = 0;
    for (int i = 0; i < _size.size(); ++i)
        count += hasPiggy(_size.cellOf(i));
    return count;
}

std::vector<Cell> Sty::targets(Cell piggy) const
{
    std::vector<Cell> targets;
    for (const Direction direction : DIRECTIONS)
    {
        int otherCount = 0;
        Cell cell = piggy + stepTo(direction);
        for (; hasPiggy(cell); cell = cell + stepTo(direction))
            ++otherCount;
        // With piggies in columns 1 and 2 and column 3 empty, otherCount is 2 for a piggy in
        // column 0: a TELEPORT_TILE may land in column 3, a JUMP_TILE may not.
        if (_size.contains(cell) && (*this)[cell] == EMPTY_TILE && canPass((*this)[piggy], otherCount))
            targets.push_back(cell);
    }
    return targets;
}

bool Sty::canAnyMove() const
{
    for (int i = 0; i < _size.size(); ++i)
        if (!targets(_size.cellOf(i)).empty())
            return true;
    return false;
}

std::vector<Cell> Sty::move(Cell piggy, Cell target)
{
    const auto tileAt = [this](Cell cell) -> Tile& { return _tiles[_size.indexOf(cell)]; };
    const Tile movedKind = std::exchange(tileAt(piggy), EMPTY_TILE);
    tileAt(target) = movedKind == ONEMOVE_TILE ? ONESLEEP_TILE : movedKind;

    std::vector<Cell> leaptCells;
    // Needs a target in a straight line from the piggy, as targets returns. For a single step the
    // loop doesn't run and the result is empty.
    const Cell step = stepTo(*directionOf(target - piggy));
    for (Cell cell = piggy + step; cell != target; cell = cell + step)
    {
        tileAt(cell) = EMPTY_TILE;
        leaptCells.push_back(cell);
    }
    return leaptCells;
}

} // namespace vivuzured

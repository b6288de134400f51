#pragma once

#include "app/kit/Grid.h"

#include <algorithm>
#include <vector>

namespace thinking
{

// A side of a game for two. For a cell, it tells whose piece lies there, or NONE.
enum class Side
{
    NONE,
    PLAYER,
    COMPUTER
};

constexpr Side opponentOf(Side side)
{
    return side == Side::PLAYER ? Side::COMPUTER : Side::PLAYER;
}

// Knows whose piece lies in each cell.
class Position
{
public:
    explicit Position(GridSize grid) : _grid(grid), _sides(grid.size(), Side::NONE) {}

    const GridSize& grid() const { return _grid; }
    // Returns NONE for cells outside the board.
    Side at(Cell cell) const { return _grid.contains(cell) ? _sides[_grid.indexOf(cell)] : Side::NONE; }
    bool isFree(Cell cell) const { return _grid.contains(cell) && at(cell) == Side::NONE; }
    int count(Side side) const { return static_cast<int>(std::ranges::count(_sides, side)); }

    void set(Cell cell, Side side) { _sides[_grid.indexOf(cell)] = side; }

private:
    GridSize _grid;
    std::vector<Side> _sides;
};

} // namespace thinking

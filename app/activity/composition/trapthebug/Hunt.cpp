/*
 * Keeps track of which cells are covered and where the bug sits. The constructor lays the edge and
 * picks a start cell; after that, a caller alternates fill() and moveBug(), and reads
 * escapeCells() to learn whether the bug is caught.
 */
#include "app/activity/composition/trapthebug/Hunt.h"

using namespace stage;

namespace trapthebug
{

Hunt::Hunt(GridSize grid, Random& random) : _grid(grid)
{
    constexpr int MIN_ESCAPE_CELLS = 3;
    for (int i = 0; i < grid.size(); ++i)
    {
        // The filled edge also keeps the bug inside, so the cells beside it are always within the
        // grid and isFree() can look them up without a range check.
        const auto [col, row] = grid.cellOf(i);
        _isFilled.push_back(col == 0 || row == 0 || col == grid.cols - 1 || row == grid.rows - 1);
    }
    std::vector<Cell> startCells;
    // isFree() must come first, so that freeBeside() is not asked about an edge cell. In a grid of
    // 5 x 5, the inner 3 x 3 cells are free: its corners have only 2 free neighbours and drop out,
    // the other five qualify.
    for (int i = 0; i < grid.size(); ++i)
        if (const Cell cell = grid.cellOf(i); isFree(cell) && freeBeside(cell).size() >= MIN_ESCAPE_CELLS)
            startCells.push_back(cell);
    _bugCell = random.pick(startCells);
}

std::vector<Cell> Hunt::freeBeside(Cell cell) const
{
    std::vector<Cell> cells;
    for (const Direction direction : {Direction::UP, Direction::LEFT, Direction::RIGHT, Direction::DOWN})
        if (const Cell next = cell + stepTo(direction); isFree(next))
            cells.push_back(next);
    return cells;
}

// Of several escape cells, never chooses the first one, since Random::shuffle() moves every element.
void Hunt::moveBug(Random& random)
{
    auto cells = escapeCells();
    random.shuffle(cells);
    _bugCell = cells.front();
}

} // namespace trapthebug

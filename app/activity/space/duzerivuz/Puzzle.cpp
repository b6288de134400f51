/*
 * Deals a model pattern and two near copies, each of which differs from it in one item.
 */
#include "app/activity/space/duzerivuz/Puzzle.h"

namespace duzerivuz
{

Puzzle Puzzle::deal(GridSize grid, int shapeCount, int colorCount, stage::Random& random)
{
    // A grid of 2 by 2 gets 3 items, which with the spare cell uses all 4. Larger grids get 5 to
    // 8, so they need at least 9 cells.
    const int itemCount = grid.size() == 4 ? 3 : 5 + random.below(4);

    std::vector<Look> looks;
    for (int shapeIndex = 0; shapeIndex < shapeCount; ++shapeIndex)
        for (int colorIndex = 0; colorIndex < colorCount; ++colorIndex)
            looks.push_back({shapeIndex, colorIndex});
    std::vector<Cell> cells;
    for (int index = 0; index < grid.size(); ++index)
        cells.push_back(grid.cellOf(index));
    // One look and one cell more than the model needs, for the two wrong patterns.
    looks = random.choose(std::move(looks), itemCount + 1);
    cells = random.choose(std::move(cells), itemCount + 1);

    Puzzle puzzle{.grid = grid};
    for (int i = 0; i < itemCount; ++i)
        puzzle.model.push_back({looks[i], cells[i]});
    puzzle.wrongPatterns.fill(puzzle.model);
    // The last look and the last cell were left out of the model, so each replacement makes a real
    // difference, and the moved item lands in a free cell.
    random.pick(puzzle.wrongPatterns[0]).look = looks.back();
    random.pick(puzzle.wrongPatterns[1]).cell = cells.back();
    return puzzle;
}

} // namespace duzerivuz

#include "app/activity/space/duzerivuz/Puzzle.h"

namespace duzerivuz
{

Puzzle Puzzle::deal(GridSize grid, int noShapes, int noColors, stage::Random& random)
{
    const int noItems = grid.size() == 4 ? 3 : 5 + random.below(4);

    std::vector<Look> looks;
    for (int shape = 0; shape < noShapes; ++shape)
        for (int color = 0; color < noColors; ++color)
            looks.push_back({shape, color});
    std::vector<Cell> cells;
    for (int index = 0; index < grid.size(); ++index)
        cells.push_back(grid.cellOf(index));
    // One more of each than the model needs: for the odd ones.
    looks = random.choose(std::move(looks), noItems + 1);
    cells = random.choose(std::move(cells), noItems + 1);

    Puzzle puzzle{.grid = grid};
    for (int i = 0; i < noItems; ++i)
        puzzle.model.push_back({looks[i], cells[i]});
    puzzle.odd.fill(puzzle.model);
    random.pick(puzzle.odd[0]).look = looks.back();
    random.pick(puzzle.odd[1]).cell = cells.back();
    return puzzle;
}

} // namespace duzerivuz

#include "app/activity/composition/trapthebug/Hunt.h"

using namespace stage;

namespace trapthebug
{

Hunt::Hunt(GridSize grid, Random& random) : _grid(grid)
{
    constexpr int MIN_WAYS = 3;
    for (int i = 0; i < grid.size(); ++i)
    {
        const auto [col, row] = grid.cellOf(i);
        _isFilled.push_back(col == 0 || row == 0 || col == grid.cols - 1 || row == grid.rows - 1);
    }
    std::vector<Cell> starts;
    for (int i = 0; i < grid.size(); ++i)
        if (const Cell cell = grid.cellOf(i); isFree(cell) && freeBeside(cell).size() >= MIN_WAYS)
            starts.push_back(cell);
    _bug = random.pick(starts);
}

std::vector<Cell> Hunt::freeBeside(Cell cell) const
{
    std::vector<Cell> cells;
    for (const Direction direction : {Direction::UP, Direction::LEFT, Direction::RIGHT, Direction::DOWN})
        if (const Cell next = cell + stepTo(direction); isFree(next))
            cells.push_back(next);
    return cells;
}

// Never takes the first of several ways, since Random::shuffle() moves every element.
void Hunt::run(Random& random)
{
    auto cells = ways();
    random.shuffle(cells);
    _bug = cells.front();
}

} // namespace trapthebug

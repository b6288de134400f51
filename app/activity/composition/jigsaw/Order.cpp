/*
 * Grows the order from a random start cell, adding free neighbours of cells already chosen until
 * the grid is full.
 */
#include "app/activity/composition/jigsaw/Order.h"

#include <algorithm>

using namespace stage;

namespace jigsaw
{

std::vector<Cell> outwardOrder(const GridSize& grid, Random& random)
{
    // Avoids the border where there are at least three cells: of 4 it picks 1 or 2, of 2 either
    // one.
    const auto pickInnerIndex = [&random](int count)
    { return count < 3 ? random.below(count) : 1 + random.below(count - 2); };
    std::vector<Cell> order = {{pickInnerIndex(grid.cols), pickInnerIndex(grid.rows)}};
    const auto isFree = [&](Cell cell)
    { return grid.contains(cell) && std::ranges::find(order, cell) == order.end(); };
    // previousCount is fixed per round, so cells added in a round branch out only in the next.
    while (static_cast<int>(order.size()) < grid.size())
        for (int i = 0, previousCount = static_cast<int>(order.size()); i < previousCount; ++i)
        {
            std::vector<Cell> neighbours;
            for (const Direction direction : DIRECTIONS)
                if (const Cell cell = order[i] + stepTo(direction); isFree(cell))
                    neighbours.push_back(cell);
            if (!neighbours.empty())
                order.push_back(random.pick(neighbours));
        }
    return order;
}

} // namespace jigsaw

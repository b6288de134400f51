#include "app/activity/space/rovuzevozavu/Wood.h"

#include "app/kit/Astar.h"

#include <algorithm>
#include <numeric>

using namespace stage;

namespace rovuzevozavu
{

namespace
{

std::vector<int> shuffledNumbers(int count, Random& random)
{
    std::vector<int> numbers(count);
    std::iota(numbers.begin(), numbers.end(), 0);
    random.shuffle(numbers);
    return numbers;
}

} // namespace

Wood::Wood(const std::vector<Cell>& bushes) : _isBush(FIELD.size())
{
    for (const Cell cell : bushes)
        plant(cell);
}

// Plants groups of up to three bushes, each group in a row of its own. When every row has a group, further
// groups go to the first row, where two bushes may share a cell.
Wood Wood::deal(int level, Random& random)
{
    constexpr int MAX_BUSHES = 13, MIN_BUSHES = 9, MAX_GROUP_SIZE = 3;
    Wood wood({});
    std::vector<int> emptyRows = shuffledNumbers(FIELD.rows, random);
    for (int remainingBushes = std::max(MAX_BUSHES + 1 - level, MIN_BUSHES); remainingBushes > 0;)
    {
        int row = 0;
        if (!emptyRows.empty())
        {
            row = emptyRows.back();
            emptyRows.pop_back();
        }
        std::vector<int> cols = shuffledNumbers(FIELD.cols, random);
        if (row == wood._fox.row)
            std::erase(cols, wood._fox.col);
        const int groupSize = 1 + random.below(std::min(remainingBushes, MAX_GROUP_SIZE));
        for (int i = 0; i < groupSize; ++i)
            wood.plant({cols[i], row});
        remainingBushes -= groupSize;
    }
    return wood;
}

std::optional<Cell> Wood::nextStep() const
{
    // A bush costs more than any path round it, so a path that costs BUSH_COST or more leads through a bush.
    constexpr double BUSH_COST = 10000;
    const auto costOf = [this](Cell cell) { return isBush(cell) ? BUSH_COST : 1; };
    const Astar pathFinder(FIELD, Astar::Shape::HEXAGONAL,
                           [&](Cell from, Cell to) { return costOf(from) + costOf(to); });
    std::optional<Astar::Path> bestPath;
    const auto tryExit = [&](Cell exit)
    {
        if (isBush(exit))
            return;
        auto path = pathFinder.search(_fox, exit);
        if (path && path->cost < (bestPath ? bestPath->cost : BUSH_COST))
            bestPath = std::move(path);
    };
    // Of equally near exits, the fox takes the first in this order.
    for (int col = 0; col < FIELD.cols; ++col)
        for (const int row : {0, FIELD.rows - 1})
            tryExit({col, row});
    for (int row = 0; row < FIELD.rows; ++row)
        for (const int col : {0, FIELD.cols - 1})
            tryExit({col, row});
    return bestPath ? std::optional(bestPath->cells[1]) : std::nullopt;
}

bool Wood::isEdge(Cell cell)
{
    return cell.col == 0 || cell.row == 0 || cell.col == FIELD.cols - 1 || cell.row == FIELD.rows - 1;
}

} // namespace rovuzevozavu

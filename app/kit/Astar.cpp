/*
 * Runs an A* search over square or hexagonal grids. search() takes the open way with the lowest
 * rating, closes its last cell and extends it to each neighbour, until it takes a way that ends at
 * the goal. Ways are kept in a list and point back to the way they extend, which is how the path
 * is rebuilt.
 */
#include "app/kit/Astar.h"

#include "app/kit/HexagonGrid.h"

#include <chrono>
#include <queue>
#include <span>

namespace
{

// The four cells that share a side come first, because neighbours() takes the first 4 or all 8.
// The order also settles which of equally rated ways gets the lower number.
constexpr Cell SQUARE_STEPS[] = {{1, 0}, {0, 1}, {-1, 0}, {0, -1}, {-1, 1}, {1, 1}, {-1, -1}, {1, -1}};

struct Way
{
    double rating; // cost so far plus the estimated cost of the rest
    int number;    // of ways with equal ratings, the one with the lower number is followed first
    double cost;
    Cell end;
    int previousNumber; // number of the way that this one extends

    bool operator>(const Way& other) const
    {
        return rating != other.rating ? rating > other.rating : number > other.number;
    }
};

} // namespace

std::vector<Cell> Astar::neighbours(Cell cell) const
{
    if (_shape == Shape::HEXAGONAL)
        return HexagonGrid{_grid}.neighboursOf(cell);
    std::vector<Cell> neighbours;
    for (const Cell step : std::span(SQUARE_STEPS).first(_shape == Shape::SQUARE ? 4 : 8))
        if (_grid.contains(cell + step))
            neighbours.push_back(cell + step);
    return neighbours;
}

double Astar::estimatedCost(Cell from, Cell goal) const
{
    // The straight line, such as 5 for 3 columns and 4 rows, can't exceed the real cost while a
    // step costs at least 1 per unit of length. The constant for hexagons favours no direction, so
    // there the cost alone decides.
    return _shape == Shape::HEXAGONAL ? 1 : std::hypot(goal.col - from.col, goal.row - from.row);
}

double Astar::stepLength(Cell from, Cell to) const
{
    const bool isDiagonal = _shape != Shape::HEXAGONAL && from.col != to.col && from.row != to.row;
    return isDiagonal ? std::sqrt(2.0) : 1;
}

std::optional<Astar::Path> Astar::search(Cell start, Cell goal) const
{
    if (!_grid.contains(start) || !_grid.contains(goal))
        return {};
    using Clock = std::chrono::steady_clock;
    const Clock::time_point startTime = Clock::now();
    const auto isTimeUp = [&]
    { return std::chrono::duration<double, std::milli>(Clock::now() - startTime).count() > _maxSearchTime; };
    std::priority_queue<Way, std::vector<Way>, std::greater<>> openWays;
    std::vector<Way> ways = {{.end = start, .previousNumber = -1}};
    std::vector<bool> isClosed(_grid.size());
    openWays.push(ways.front());
    while (!openWays.empty() && (_shape == Shape::HEXAGONAL || !isTimeUp()))
    {
        const Way way = openWays.top();
        openWays.pop();
        // A cell can wait in the queue several times. The first way taken to it is the cheapest,
        // so later ones are dropped.
        if (isClosed[_grid.indexOf(way.end)])
            continue;
        if (way.end == goal)
        {
            Path path{.cost = way.cost};
            // Runs from the goal back to the start, whose previousNumber of -1 ends the loop;
            // hence each cell goes in at the front. If start equals goal, the path is that one
            // cell at cost 0.
            for (int number = way.number; number >= 0; number = ways[number].previousNumber)
                path.cells.insert(path.cells.begin(), ways[number].end);
            return path;
        }
        isClosed[_grid.indexOf(way.end)] = true;
        for (const Cell next : neighbours(way.end))
        {
            const double cost = way.cost + stepLength(way.end, next) * _stepCost(way.end, next);
            // A way's number is its index in `ways`, which previousNumber relies on, so ways must
            // not be removed or reordered.
            ways.push_back(
                {cost + estimatedCost(next, goal), static_cast<int>(ways.size()), cost, next, way.number});
            openWays.push(ways.back());
        }
    }
    return {};
}

/*
 * Builds maps by placing rocks in an order that keeps a way open: first one rock in each inner
 * column, then a cheapest path round them, then the remaining rocks on cells off that path. The
 * level sets the side length and the number of rocks, and the random source decides the rest.
 */
#include "app/activity/memory/railroadmap/Map.h"

#include "app/kit/Astar.h"

#include <algorithm>
#include <numeric>

namespace railroadmap
{

namespace
{

bool contains(const std::vector<Cell>& cells, Cell cell)
{
    return std::ranges::find(cells, cell) != cells.end();
}

} // namespace

Map sampleMap()
{
    return {.size = {5, 5}, .ends = {{{0, 4}, {4, 0}}}, .rocks = {{1, 1}, {2, 3}, {3, 4}}};
}

Map makeMap(int level, stage::Random& random)
{
    constexpr int MAX_ROCKS = 7;
    constexpr double ROCK_COST = 10000;
    const int sideLength = level < 4 ? 5 : 6;
    const auto shuffledRows = [&]
    {
        std::vector<int> rows(sideLength);
        std::iota(rows.begin(), rows.end(), 0);
        random.shuffle(rows);
        return rows;
    };

    const std::vector<int> endRows = shuffledRows();
    Map map{.size = {sideLength, sideLength},
            .ends = {{{0, endRows[0]}, {sideLength - 1, endRows[1]}}},
            .rocks = {}};
    // A rock in each column between the ends, no two in the same row, so that there is always a way.
    const std::vector<int> rockRows = shuffledRows();
    for (int col = 1; col < sideLength - 1; ++col)
        map.rocks.push_back({col, rockRows[col]});
    // A rock costs more than a walk over all 36 cells of the largest map, so the path crosses one
    // only if there is no other way.
    const auto cost = [&map](Cell, Cell to) { return contains(map.rocks, to) ? ROCK_COST : 1; };
    const auto path = Astar(map.size, Astar::Shape::SQUARE, cost).search(map.ends[0], map.ends[1]);

    // The other rocks lie anywhere but on that path.
    std::vector<Cell> freeCells;
    for (int index = 0; index < map.size.size(); ++index)
        if (const Cell cell = map.size.cellOf(index);
            !contains(path->cells, cell) && !contains(map.rocks, cell))
            freeCells.push_back(cell);
    // The level has to be at least 1. Level 2 wants 4 rocks and has 3 in its columns, so 1 is
    // added; from level 5 on, 7 less 4 leaves 3.
    const int rockCount = std::min(level + 2, MAX_ROCKS);
    for (const Cell cell : random.choose(freeCells, rockCount - static_cast<int>(map.rocks.size())))
        map.rocks.push_back(cell);
    return map;
}

} // namespace railroadmap

/*
 * Checks the search for the cheapest path on three kinds of grid, and mazes with their paths and
 * tiles. Astar gets its costs from a function of two cells, so the tests shape the terrain, or
 * slow the search down, by passing another function. The mazes are random but have fixed seeds,
 * and are checked by rules that hold for any maze whose cells are joined by one way each.
 */
#include "app/kit/Astar.h"
#include "app/kit/Maze.h"

#include <gtest/gtest.h>

#include <chrono>
#include <thread>

namespace
{

using Cells = std::vector<Cell>;

double unitCost(Cell, Cell)
{
    return 1;
}

} // namespace

TEST(Astar, NeighboursComeInOrder)
{
    struct Case
    {
        Astar::Shape shape;
        Cell cell;
        Cells neighbours;
    };
    using enum Astar::Shape;
    // The order counts, not just the set, because it decides between equally cheap paths.
    // Neighbours outside the 3 x 3 grid are left out. In the hexagonal grid odd rows are shifted
    // to the right, so (1, 1) touches columns 1 and 2 of the rows above and below.
    const Case cases[] = {
        {SQUARE, {1, 1}, {{2, 1}, {1, 2}, {0, 1}, {1, 0}}},
        {SQUARE_WITH_DIAGONALS, {0, 0}, {{1, 0}, {0, 1}, {1, 1}}},
        {SQUARE_WITH_DIAGONALS, {1, 1}, {{2, 1}, {1, 2}, {0, 1}, {1, 0}, {0, 2}, {2, 2}, {0, 0}, {2, 0}}},
        {HEXAGONAL, {1, 1}, {{2, 1}, {2, 2}, {1, 2}, {0, 1}, {1, 0}, {2, 0}}},
        {HEXAGONAL, {2, 1}, {{2, 2}, {1, 1}, {2, 0}}}, // at the right edge of an odd row
        {HEXAGONAL, {0, 2}, {{1, 2}, {0, 1}}},         // at the left edge of an even row
    };
    for (const Case& test : cases)
        EXPECT_EQ(Astar({3, 3}, test.shape, unitCost).neighbours(test.cell), test.neighbours);
}

TEST(Astar, TakesTheCheapestWayAndTheFirstAmongEquals)
{
    const Astar squareGrid({2, 2}, Astar::Shape::SQUARE, unitCost);
    // The way through (0, 1) costs 2 as well, but the right neighbour comes before the lower one.
    EXPECT_EQ(squareGrid.search({0, 0}, {1, 1})->cells, (Cells{{0, 0}, {1, 0}, {1, 1}}));
    const auto pathToItself = squareGrid.search({1, 0}, {1, 0});
    EXPECT_EQ(pathToItself->cells, Cells({{1, 0}}));
    EXPECT_EQ(pathToItself->cost, 0);
    // The goal lies outside the 2 x 2 grid, so there is no path.
    EXPECT_FALSE(squareGrid.search({0, 0}, {2, 0}));

    const Astar diagonalGrid({3, 3}, Astar::Shape::SQUARE_WITH_DIAGONALS, unitCost);
    // The search multiplies the cost of a diagonal step by its length, since unitCost() returns 1
    // for it, too.
    EXPECT_NEAR(diagonalGrid.search({0, 0}, {2, 2})->cost, 2 * std::sqrt(2), 1e-9);

    // A wall in the middle column. If its lowest cell is open, the way leads round the wall, else through it.
    constexpr double WALL_COST = 10000;
    for (const int openRowCount : {1, 0})
    {
        // The cost depends on the cell that is entered. With a gap in row 2 the way round takes 6
        // steps through 7 cells. Without it, the wall must be entered once, which costs 10000 + 1
        // for 3 cells.
        const auto cost = [openRowCount](Cell, Cell to)
        { return to.col == 1 && to.row < 3 - openRowCount ? WALL_COST : 1; };
        const auto path = Astar({3, 3}, Astar::Shape::SQUARE, cost).search({0, 0}, {2, 0});
        EXPECT_EQ(path->cost, openRowCount ? 6 : WALL_COST + 1);
        EXPECT_EQ(path->cells.size(), openRowCount ? 7 : 3);
    }
}

TEST(Astar, GivesUpWhenItTakesTooLong)
{
    // The sleep in each call makes even this small search exceed the limit set below. Giving up
    // looks the same to the caller as finding no path.
    const auto slowCost = [](Cell, Cell)
    {
        std::this_thread::sleep_for(std::chrono::milliseconds(2));
        return 1;
    };
    Astar astar({3, 3}, Astar::Shape::SQUARE, slowCost);
    EXPECT_TRUE(astar.search({0, 0}, {2, 2}));
    astar.setMaxSearchTime(1);
    EXPECT_FALSE(astar.search({0, 0}, {2, 2}));
}

TEST(Maze, JoinsAllCellsByOneWayEach)
{
    stage::Random random(7);
    for (const auto& [cols, rows] : {std::pair{1, 1}, {2, 5}, {9, 9}})
    {
        const Maze maze(cols, rows, random);
        int openingCount = 0;
        for (int row = 0; row < rows; ++row)
            for (int col = 0; col < cols; ++col)
            {
                const Cell cell = {col, row};
                for (const Direction side : DIRECTIONS)
                {
                    openingCount += maze.isOpen(cell, side);
                    // At the maze's edge this also asks about a cell outside, so isOpen() must
                    // accept such cells.
                    EXPECT_EQ(maze.isOpen(cell, side), maze.isOpen(cell + stepTo(side), opposite(side)));
                }
                const auto path = maze.findPath({0, 0}, cell);
                EXPECT_EQ(path.front(), Cell());
                EXPECT_EQ(path.back(), cell);
                for (std::size_t i = 1; i < path.size(); ++i)
                    EXPECT_TRUE(std::ranges::any_of(DIRECTIONS,
                                                    [&](Direction side) {
                                                        return maze.isOpen(path[i - 1], side)
                                                            && path[i - 1] + stepTo(side) == path[i];
                                                    }));
            }
        // Joining n cells without a loop takes n - 1 openings, and each is counted from both
        // sides: 2 * 80 = 160 for 9 x 9, and 0 for a single cell.
        EXPECT_EQ(openingCount, 2 * (cols * rows - 1));
    }
}

TEST(Maze, TurnsIntoTilesOfRoadAndWall)
{
    stage::Random random(5);
    const Maze maze(4, 3, random);
    const auto tiles = maze.tiles();
    ASSERT_EQ(tiles.size(), 9);
    // tiles() counts columns from the right.
    const auto tileAt = [&](int col, int row) { return tiles[8 - col].at(row); };
    for (int col = 0; col <= 8; ++col)
        for (int row = 0; row <= 6; ++row)
        {
            // Cell c lies at tile 2c + 1, so odd tiles are cells and even ones lie between them.
            // Tile 2 belongs to the opening after cell 0. Since (0 - 1) / 2 is also 0 in C++, the
            // outer border needs the checks for `row > 0` and `col > 0`.
            const Cell cell = {(col - 1) / 2, (row - 1) / 2};
            const bool isCellCol = col % 2, isCellRow = row % 2;
            const bool isRoad = isCellCol ? isCellRow || (row > 0 && maze.isOpen(cell, Direction::DOWN))
                                          : isCellRow && col > 0 && maze.isOpen(cell, Direction::RIGHT);
            EXPECT_EQ(tileAt(col, row), isRoad ? Maze::TILE_ROAD : Maze::TILE_WALL) << col << ' ' << row;
        }
}

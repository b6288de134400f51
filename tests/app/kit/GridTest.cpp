/*
 * Checks how directions turn and how square, slanted and hexagonal grids map cells to places and
 * back. expectCorners() leads each cell through boxOf() and middleOf() back to cellAt(), so the
 * three must agree on its shape.
 */
#include "app/kit/HexagonGrid.h"
#include "app/kit/SlantedGrid.h"

#include <gtest/gtest.h>

namespace
{

// Expects each cell to end at its `corners`, which are given as fractions of the cell's box.
template <class AnyGrid> void expectCorners(const AnyGrid& grid, const std::vector<stage::Point>& corners)
{
    for (int index = 0; index < grid.size(); ++index)
    {
        const Cell cell = grid.cellOf(index);
        const stage::Rect box = grid.boxOf(cell);
        EXPECT_EQ(grid.cellAt(grid.middleOf(cell)), cell);
        for (const stage::Point corner : corners)
        {
            // Points just inside and just outside each corner are tried. For a cell of 96 x 80 the
            // corner is (48, 40) from the middle, so 1.02 times that, (48.96, 40.8), must lie in
            // another cell.
            const stage::Point toCorner =
                stage::Point{box.x + corner.x * box.width, box.y + corner.y * box.height}
                - grid.middleOf(cell);
            EXPECT_EQ(grid.cellAt(grid.middleOf(cell) + toCorner * 0.98f), cell);
            EXPECT_NE(grid.cellAt(grid.middleOf(cell) + toCorner * 1.02f), cell);
        }
    }
}

} // namespace

TEST(Cell, TurnsClockwise)
{
    for (const Direction direction : DIRECTIONS)
    {
        EXPECT_EQ(directionOf(stepTo(direction)), direction);
        EXPECT_EQ(stepTo(turned(direction, 1)), turned(stepTo(direction), 1));
        EXPECT_EQ(turned(turned(direction, 3), -3), direction);
        EXPECT_EQ(stepTo(opposite(direction)), Cell() - stepTo(direction));
    }
    EXPECT_EQ(turned(Direction::UP, 1), Direction::RIGHT);
    EXPECT_EQ(directionOf({0, -5}), Direction::UP);
    // A diagonal or empty step has no direction, while the length of a straight one doesn't
    // matter.
    EXPECT_FALSE(directionOf({1, 1}));
    EXPECT_FALSE(directionOf({0, 0}));
    EXPECT_EQ(turned(Cell{2, 1}, -1), (Cell{1, -2}));
}

TEST(Grids, FindTheCellUnderTheFinger)
{
    expectCorners(Grid{3, 2, 96, 80}, {{0, 0}, {1, 0}, {1, 1}, {0, 1}});
    expectCorners(SlantedGrid{3, 4, 156}, {{0.5, 0}, {1, 0.5}, {0.5, 1}, {0, 0.5}});
    expectCorners(HexagonGrid{4, 5, 174, 200},
                  {{0.5, 0}, {1, 0.25}, {1, 0.75}, {0.5, 1}, {0, 0.75}, {0, 0.25}});
}

TEST(Grids, LayTheirPicturesSideBySide)
{
    EXPECT_EQ(Grid({8, 5, 64}).boxOf({2, 1}), (stage::Rect{128, 64, 64, 64}));
    EXPECT_EQ(SlantedGrid({8, 5, 128}).boxOf({2, 1}), (stage::Rect{64, 96, 128, 64}));
    // Odd rows are shifted by half a cell, so x is 2.5 * 174 = 435. Rows are three quarters of a
    // cell apart, so y is 150.
    EXPECT_EQ(HexagonGrid({8, 5, 174, 200}).boxOf({2, 1}), (stage::Rect{435, 150, 174, 200}));
}

/*
 * Checks how pieces fall into gaps and how lines of equal pieces are found. gridOf() builds a grid
 * from rows of letters, with a dot for an empty cell, and textOf() turns it back into one string,
 * row after row.
 */
#include "app/kit/PieceGrid.h"

#include <gtest/gtest.h>

#include <string>

namespace
{

PieceGrid gridOf(const std::vector<std::string>& rows)
{
    PieceGrid grid(static_cast<int>(rows[0].size()), static_cast<int>(rows.size()));
    for (int index = 0; index < grid.size(); ++index)
        if (const Cell cell = grid.cellOf(index); rows[cell.row][cell.col] != '.')
            grid.put(cell, rows[cell.row][cell.col]);
    return grid;
}

std::string textOf(const PieceGrid& grid)
{
    std::string text;
    for (int index = 0; index < grid.size(); ++index)
    {
        const int kind = grid.at(grid.cellOf(index));
        text += kind == PieceGrid::EMPTY ? '.' : static_cast<char>(kind);
    }
    return text;
}

} // namespace

TEST(PieceGrid, LetsPiecesFallInTheirOrder)
{
    PieceGrid grid = gridOf({"ab.", "c.d", ".e.", "..f"});
    // Falls are listed column by column, the lowest piece first: in column 0, "c" falls from row 1
    // to row 3 before "a" lands above it in row 2.
    const std::vector<PieceGrid::Fall> falls = {
        {{0, 1}, {0, 3}}, {{0, 0}, {0, 2}}, {{1, 2}, {1, 3}}, {{1, 0}, {1, 2}}, {{2, 1}, {2, 2}}};
    EXPECT_EQ(grid.letFall(), falls);
    EXPECT_EQ(textOf(grid), "......abdcef");
    EXPECT_EQ(grid.gaps().front(), (Cell{0, 1}));
    EXPECT_TRUE(grid.letFall().empty());
}

TEST(PieceGrid, FindsLinesOfOneKind)
{
    const PieceGrid grid = gridOf({"aab", "bab", "a.a"});
    // The line begins with the given cell, followed by the cells against the direction and then
    // those along it.
    EXPECT_EQ(grid.lineThrough({1, 1}, {1, 1}), (std::vector<Cell>{{1, 1}, {0, 0}, {2, 2}}));
    EXPECT_EQ(grid.lineThrough({1, 1}, {0, 1}), (std::vector<Cell>{{1, 1}, {1, 0}}));
    EXPECT_EQ(grid.lineThrough({2, 0}, {1, 0}).size(), 1);
    EXPECT_TRUE(grid.lineThrough({1, 2}, {1, 0}).empty());
}

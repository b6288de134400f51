#include "app/kit/PairLines.h"

#include <gtest/gtest.h>

namespace
{

using Cells = std::vector<Cell>;
using enum PairLines::Change;

constexpr float CELL_SIZE = 100;

// Two pairs on four by three cells:
//   A . . A
//   B B . .
//   . . . .
class PairLinesTest : public testing::Test
{
protected:
    static stage::Point middleOf(Cell cell) { return Grid{4, 3, CELL_SIZE}.middleOf(cell); }
    PairLines::Change draw(Cell cell) { return lines.draw(middleOf(cell)); }
    // Draws a whole stroke from cell to cell. Returns the last change.
    PairLines::Change drawStroke(const Cells& cells)
    {
        EXPECT_TRUE(lines.begin(middleOf(cells.front())));
        PairLines::Change change = NONE;
        for (std::size_t i = 1; i < cells.size(); ++i)
            change = draw(cells[i]);
        lines.end();
        return change;
    }

    PairLines::Field field{.grid = {4, 3, CELL_SIZE}, .pairs = {{{{0, 0}, {3, 0}}}, {{{0, 1}, {1, 1}}}}};
    PairLines lines{field};
};

} // namespace

TEST_F(PairLinesTest, JoinsTwoEndsCellByCell)
{
    EXPECT_FALSE(lines.begin(middleOf({2, 2})));
    EXPECT_EQ(draw({1, 2}), NONE); // no stroke began
    EXPECT_TRUE(lines.begin(middleOf({3, 0})));
    EXPECT_EQ(draw({2, 0}), EXTENDED);
    EXPECT_EQ(draw({1, 0}), EXTENDED);
    EXPECT_FALSE(lines.isJoined(0));
    EXPECT_EQ(draw({0, 0}), JOINED);
    EXPECT_TRUE(lines.isJoined(0));
    EXPECT_EQ(draw({0, 2}), NONE); // the stroke has ended
    EXPECT_EQ(lines.line(0), (Cells{{3, 0}, {2, 0}, {1, 0}, {0, 0}}));
}

TEST_F(PairLinesTest, FollowsAQuickFinger)
{
    EXPECT_EQ(drawStroke({{0, 0}, {3, 0}}), JOINED);
    EXPECT_EQ(lines.line(0).size(), 4);
}

TEST_F(PairLinesTest, IsCutBackWhereItReturnsAndErasedOutside)
{
    lines.begin(middleOf({0, 0}));
    draw({2, 0});
    draw({2, 2});
    EXPECT_EQ(lines.line(0), (Cells{{0, 0}, {1, 0}, {2, 0}, {2, 1}, {2, 2}}));
    EXPECT_EQ(draw({2, 1}), CUT_BACK);
    EXPECT_EQ(draw({1, 0}), CUT_BACK);
    EXPECT_EQ(draw({0, 0}), NONE); // a line isn't cut back to its start alone
    EXPECT_EQ(lines.line(0), (Cells{{0, 0}, {1, 0}}));
    EXPECT_EQ(draw({1, -1}), ERASED);
    EXPECT_TRUE(lines.line(0).empty());

    drawStroke({{0, 0}, {2, 0}}); // an unfinished line stays until either end of its pair is touched
    EXPECT_EQ(lines.line(0).size(), 3);
    EXPECT_EQ(drawStroke({{3, 0}}), NONE);
    EXPECT_EQ(lines.line(0), Cells({{3, 0}}));
}

TEST_F(PairLinesTest, JoinsOnlyFromANeighbouringCell)
{
    // A line neither passes other ends nor jumps over a gap to its own end.
    EXPECT_EQ(drawStroke({{0, 0}, {1, 0}, {1, 1}, {2, 1}, {3, 1}, {3, 0}}), NONE);
    EXPECT_EQ(lines.line(0), (Cells{{0, 0}, {1, 0}}));
    // Cells that touch only at a corner are joined, too.
    lines.begin(middleOf({0, 0}));
    draw({2, 0});
    draw({2, 1});
    EXPECT_EQ(draw({3, 0}), JOINED);
    // Without `joinsDiagonally`, cells that touch only at a corner aren't joined.
    field = {.grid = field.grid, .pairs = {{{{0, 1}, {2, 0}}}}, .holes = {{1, 0}, {2, 1}}};
    for (const bool joinsDiagonally : {true, false})
    {
        field.joinsDiagonally = joinsDiagonally;
        lines = PairLines(field);
        EXPECT_EQ(drawStroke({{0, 1}, {1, 1}, {2, 0}}), joinsDiagonally ? JOINED : NONE);
    }
}

TEST_F(PairLinesTest, NeedsAPieceBetweenEndsUnlessToldOtherwise)
{
    EXPECT_EQ(drawStroke({{0, 1}, {1, 1}}), NONE);
    field.joinsWithoutPieces = true;
    lines = PairLines(field);
    EXPECT_EQ(drawStroke({{0, 1}, {1, 1}}), JOINED);
}

TEST_F(PairLinesTest, IsNotCompleteWhileACellIsLeft)
{
    field.holes = {{3, 2}};
    lines = PairLines(field);
    EXPECT_EQ(drawStroke({{0, 1}, {0, 2}, {1, 2}, {1, 1}}), JOINED);
    EXPECT_EQ(drawStroke({{0, 0}, {3, 0}}), JOINED);
    EXPECT_FALSE(lines.isComplete()); // three cells are still free
    // A line goes neither through another line nor over a hole.
    EXPECT_EQ(drawStroke({{0, 0}, {2, 0}, {2, 2}, {1, 2}, {2, 2}, {3, 2}, {3, 1}}), NONE);
    EXPECT_EQ(lines.line(0).back(), (Cell{2, 2}));
    EXPECT_FALSE(lines.isComplete());
}

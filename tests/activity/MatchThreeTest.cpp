/*
 * Runs the rules of a match-three board without any graphics and checks what it reports. The
 * fixture listens to the board and keeps its own map from cells to piece numbers, which each
 * vanishing, fall and drop-in updates. A report that names an empty cell as full, or a full one as
 * empty, fails at once. The tests begin a move, advance the time in small steps until the board is
 * quiet, and then look at the counts.
 */
#include "app/activity/composition/shared/MatchThree.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <map>

using composition::MatchThree;

namespace
{

// Tracks the pieces as a game would. Each piece has a number, which moves with the piece from cell to cell.
class MatchThreeTest : public testing::Test, protected MatchThree::Listener
{
protected:
    MatchThreeTest() { deal(); }

    void deal()
    {
        match.deal();
        pieceNumbers.clear();
        for (int index = 0; index < match.pieces().size(); ++index)
            pieceNumbers[index] = ++lastPieceNumber;
    }
    bool hasLine() const
    {
        // Asks for each cell whether the piece already there makes a line, so a settled board must
        // give false.
        for (int index = 0; index < match.pieces().size(); ++index)
            if (const Cell cell = match.pieces().cellOf(index);
                match.makesLine(cell, match.pieces().at(cell)))
                return true;
        return false;
    }
    // Tries exchanges, first at a random cell, until one begins a move. Returns whether one did.
    bool play()
    {
        const PieceGrid& grid = match.pieces();
        const int firstIndex = random.below(grid.size());
        for (int i = 0; i < grid.size(); ++i)
            for (const Cell step : {Cell{1, 0}, Cell{0, 1}})
            {
                // Steps to the right and down are enough, since the left or upper neighbour tries
                // the same pair from its side. The index wraps around: from 38, the third step on
                // leads to 41 % 40 = 1.
                const Cell cell = grid.cellOf((firstIndex + i) % grid.size()), other = cell + step;
                if (!grid.contains(other) || !match.exchange(cell, other))
                    continue;
                std::swap(pieceNumbers[grid.indexOf(cell)], pieceNumbers[grid.indexOf(other)]);
                return true;
            }
        return false;
    }

    void onVanish(const std::vector<Cell>& cells) override
    {
        removedCounts.push_back(static_cast<int>(cells.size()));
        // erase() returns 0 for a cell that is already empty, so a piece shared by two crossing
        // lines may be reported only once.
        for (const Cell cell : cells)
            EXPECT_EQ(pieceNumbers.erase(match.pieces().indexOf(cell)), 1) << "A piece counted twice";
    }
    void onFall(Cell from, Cell to) override
    {
        auto piece = pieceNumbers.extract(match.pieces().indexOf(from));
        ASSERT_TRUE(piece);
        // Changing the key of the extracted entry moves the number along with its piece. The
        // insertion fails if the target cell is still taken, so the lower pieces of a column must
        // be reported first.
        piece.key() = match.pieces().indexOf(to);
        EXPECT_TRUE(pieceNumbers.insert(std::move(piece)).inserted);
    }
    void onDropIn(Cell cell, int, double) override
    {
        EXPECT_TRUE(pieceNumbers.emplace(match.pieces().indexOf(cell), ++lastPieceNumber).second);
    }
    void onMoveEnd() override { ++moveEndCount; }

    // Stands before the board because members are initialized in the order of their declaration,
    // and the board is given this generator.
    stage::Random random{11};
    MatchThree match{8, 5, 5, random, *this};
    std::map<int, int> pieceNumbers; // by the index of the piece's cell
    std::vector<int> removedCounts;
    int lastPieceNumber = 0, moveEndCount = 0;
};

} // namespace

TEST_F(MatchThreeTest, CountsEveryPieceOnceAndEndsEachMoveOnAQuietBoard)
{
    int moveCount = 0;
    for (int i = 0; i < 3000; ++i)
    {
        EXPECT_FALSE(hasLine());
        EXPECT_EQ(pieceNumbers.size(), 40);
        if (!play())
        {
            deal();
            continue;
        }
        ++moveCount;
        while (!match.isQuiet())
            match.advance(1. / 60);
        // One end is due for each move, however many removals it caused, and none for a new deal.
        EXPECT_EQ(moveEndCount, moveCount);
    }
    // Each round either moves or deals anew, so fewer than 500 of the 3000 rounds may find no
    // move.
    EXPECT_GT(moveCount, 2500);
    EXPECT_GE(std::ranges::min(removedCounts), 3);
}

TEST_F(MatchThreeTest, PlaysAPlainMoveInTheExpectedTime)
{
    // Plays until a move removes a single line of three.
    std::vector<double> eventTimes;
    do
    {
        while (!play())
            deal();
        // Forgets the removals of earlier moves, so that the loop's condition judges this move
        // alone.
        removedCounts.clear();
        double time = 0;
        eventTimes.clear();
        while (!match.isQuiet())
        {
            const std::size_t removalCountBefore = removedCounts.size();
            match.advance(0.01);
            time += 0.01;
            if (removedCounts.size() > removalCountBefore)
                eventTimes.push_back(time);
        }
        eventTimes.push_back(time);
    } while (removedCounts != std::vector{3});
    // A move with one removal leaves two entries: the time of the removal and the time when the
    // board is quiet again. The tolerance allows for two steps of 0.01.
    EXPECT_NEAR(eventTimes[0], 0.7, 0.02);
    EXPECT_NEAR(eventTimes[1], 2.4, 0.02);
}

TEST_F(MatchThreeTest, ChangesNothingWithoutALine)
{
    const PieceGrid& grid = match.pieces();
    int lineCount = 0;
    for (int index = 0; index < grid.size(); ++index)
    {
        const Cell cell = grid.cellOf(index);
        const int kind = grid.at(cell);
        for (int otherKind = 0; otherKind < 5; ++otherKind)
        {
            const bool makesLine = match.makesLine(cell, otherKind);
            EXPECT_EQ(match.replace(cell, otherKind), makesLine);
            EXPECT_EQ(grid.at(cell), makesLine ? otherKind : kind);
            EXPECT_EQ(match.isQuiet(), !makesLine);
            if (makesLine)
            {
                ++lineCount;
                deal();
                // The new deal has replaced the piece whose kind was noted above, so the remaining
                // kinds can't be compared with it any more.
                break;
            }
        }
    }
    EXPECT_GT(lineCount, 0);
}

/*
 * Checks the rules of a pond without a stage, then plays the game by looking at its frogs. In the
 * played tests readBoard() turns the pictures into a board and a queue, findJump() searches them
 * for a jump that makes a line, and jump() taps the cell and reads on until the frogs are quiet.
 * The number of different frogs seen so far tells how many have vanished, and so what the score
 * must be. readBoard() has to run before the first search.
 */
#include "app/activity/composition/frogbounce/Pond.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <map>

using namespace stage;
using frogbounce::Pond;

namespace
{

constexpr Grid GRID{{Pond::COLS, Pond::ROWS}, 96};

// Lets a pond run with nothing to show it. Of all the news it gets it counts only the ends of
// moves, by which a test knows when to go on.
struct SilentPond : composition::MatchThree::Listener
{
    void onVanish(const std::vector<Cell>&) override {}
    void onFall(Cell, Cell) override {}
    void onDropIn(Cell, int, double) override {}
    void onMoveEnd() override { ++moveEndCount; }

    int moveEndCount = 0;
    // Must stand before the pond, since members are constructed in this order and the pond is
    // given the generator.
    Random random{5};
    Pond pond{random, *this};
};

// A cell onto which the frog that waits in the same row can jump.
std::optional<Cell> findJump(const PieceGrid& frogs, const std::vector<int>& queue)
{
    for (int index = 0; index < GRID.size(); ++index)
    {
        const Cell cell = GRID.cellOf(index);
        // Each try starts from a fresh copy, in which the waiting frog takes the place of the one
        // in the cell. The first cell that gives a row or column of three or more is returned.
        PieceGrid frogsAfterJump = frogs;
        frogsAfterJump.put(cell, queue[cell.row]);
        if (frogsAfterJump.lineThrough(cell, {1, 0}).size() >= 3
            || frogsAfterJump.lineThrough(cell, {0, 1}).size() >= 3)
            return cell;
    }
    return {};
}

class FrogBounceTest : public testing::Test
{
protected:
    // Reads the frogs' kinds, and adds new frogs to `seenFrogs`.
    void readBoard()
    {
        // The board is built anew, but `queue` isn't cleared: a row keeps its last known kind
        // until a waiting frog is seen there again.
        frogCount = 0;
        frogs.clear();
        for (int kind = 0; kind < Pond::KIND_COUNT; ++kind)
            for (Node* const frog : game.player.findAll("kind_" + std::to_string(kind)))
            {
                seenFrogs.emplace(frog, frog);
                ++frogCount;
                // Takes away the board's corner, which jump() adds, and 20 more units of height. A
                // pivot at {450, 220} becomes {50, 48}, which lies in the first cell, as cells are
                // 96 wide.
                const Point place = frog->toStage(frog->pivot()) - Point{400, 152} - Point{0, 20};
                const Cell cell = GRID.cellAt(place);
                if (GRID.contains(cell))
                    frogs.put(cell, kind);
                else if (cell.row >= 0 && cell.row < Pond::ROWS)
                    queue[cell.row] = kind;
            }
    }
    void jump(Cell cell)
    {
        game.player.tap(Point{400, 152} + GRID.middleOf(cell));
        ++jumpCount;
        double quietTime = 0; // since a frog last came or went
        // Any frog that comes or goes sets the time back to 0, so the board must stay unchanged
        // for about 24 readings in a row. The end of play also ends the wait.
        while (quietTime < 1.2 && game.isAt("play"))
        {
            const std::size_t seenCountBefore = seenFrogs.size();
            const int frogCountBefore = frogCount;
            game.player.wait(0.05);
            readBoard();
            quietTime =
                seenCountBefore == seenFrogs.size() && frogCountBefore == frogCount ? quietTime + 0.05 : 0;
        }
    }

    PlayedGame game{34};
    PieceGrid frogs{Pond::COLS, Pond::ROWS};
    std::vector<int> queue = std::vector<int>(Pond::ROWS);
    std::map<Node*, Ref<Node>> seenFrogs; // kept alive, so that no new frog gets the address of an old one
    int frogCount = 0, jumpCount = 0;
};

} // namespace

TEST(FrogBounce, OffersAJumpWithEveryDeal)
{
    SilentPond silentPond;
    Pond& pond = silentPond.pond;
    for (int i = 0; i < 3000; ++i)
    {
        pond.deal();
        EXPECT_TRUE(pond.hasMove());
    }
}

TEST(FrogBounce, ClosesTheQueueBehindAJump)
{
    SilentPond silentPond;
    Pond& pond = silentPond.pond;
    pond.deal();
    int jumpCount = 0;
    for (int index = 0; index < GRID.size(); ++index)
    {
        const Cell cell = GRID.cellOf(index);
        const int oldKind = pond.at(cell), jumperKind = pond.waitingKind(cell.row);
        if (!pond.jump(cell))
        {
            // A refused jump must leave the cell as it was.
            EXPECT_EQ(pond.at(cell), oldKind);
            continue;
        }
        EXPECT_EQ(pond.at(cell), jumperKind);
        // Read before advanceQueue(), so the list still contains the frog that has jumped.
        std::vector<int> queue;
        for (int row = 0; row < Pond::ROWS; ++row)
            queue.push_back(pond.waitingKind(row));
        // Time passes in the pond only through advance(). The loop ends when this jump has
        // reported its end.
        while (silentPond.moveEndCount == jumpCount)
            pond.advance(0.1);
        pond.advanceQueue(cell.row);
        // After a jump in row 2, rows 0 and 1 keep their frogs and the later ones each get the
        // frog of the next row. The last row gets a newcomer, whose kind can't be foretold.
        for (int row = 0; row < Pond::ROWS - 1; ++row)
            EXPECT_EQ(pond.waitingKind(row), queue[row < cell.row ? row : row + 1]);
        ++jumpCount;
    }
    EXPECT_GT(jumpCount, 3);
}

TEST_F(FrogBounceTest, AsksForMoreLinesAfterEachPond)
{
    game.player.wait(1);
    readBoard();
    const int initialFrogCount = frogCount;
    EXPECT_TRUE(game.player.sees("GOAL  10"));
    while (game.isAt("play"))
    {
        // Each vanished frog pays 20 points and is replaced by a new one, and each jump brings one
        // more into the queue. A jump that clears three frogs thus shows four new ones: 4 - 1 = 3,
        // or 60 points.
        EXPECT_EQ(game["score"], 20 * (static_cast<int>(seenFrogs.size()) - initialFrogCount - jumpCount));
        const auto cell = findJump(frogs, queue);
        ASSERT_TRUE(cell);
        jump(*cell);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("level_out"); }));
    game.player.until("LEVEL 1 COMPLETED!");
    EXPECT_EQ(game["level"], 1); // the next level begins when the player goes on
    // Ten lines of at least three frogs pay 10 * 3 * 20 = 600 at the least.
    EXPECT_GT(game["score"].integer(), 10 * 60);
    game.player.wait(2);
    game.player.tap("PLAY");
    game.player.until("GOAL  15");
    EXPECT_EQ(game["level"], 2);
}

TEST_F(FrogBounceTest, SendsAFrogBackThatFindsNoLine)
{
    game.player.wait(1);
    readBoard();
    const PieceGrid frogsBefore = frogs;
    // Relies on the rule that every deal offers a jump, as its row is read below.
    const auto possibleJump = findJump(frogs, queue);
    for (int col = 0; col < 2; ++col)
        if (const Cell cell{col, possibleJump->row == 0 ? 1 : 0}; frogsBefore.at(cell) == queue[cell.row])
            jump(cell); // onto a frog of its own kind
    for (int i = 0; i < 60 && game.isAt("play"); ++i)
        game.player.wait(1);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], 0);
}

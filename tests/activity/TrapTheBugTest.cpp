/*
 * Tests the bug hunt first as bare rules, then as a played game. The first test fills random
 * escape cells of many hunts and checks both the bug's moves and how long a hunt lasts on average.
 * The fixture drags real jigsaw pieces to places on the stage, guided by the pictures that mark
 * them, and follows score and moves over two levels.
 */
#include "app/activity/composition/shared/JigsawPiece.h"
#include "app/activity/composition/trapthebug/Hunt.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;
using trapthebug::Hunt;

TEST(TrapTheBug, CanBeCaughtByWhoeverKeepsCloseToIt)
{
    constexpr int HUNT_COUNT = 500;
    Random random;
    const struct
    {
        GridSize grid;
        double minAverage, maxAverage; // of pieces laid until the bug is caught
    } cases[] = {{{6, 4}, 4, 6}, {{8, 6}, 6, 9}};
    for (const auto& [grid, minAverage, maxAverage] : cases)
    {
        int pieceCount = 0;
        for (int i = 0; i < HUNT_COUNT; ++i)
        {
            Hunt hunt(grid, random);
            EXPECT_GE(hunt.escapeCells().size(), 3);
            for (auto escapeCells = hunt.escapeCells(); !escapeCells.empty();
                 escapeCells = hunt.escapeCells())
            {
                ++pieceCount;
                hunt.fill(random.pick(escapeCells));
                // Must be read again after the fill and before the bug moves. If nothing is left,
                // the bug is caught, and the piece just laid still counts.
                const auto escapeCellsLeft = hunt.escapeCells();
                if (escapeCellsLeft.empty())
                    break;
                const Cell from = hunt.bugCell();
                hunt.moveBug(random);
                EXPECT_TRUE(hunt.bugCell().isBeside(from) && hunt.isFree(from));
                // With one escape cell left the bug must go there. With two or more it must not
                // choose the first in the list.
                EXPECT_EQ(hunt.bugCell() == escapeCellsLeft.front(), escapeCellsLeft.size() == 1);
            }
        }
        EXPECT_GT(static_cast<double>(pieceCount) / HUNT_COUNT, minAverage);
        EXPECT_LT(static_cast<double>(pieceCount) / HUNT_COUNT, maxAverage);
    }
}

namespace
{

class TrapTheBugTest : public testing::Test
{
protected:
    using Piece = composition::JigsawPiece;

    // Drags a piece to `place`, the point on the stage where it belongs.
    void layPiece(Point place)
    {
        for (Node* const node : game.player.findAll("piece_*"))
        {
            const auto& piece = dynamic_cast<Piece&>(*node);
            const Point home = piece.parent()->toStage(piece.middle());
            // Looks for the piece whose own place is within 30 points of the wanted one, and skips
            // the others.
            if ((home - place).length() > 30)
                continue;
            constexpr Point FINGER_OFFSET = {0, 70}; // from the piece down to the finger
            // The piece floats 70 points above the finger while it is dragged, so the finger must
            // stop that far below the piece's place.
            game.player.drag(game.player.visiblePart(piece).center(), home + FINGER_OFFSET, 0.3);
            game.player.wait(1);
            return;
        }
        FAIL() << "No piece belongs there.";
    }
    Point placeOf(const char* pictureName)
    {
        // The picture must be on the stage, since the result of `find` is used unchecked.
        return game.player.visiblePart(*game.player.find(pictureName)).center();
    }

    PlayedGame game{73};
};

} // namespace

TEST_F(TrapTheBugTest, CountsPiecesAndLadybirds)
{
    game.player.wait(1);
    layPiece(placeOf("bug_idle_*")); // no piece can lie on the bug's cell
    EXPECT_EQ(game["score"], 0);
    // The attempt counts as a move although it earns nothing.
    EXPECT_TRUE(game.player.sees("MOVES  1"));

    int expectedScore = 0;
    for (int level = 1; level <= 2; ++level)
    {
        // Lays pieces while the game still marks a place for one. The wait in `layPiece` lets the
        // bug move on first. Each piece pays 5 points and the catch 50, so four pieces make 70.
        while (game.player.sees("icon_direction"))
        {
            layPiece(placeOf("icon_direction"));
            expectedScore += 5;
        }
        expectedScore += 50;
        EXPECT_EQ(game["score"], expectedScore);
        EXPECT_TRUE(game.player.waitFor([&] { return game["level"] == level + 1; }));
        EXPECT_TRUE(game.player.sees("MOVES  0"));
        game.player.until("icon_direction");
        game.player.wait(1);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 190));
    EXPECT_EQ(game["score"], expectedScore);
}

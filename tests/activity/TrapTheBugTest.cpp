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
        double minPieces, maxPieces; // on average
    } cases[] = {{{6, 4}, 4, 6}, {{8, 6}, 6, 9}};
    for (const auto& [grid, minPieces, maxPieces] : cases)
    {
        int pieceCount = 0;
        for (int i = 0; i < HUNT_COUNT; ++i)
        {
            Hunt hunt(grid, random);
            EXPECT_GE(hunt.ways().size(), 3);
            for (auto ways = hunt.ways(); !ways.empty(); ways = hunt.ways())
            {
                ++pieceCount;
                hunt.fill(random.pick(ways));
                const auto waysLeft = hunt.ways();
                if (waysLeft.empty())
                    break;
                const Cell from = hunt.bugCell();
                hunt.run(random);
                EXPECT_TRUE(hunt.bugCell().isBeside(from) && hunt.isFree(from));
                EXPECT_EQ(hunt.bugCell() == waysLeft.front(), waysLeft.size() == 1);
            }
        }
        EXPECT_GT(static_cast<double>(pieceCount) / HUNT_COUNT, minPieces);
        EXPECT_LT(static_cast<double>(pieceCount) / HUNT_COUNT, maxPieces);
    }
}

namespace
{

class TrapTheBugTest : public testing::Test
{
protected:
    using Piece = composition::JigsawPiece;

    // Drags home the piece that belongs to this place on the stage.
    void fill(Point place)
    {
        for (Node* const node : game.player.findAll("piece_*"))
        {
            const auto& piece = dynamic_cast<Piece&>(*node);
            const Point home = piece.parent()->toStage(piece.middle());
            if ((home - place).length() > 30)
                continue;
            constexpr Point FINGER_OFFSET = {0, 70}; // from the piece down to the finger
            game.player.drag(game.player.seenPart(piece).center(), home + FINGER_OFFSET, 0.3);
            game.player.wait(1);
            return;
        }
        FAIL() << "No piece belongs there.";
    }
    Point placeOf(const char* picture) { return game.player.seenPart(*game.player.find(picture)).center(); }

    PlayedGame game{73};
};

} // namespace

TEST_F(TrapTheBugTest, CountsPiecesAndLadybirds)
{
    game.player.wait(1);
    fill(placeOf("bug_idle_*")); // no piece can lie on the bug's cell
    EXPECT_EQ(game["score"], 0);
    EXPECT_TRUE(game.player.sees("MOVES  1"));

    int expected = 0;
    for (int level = 1; level <= 2; ++level)
    {
        while (game.player.sees("icon_direction"))
        {
            fill(placeOf("icon_direction"));
            expected += 5;
        }
        expected += 50;
        EXPECT_EQ(game["score"], expected);
        EXPECT_TRUE(game.player.waitFor([&] { return game["level"] == level + 1; }));
        EXPECT_TRUE(game.player.sees("MOVES  0"));
        game.player.until("icon_direction");
        game.player.wait(1);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 190));
    EXPECT_EQ(game["score"], expected);
}

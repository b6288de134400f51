/*
 * Checks the order in which jigsaw pieces are dealt, then plays the game by dragging them. The
 * order is tested alone, without a game. The game tests repeat a cycle: wait until a piece can be
 * touched, drag it to its place or a set distance beside it, compare the score.
 */
#include "app/activity/composition/jigsaw/Order.h"
#include "app/activity/composition/shared/JigsawPiece.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;

TEST(Jigsaw, BringsEachPieceBesideAnEarlierOne)
{
    Random random;
    for (const GridSize grid : {GridSize{3, 2}, GridSize{4, 4}, GridSize{6, 4}})
        for (int i = 0; i < 100; ++i)
        {
            const auto order = jigsaw::outwardOrder(grid, random);
            ASSERT_EQ(order.size(), grid.size());
            // The first piece may not lie in the left or right column. With 3 columns, only column
            // 1 is left.
            EXPECT_TRUE(order[0].col > 0 && order[0].col < grid.cols - 1);
            for (auto cell = order.begin() + 1; cell != order.end(); ++cell)
                EXPECT_TRUE(
                    std::any_of(order.begin(), cell, [&](Cell other) { return other.isBeside(*cell); }));
        }
}

namespace
{

class JigsawTest : public testing::Test
{
protected:
    // The piece that waits to be dragged.
    composition::JigsawPiece* nextPiece()
    {
        composition::JigsawPiece* foundPiece = nullptr;
        const auto isThere = [&]
        {
            for (Node* const piece : game.player.findAll("piece_*"))
                if (piece->isTouchable())
                    foundPiece = dynamic_cast<composition::JigsawPiece*>(piece);
            // Also ends the wait once the game has left play. The result is null if no piece was
            // found by then.
            return foundPiece || !game.isAt("play");
        };
        game.player.waitFor(isThere, 6);
        game.player.wait(0.3);
        return foundPiece;
    }
    // Drops the piece `offset` units to the right of its place in the picture.
    void drop(const composition::JigsawPiece& piece, float offset = 0)
    {
        const Node& field = *piece.parent();
        const Point from = game.player.visiblePart(piece).center();
        // The field's origin is the goal of all pieces, so one target serves them all. Both points
        // are converted before the subtraction because the finger moves in stage units.
        const Point movement = field.toStage(Point{offset, 0}) - field.toStage(piece.position());
        game.player.drag(from, from + movement, 0.3);
    }

    PlayedGame game{2};
};

} // namespace

TEST_F(JigsawTest, RewardsEachPieceEachPictureAndTheSecondsLeft)
{
    int expectedScore = 0;
    for (int level = 1; level <= 3; ++level)
    {
        const int pieceCounts[] = {6, 16, 24};
        for (int i = 1; i < pieceCounts[level - 1]; ++i)
            drop(*nextPiece());
        // Level 1 gives 5 * 10 + 6 * 10 = 110 points plus the seconds left, as one of its six
        // pieces needs no drop.
        expectedScore +=
            10 * (pieceCounts[level - 1] - 1) + 10 * pieceCounts[level - 1] + game["time"].integer();
        game.player.waitFor([&] { return game["level"] == level + 1 || game.isAt("game_over"); });
        EXPECT_EQ(game["score"], expectedScore);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    // Pieces and pictures alone give 110 + 310 + 470 = 890, so more than 30 seconds must be left
    // in total.
    EXPECT_GT(expectedScore, 920);
}

TEST_F(JigsawTest, TakesPointsForMissesAndForTimeThatRunsOut)
{
    drop(*nextPiece());
    EXPECT_EQ(game["score"], 10);
    const auto* const piece = nextPiece();
    // A drop 33 units off costs 5 points, while one 27 units off still counts. The tolerance lies
    // between the two.
    drop(*piece, 33);
    EXPECT_EQ(game["score"], 5);
    drop(*piece, 27);
    EXPECT_EQ(game["score"], 15);

    for (int level = 2; level <= 3; ++level)
        EXPECT_TRUE(game.player.waitFor([&] { return game["level"] == level; }, 130));
    EXPECT_EQ(game["score"], 0);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 130));
    EXPECT_EQ(game["level"], 3);
}

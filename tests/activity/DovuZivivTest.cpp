/*
 * Cuts food into a wanted number of pieces, first as plain pixels and then by dragging across the
 * screen. Food::pieces takes the cuts and the number of pieces, and returns an empty list if the
 * cuts don't yield exactly that number. The food tests use a drawn disc with random and with bad
 * cuts. The game tests check the points, up to 50 for a level.
 */
#include "app/activity/attention/dovuziviv/Food.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;
using dovuziviv::Cut;
using dovuziviv::Food;

namespace
{

// The food to cut is a disc in the middle of a picture of 336 units.
class DovuZivivFoodTest : public testing::Test
{
protected:
    static constexpr int SIDE = 336;
    static constexpr float MIDDLE = SIDE / 2, RADIUS = 160;

    static Food disc()
    {
        Pixels picture(SIDE, SIDE);
        for (int y = 0; y < SIDE; ++y)
            for (int x = 0; x < SIDE; ++x)
                if (std::hypot(x + 0.5f - MIDDLE, y + 0.5f - MIDDLE) <= RADIUS)
                    picture.set(x, y, 0xFFFFFFFF);
        return {std::move(picture), {SIDE, SIDE}};
    }
    // A cut at `angle` that passes the middle at `distance`.
    static Cut cut(float angle, float distance)
    {
        const Point direction{std::cos(angle), std::sin(angle)}, normal{-direction.y, direction.x};
        const Point middle = Point{MIDDLE, MIDDLE} + normal * distance;
        // Both ends lie at least 200 units from the middle and so outside the disc of radius 160,
        // whatever the angle and distance.
        return {middle - direction * 200, middle + direction * 200};
    }

    Random random{4};
    Food food = disc();
};

} // namespace

TEST_F(DovuZivivFoodTest, PartsWhereverCutsGoThroughIt)
{
    constexpr int TRY_COUNT = 300;
    int partedCounts[5] = {};
    for (int i = 0; i < TRY_COUNT; ++i)
    {
        const Cut first = cut(random.between(0, 2 * PI), random.between(-130, 130));
        const Cut second = cut(random.between(0, 2 * PI), random.between(-130, 130));
        // The same two cuts are tried for three and for four pieces, as it depends on whether they
        // cross inside the disc. Two pieces need just the first cut.
        for (const int pieceCount : {2, 3, 4})
        {
            const auto pieces =
                food.pieces(pieceCount == 2 ? std::vector{first} : std::vector{first, second}, pieceCount);
            if (pieces.empty())
                continue;
            ++partedCounts[pieceCount];
            EXPECT_EQ(pieces.size(), pieceCount);
            int shareSum = 0;
            for (const Food::Piece& piece : pieces)
            {
                shareSum += piece.share;
                for (const Food::Piece& other : pieces)
                {
                    const Point offset = piece.middle - other.middle;
                    // Pushing two pieces along their outward directions must not bring them closer
                    // together. A piece compared with itself gives 0 on both sides.
                    EXPECT_GE((offset + (piece.outward - other.outward) * 100).length(), offset.length());
                }
            }
            // Shares are thousandths of the food, and rounding must not lose any.
            EXPECT_EQ(shareSum, 1000);
        }
    }
    EXPECT_EQ(partedCounts[2], TRY_COUNT);
    EXPECT_GT(partedCounts[3], 50);
    EXPECT_GE(partedCounts[3] + partedCounts[4], TRY_COUNT - 3); // a few pairs may cross on the food's edge
}

TEST_F(DovuZivivFoodTest, IsNotPartedByBadCuts)
{
    const Cut horizontal = cut(0, 0), vertical = cut(PI / 2, 0), lowerHorizontal = cut(0, 50);
    const Point above{MIDDLE, -20}, middle{MIDDLE, MIDDLE};
    // These cuts end inside the food, have no length, pass outside it, or make another number of
    // pieces than wanted. Two parallel cuts make three pieces instead of four, for example, and
    // two crossing ones make four instead of three.
    const std::vector<std::pair<std::vector<Cut>, int>> badCuts = {
        {{{above, middle}}, 2},
        {{{above, above}}, 2},
        {{{middle, middle}}, 2},
        {{{above, {400, -20}}}, 2},
        {{horizontal, lowerHorizontal}, 4},
        {{horizontal, vertical}, 3},
        {{horizontal, {above, middle}}, 4},
        {{{above, middle}, horizontal}, 4},
        {{horizontal, horizontal}, 3},
    };
    for (const auto& [cuts, pieceCount] : badCuts)
        EXPECT_TRUE(food.pieces(cuts, pieceCount).empty()) << cuts[0].from.x << " " << pieceCount;
}

namespace
{

class DovuZivivTest : public testing::Test
{
protected:
    void cut(float fromX, float fromY, float toX, float toY)
    {
        game.player.drag({fromX, fromY}, {toX, toY}, 0.3);
    }

    PlayedGame game{52};
};

} // namespace

TEST_F(DovuZivivTest, GivesNearly500ForEqualPieces)
{
    for (int level = 1; level <= 10; ++level)
    {
        EXPECT_EQ(game["level"], level);
        const float cutOffset = level == 8 ? 44 : 42.4f;
        if (level < 7)
            cut(640, 180, 640, 600);
        // Levels 1 to 3 want two pieces, levels 4 to 6 want four, and the later ones three.
        if (level > 3 && level < 7)
            cut(420, 392, 860, 392);
        if (level > 6)
        {
            cut(640 - cutOffset, 180, 640 - cutOffset, 600);
            cut(640 + cutOffset, 180, 640 + cutOffset, 600);
        }
        cut(500, 180, 700, 600); // the food is cut already
        game.player.wait(3.8);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_GE(game["score"].integer(), 480);
}

TEST_F(DovuZivivTest, ForgetsABadCutWithTheNextTouch)
{
    cut(640, 180, 640, 600);
    game.player.wait(4);
    EXPECT_EQ(game["score"], 50);
    cut(640, 180, 640, 392);
    // The cut ends in the middle of the food, which costs 5 points but leaves the level open. The
    // full cut then earns 50: 45 + 50 = 95.
    EXPECT_EQ(game["score"], 45);
    cut(640, 180, 640, 600);
    game.player.wait(2.5);
    EXPECT_EQ(game["score"], 95);
}

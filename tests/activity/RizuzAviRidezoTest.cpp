/*
 * These tests check a game in which a bridge grows as long as the screen is touched and must end
 * on a roof. The street is tested alone for where bridges land. The fixture measures the next gap
 * on the screen, holds the touch for the matching time and waits for the walk to end, so each call
 * starts from the roof reached before.
 */
#include "app/activity/space/rizuzaviridezo/Street.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using namespace rizuzaviridezo;

namespace
{

class RizuzAviRidezoTest : public testing::Test
{
protected:
    // Builds a bridge `excess` units longer than the next gap. Returns the gap's width in columns.
    int crossGap(float excess)
    {
        constexpr float TILE_SIZE = Street::TILE_SIZE, INITIAL_LENGTH = 4, GROWTH_PER_SECOND = 120;
        std::vector<Rect> houses;
        for (const Node* const house : game.player.findAll("house"))
            houses.push_back(game.player.visiblePart(*house));
        std::ranges::sort(houses, {}, &Rect::x);
        // The next house is the first one that starts beyond 4.5 tiles, and the one before it in
        // order is where the bridge starts. The sorting above is needed for both.
        const auto nextHouse =
            std::ranges::find_if(houses, [&](const Rect& house) { return house.x > 4.5f * TILE_SIZE; });
        const float gap = nextHouse->x - std::prev(nextHouse)->right();
        // The bridge starts 4 units long and grows 120 a second, so a length of 124 takes one
        // second.
        press((gap + excess - INITIAL_LENGTH) / GROWTH_PER_SECOND);
        // A longer bridge takes longer to cross: half a second for each tile.
        game.player.wait(2.3 + 0.5 * (gap + excess) / TILE_SIZE);
        return static_cast<int>(std::lround(gap / TILE_SIZE));
    }
    void press(double seconds)
    {
        Stage::get().press({640, 300});
        game.player.wait(seconds);
        Stage::get().release();
    }

    PlayedGame game{30};
};

} // namespace

TEST(RizuzAviRidezoStreet, CarriesABridgeThatEndsOnARoof)
{
    Random random;
    Street street(random);
    for (int i = 0; i < 100; ++i)
    {
        constexpr float TILE_SIZE = Street::TILE_SIZE;
        const auto& roofs = street.roofs();
        // The first roof is drawn at column 4. The last one must start out of sight, so that no
        // house appears in the picture suddenly.
        const float lastX = TILE_SIZE * static_cast<float>(4 + roofs.back().col - roofs.front().col);
        EXPECT_GE(lastX, Stage::WIDTH + Stage::OUT_OF_SIGHT);
        const auto lengthTo = [&](int col)
        { return TILE_SIZE * static_cast<float>(col - roofs.front().end()); };
        // Both edges of a roof still carry the bridge; one unit less or more falls. A bridge may
        // also pass over the first roof and end on the second.
        EXPECT_EQ(street.landingIndex(lengthTo(roofs[1].col) - 1), std::nullopt);
        EXPECT_EQ(street.landingIndex(lengthTo(roofs[1].col)), 1);
        EXPECT_EQ(street.landingIndex(lengthTo(roofs[1].end())), 1);
        EXPECT_EQ(street.landingIndex(lengthTo(roofs[1].end()) + 1), std::nullopt);
        EXPECT_EQ(street.landingIndex(lengthTo(roofs[2].end())), 2);
        street.advance(1 + i % 2);
    }
}

TEST_F(RizuzAviRidezoTest, PaysForEachColumnOfABridgeUntilTheThirdFall)
{
    constexpr float MARGIN = 20;
    int expectedScore = 0;
    for (int level = 1; level <= 8; ++level)
    {
        EXPECT_EQ(game["level"], level);
        expectedScore += 10 * crossGap(MARGIN);
        EXPECT_EQ(game["score"], expectedScore);
    }
    for (int trial = 1; trial <= 3; ++trial)
    {
        EXPECT_EQ(game["trial"], trial);
        // A bridge 20 units too short costs 10 points and a trial, and sets the level back to 1.
        crossGap(-MARGIN);
        game.player.wait(1);
        expectedScore -= 10;
        EXPECT_EQ(game["score"], expectedScore);
        EXPECT_EQ(game["level"], 1);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
}

TEST_F(RizuzAviRidezoTest, RemovesTheBridgeWhenTheTouchIsCancelled)
{
    Stage::get().press({640, 300});
    game.player.wait(1);
    EXPECT_TRUE(game.player.sees("log_source"));
    Stage::get().cancelTouch();
    game.player.wait(2);
    EXPECT_FALSE(game.player.sees("log_source"));
    const int gap = crossGap(20);
    // The cancelled bridge left no trace in the score.
    EXPECT_EQ(game["score"], 10 * gap);
}

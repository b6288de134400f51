/*
 * These tests check a track of tiles along which a bunny hops one or two tiles at a time. The
 * track itself is tested for many seeds, and the fixture looks at the pictures ahead to decide on
 * the next hop. Depending on the test, hops are chosen to land safely or to fall into gaps, until
 * the game leaves its play state.
 */
#include "app/activity/attention/rarozuzi/Track.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using rarozuzi::Track;

TEST(RarozUzi, OffersASafeHopFromWhereverTheBunnyStands)
{
    for (int seed = 0; seed < 100; ++seed)
    {
        Random random(seed);
        const Track track(random);
        const auto isSafe = [&track](int place)
        { return track[place] == Track::PILLAR || track[place] == Track::FOOD; };
        for (int place = 0; place < track.length(); ++place)
            EXPECT_TRUE(isSafe(place + 1) || (isSafe(place) && isSafe(place + 2))) << place;
    }
}

namespace
{

class RarozUziTest : public testing::Test
{
protected:
    // Returns whether the bunny would land safely `tiles` tiles ahead.
    bool isSafe(int tiles)
    {
        // Tiles are 128 wide and the bunny stands at the middle of the fourth, so two tiles ahead
        // is x = 5.5 * 128 = 704.
        const float x = (3.5f + static_cast<float>(tiles)) * 128;
        const auto isThere = [&](const char* name)
        {
            return std::ranges::any_of(game.player.findAll(name),
                                       [&](const Node* node)
                                       {
                                           const Rect box = game.player.visiblePart(*node);
                                           return box.left() < x && x < box.right();
                                       });
        };
        return isThere("pillar_1") && !isThere("fire");
    }
    void hop(int tiles, double seconds = 0.3)
    {
        game.player.tap(tiles == 1 ? "button_2step" : "button_3step");
        game.player.wait(seconds);
    }

    PlayedGame game{1};
};

} // namespace

TEST_F(RarozUziTest, CountsEveryTileOfThreeTrials)
{
    int tileCount = 0;
    while (game.isAt("play"))
    {
        const int hopLength = isSafe(2) ? 2 : 1;
        tileCount += hopLength;
        hop(hopLength);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["trial"], 3);
    EXPECT_EQ(game["score"], 10 * tileCount);
}

TEST_F(RarozUziTest, EndsWithTheThirdLostBunny)
{
    while (game.isAt("play"))
    {
        // This picks a hop that falls if there is one; if both tiles are safe, the bunny moves on
        // by one.
        const int hopLength = isSafe(1) && !isSafe(2) ? 2 : 1;
        const bool isLost = !isSafe(hopLength);
        hop(hopLength);
        for (int i = 0; isLost && i < 9; ++i) // until the bunny stands on a pillar again, its keys do nothing
            hop(2, 0.1);
        game.player.wait(0.2);
    }
    EXPECT_EQ(game["score"], 20 + 10 + 20 + 10);
}

TEST_F(RarozUziTest, LosesOneTrialWhenTheTimeWouldRunOutDuringAFall)
{
    ASSERT_TRUE(game.player.waitFor([&] { return game["time"] == 1; }, 25));
    game.player.wait(0.5);
    hop(2, 1.5); // into the first gap
    // The fall outlasts the clock, yet only one trial may be lost for both.
    EXPECT_EQ(game["trial"], 2);
}

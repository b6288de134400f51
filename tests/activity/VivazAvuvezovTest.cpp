/*
 * Checks that the comets circling a planet leave the ship a way through, and that the game counts
 * landings and hits. Both tests ask isWayFree, which predicts a flight from the rings' present
 * rotation; the second uses it to tap at a moment that brings a landing or a hit, as wanted.
 */
#include "app/activity/reasoning/vivazavuvezov/Planet.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using namespace vivazavuvezov;

namespace
{

constexpr double FLIGHT_TIME = 0.5;
constexpr float NOSE_DISTANCE = 64; // in front of the ship's middle

// shipPlace is relative to the planet's middle and must not be zero. From {-500, 0} the nose
// offset is {64, 0}, so the flight is checked from {-436, 0} on.
bool isWayFree(const std::vector<CometRing>& rings, Point shipPlace)
{
    const Point nose = shipPlace * (-NOSE_DISTANCE / shipPlace.length());
    return !timeOfHit(rings, shipPlace + nose, nose, FLIGHT_TIME);
}

} // namespace

TEST(VivazAvuvezov, LeavesAGapAtEveryLevel)
{
    constexpr int COMET_COUNTS[] = {6, 9, 12, 12, 2, 3, 4, 12, 18, 14, 6, 11, 12, 13, 16};
    constexpr double TIME_STEP = 0.02, MIN_GAP = 0.1;
    for (int level = 1; level <= 60; ++level)
    {
        auto rings = ringsOf(level);
        std::size_t cometCount = 0;
        for (const CometRing& ring : rings)
            cometCount += ring.comets.size();
        // The counts repeat after 15 levels: level 16 has 6 comets again.
        EXPECT_EQ(cometCount, COMET_COUNTS[(level - 1) % 15]) << level;

        for (const float height : {-180.f, 180.f, 240.f})
        {
            double gap = 0, longestGap = 0;
            // Covers one full turn of the first ring. A blocked moment sets the gap back to 0, so
            // MIN_GAP takes about five free steps in a row.
            for (double time = 0; time < 2 * PI / rings[0].speed; time += TIME_STEP)
            {
                gap = isWayFree(rings, {-500, height}) ? gap + TIME_STEP : 0;
                longestGap = std::max(longestGap, gap);
                for (CometRing& ring : rings)
                    ring.rotation += ring.speed * static_cast<float>(TIME_STEP);
            }
            EXPECT_GE(longestGap, MIN_GAP) << level << " from " << height;
        }
    }
}

TEST(VivazAvuvezov, GoesOnUntilTheThirdHit)
{
    PlayedGame game{19};
    const auto fly = [&](bool shallLand)
    {
        const auto isRightMoment = [&]
        {
            // Looked up at each call. The second orbit_0 belongs to the planet that the ship flies
            // to.
            const auto target = game.player.findAll("orbit_0")[1]->parent();
            const Point shipPlace = game.player.placeOf("spaceship") - target->position();
            return isWayFree(static_cast<const Planet&>(*target).rings(), shipPlace) == shallLand;
        };
        ASSERT_TRUE(game.player.waitFor(isRightMoment));
        game.player.tap({640, 600});
        game.player.wait(0.1);
        game.player.tap({640, 600}); // too late: the ship is on its way
        game.player.wait(2.5);
    };
    fly(false);
    // At a score of 0 a hit costs only a trial.
    EXPECT_EQ(game["score"], 0);
    EXPECT_EQ(game["trial"], 2);
    for (int level = 1; level <= 16; ++level)
    {
        EXPECT_EQ(game["level"], level);
        fly(true);
        EXPECT_EQ(game["score"], 10 * level);
    }
    fly(false);
    fly(false);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    // Sixteen landings bring 160 points, and the last two hits cost 10 each.
    EXPECT_EQ(game["score"], 160 - 20);
}

/*
 * Checks first the rules for places and points on their own, then whole games played through the
 * screen. The rule tests call Sightings directly. The game tests go through findCondor, which
 * waits for the condor, touches near it, answers with a symbol and waits until the round is over,
 * so that the next call meets a new condor.
 */
#include "app/activity/space/dozaderidura/Sightings.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <set>

using namespace stage;
using dozaderidura::Sightings;

TEST(DoZaderiDura, ShowsTheCondorOnEverySideAndNobodyBesideIt)
{
    Random random;
    Sightings sightings(random);
    // Sorts a place into one of twelve sectors of 30 degrees. Adding 12 keeps the number positive
    // before the remainder is taken: straight up, atan2 gives -PI / 2, which becomes -3 + 12 = 9.
    const auto directionOf = [](Point place)
    { return std::lround(std::atan2(place.y, place.x) * 6 / PI + 12) % 12; };
    std::set<long> condorDirections;
    for (int i = 0; i < 12; ++i)
    {
        const int level = i % 10 + 1;
        const float radius = Sightings::lensRadius(level);
        const auto places = sightings.nextPlaces(level);
        // The condor comes first in the list. Companions join from level 6 on, so level 10 has six
        // places.
        EXPECT_EQ(places.size(), 1 + std::max(0, level - 5));
        condorDirections.insert(directionOf(places[0]));
        std::set<long> directions;
        for (const Point place : places)
        {
            directions.insert(directionOf(place));
            const float distance = std::hypot(place.x, place.y);
            EXPECT_TRUE(distance >= radius - 80 && distance <= radius - 40) << distance;
        }
        EXPECT_EQ(directions.size(), places.size());
    }
    // Twelve sightings in twelve sectors mean that no direction came twice.
    EXPECT_EQ(condorDirections.size(), 12);
}

TEST(DoZaderiDura, PaysForBeingClose)
{
    // Every five units begun cost a point: 41 units cost nine and leave 1, while 46 cost all ten.
    // Farther away the score stays at 0.
    const std::map<int, int> scores = {{0, 10}, {1, 9},  {5, 9},  {6, 8},  {41, 1},
                                       {45, 1}, {46, 0}, {49, 0}, {50, 0}, {300, 0}};
    for (const auto& [distance, score] : scores)
        EXPECT_EQ(Sightings::scoreFor(distance), score) << distance;
}

namespace
{

class DoZaderiDuraTest : public testing::Test
{
protected:
    // Touches `missDistance` units below the condor, then the condor's symbol or a wrong one.
    void findCondor(float missDistance, bool isRightSymbol = true)
    {
        Player& player = game.player;
        ASSERT_TRUE(player.waitFor([&] { return player.sees("icon_condor"); }));
        player.wait(0.6);
        const Point condor = player.placeOf("icon_condor");
        // The name is copied now, because the symbol's node may be gone by the time the keys are
        // compared. Later the pointer is only tested for null.
        const Node* const symbol = player.find("icon_fruit_*");
        const std::string name = symbol ? symbol->pictureName() : "";
        player.wait(1);
        player.tap(condor + Point{0, missDistance});
        // From 46 units on, the touch counts as a miss and no symbol is asked for.
        if (symbol && missDistance < 46)
        {
            player.wait(2.2);
            for (const Node* const key : player.findAll("icon_fruit_*"))
                if ((key->pictureName() == name) == isRightSymbol)
                {
                    player.tap(player.visiblePart(*key).center());
                    break;
                }
        }
        player.wait(3.3); // until the condor has gone
    }

    PlayedGame game{7};
};

} // namespace

TEST_F(DoZaderiDuraTest, PaysMostForTenLevelsWithoutAMiss)
{
    for (int level = 1; level <= 10; ++level)
    {
        EXPECT_EQ(game["level"], level);
        EXPECT_EQ(game["score"], 20 * (level - 1));
        findCondor(0);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], 220);
}

TEST_F(DoZaderiDuraTest, EndsWithTheThirdMiss)
{
    findCondor(60);
    EXPECT_EQ(game["score"], 0);
    // A touch 43 units away pays 1 for closeness, and the right symbol adds 10.
    findCondor(43);
    findCondor(0);
    EXPECT_EQ(game["score"], 11 + 20);
    findCondor(0, false);
    // A wrong symbol costs 5 and forfeits the points for closeness, too.
    EXPECT_EQ(game["score"], 31 - 5);
    EXPECT_EQ(game["level"], 3);
    findCondor(60);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], 31 - 10);
}

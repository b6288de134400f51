/*
 * Plays a game in which each bee of a garden is to be fed once, and checks the flight of a bee by
 * itself. feed() waits for a flower, then for a moment when the chosen bee flies alone, and taps
 * it. Bees are known by their index in beePlaces(), so findAll() has to list them in the same
 * order throughout a garden.
 */
#include "app/activity/memory/feedingbee/Flight.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;

namespace
{

class FeedingBeeTest : public testing::Test
{
protected:
    std::vector<Point> beePlaces()
    {
        std::vector<Point> places;
        for (const Node* const bee : game.player.findAll("bee_*"))
            places.push_back(bee->toStage(bee->pivot()));
        return places;
    }
    // Returns whether the bee is on the screen, with no other bee near it.
    bool isAlone(int beeIndex)
    {
        constexpr float MIN_DISTANCE = 40;
        const auto places = beePlaces();
        // The bee is near itself too, so a count of 1 means that no other bee is.
        const auto isNear = [&](Point place) { return (place - places[beeIndex]).length() < MIN_DISTANCE; };
        return Rect{0, 0, Stage::WIDTH, Stage::get().height()}.contains(places[beeIndex])
            && std::ranges::count_if(places, isNear) == 1;
    }
    void feed(int beeIndex)
    {
        game.player.wait(0.6); // until the previous flower has reached its bee
        game.player.until("icon_flower");
        // A failure here leaves feed() but not the test that called it.
        ASSERT_TRUE(game.player.waitFor([&] { return isAlone(beeIndex); }, 60));
        game.player.tap(beePlaces()[beeIndex]);
    }

    PlayedGame game{4};
};

} // namespace

TEST_F(FeedingBeeTest, LastsTenGardensWhereNoBeeIsFedTwice)
{
    for (int level = 1; level <= 10; ++level)
    {
        // Waits for the full number of bees too, since feed() uses each index below level + 2.
        game.player.waitFor([&] { return game["level"] == level && std::ssize(beePlaces()) == level + 2; });
        for (int beeIndex = 0; beeIndex < level + 2; ++beeIndex)
            feed(beeIndex);
    }
    // Level n has n + 2 bees at 10 points each, so ten levels pay 10 * (3 + ... + 12) = 750.
    EXPECT_EQ(game["score"], 10 * (3 + 12) * 10 / 2);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], 750 + 2 * 50);
}

TEST_F(FeedingBeeTest, EndsWithTheThirdBeeThatIsFedTwice)
{
    for (int trial = 1; trial <= 3; ++trial)
    {
        EXPECT_EQ(game["trial"], trial);
        feed(0);
        EXPECT_EQ(game["score"], 10);
        game.player.tap(beePlaces()[1]); // no flower is ready yet
        // Feeding the same bee again takes back its 10 points and uses up a trial.
        feed(0);
        EXPECT_EQ(game["score"], 0);
        game.player.wait(3);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
}

TEST(FeedingBeeFlight, NeverJumps)
{
    constexpr float HEIGHT = 720, MAX_SPEED = 600;
    constexpr double FRAME_TIME = 1 / 60.0;
    for (int seed = 1; seed <= 20; ++seed)
    {
        Random random(seed);
        feedingbee::Flight flight(HEIGHT, random);
        for (int i = 0; i < 60 * 60; ++i)
        {
            const Point lastPosition = flight.position();
            flight.advance(FRAME_TIME);
            // At 60 frames a second the limit is 10 units a frame. Each seed is followed for a
            // minute.
            ASSERT_LT((flight.position() - lastPosition).length(), MAX_SPEED * FRAME_TIME)
                << seed << ", frame " << i;
        }
    }
}

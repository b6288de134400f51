/*
 * Checks the width and the points of a flower at given ages, then plays two whole runs. One run
 * taps all flowers as soon as they are seen, the other taps none. Both get the flowers' places
 * from flowerPlaces(), which looks them up anew with each call.
 */
#include "app/activity/observation/fastclick/Bloom.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <set>

using namespace stage;

TEST(FastClick, PaysLessTheOlderAFlowerIs)
{
    using namespace fastclick::bloom;
    struct
    {
        double age;
        float width;
        int points;
    } const cases[] = {{0, 32, 20}, {1. / 30, 36, 19}, {55. / 30, 252, 10}, {3, 112, 3}, {111. / 30, 28, 1}};
    for (const auto& [age, width, points] : cases)
    {
        // The ages are multiples of 1/30 second. The tiny addition keeps a rounded value such as
        // 55. / 30 from falling just short of its step.
        EXPECT_NEAR(widthAt(age + 1e-6), width, 0.01) << age;
        EXPECT_EQ(pointsAt(age + 1e-6), points) << age;
    }
}

namespace
{

class FastClickTest : public testing::Test
{
protected:
    std::vector<Point> flowerPlaces()
    {
        std::vector<Point> places;
        for (const Node* const flower : game.player.findAll("flower_*"))
            places.push_back(game.player.visiblePart(*flower).center());
        return places;
    }

    PlayedGame game{23};
};

} // namespace

TEST_F(FastClickTest, RewardsAQuickFinger)
{
    int pickedCount = 0;
    while (game.isAt("play"))
    {
        // The loop runs over a copy of the places, so a tap that removes a flower can't disturb
        // it.
        for (const Point place : flowerPlaces())
        {
            game.player.tap(place);
            ++pickedCount;
        }
        game.player.wait(0.05);
    }
    EXPECT_NEAR(pickedCount, 119, 2); // a flower opens every half second
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    // With 119 flowers this asks for more than 2023 points, where a flower that has just opened
    // pays 20.
    EXPECT_GT(game["score"].integer(), 17 * pickedCount);
}

TEST_F(FastClickTest, TakesNoPointsForMissedFlowers)
{
    std::set<std::pair<float, float>> places;
    for (int i = 0; i < 10; ++i)
    {
        game.player.wait(0.5);
        // Takes the last flower found as the newest, so at least one must be open by now.
        const Point newestPlace = flowerPlaces().back();
        places.insert({newestPlace.x, newestPlace.y});
        EXPECT_LE(flowerPlaces().size(), 6);
    }
    EXPECT_EQ(places.size(), 10); // each of the ten flowers has a place of its own
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 70));
    EXPECT_EQ(game["score"], 0);
}

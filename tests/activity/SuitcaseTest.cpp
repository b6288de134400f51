#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

class SuitcaseTest : public testing::Test
{
protected:
    // Returns the things of the new suitcase, each with the place where it must be put back.
    std::vector<std::pair<std::string, Point>> remember()
    {
        std::vector<std::pair<std::string, Point>> things;
        game.player.wait(1);
        for (const Node* const thing : game.player.findAll("item_*"))
            things.emplace_back(thing->pictureName(), game.player.visiblePart(*thing).center());
        game.player.wait(6); // until the suitcase has closed and opened again
        return things;
    }
    void putBack(const std::string& thing, Point place)
    {
        game.player.tap(thing);
        game.player.tap(place);
    }
    void waitForNextSuitcase(std::size_t thingCount)
    {
        game.player.wait(static_cast<double>(thingCount) + 2.5);
    }

    PlayedGame game{40};
};

} // namespace

TEST_F(SuitcaseTest, PacksOneThingMoreAndEarnsTenForEach)
{
    int score = 0;
    for (int level = 1; level <= 4; ++level)
    {
        EXPECT_EQ(game["level"], level);
        const auto things = remember();
        EXPECT_EQ(things.size(), level + 1);
        for (const auto& [thing, place] : things)
            putBack(thing, place);
        const int timeLeft = game["time"].integer();
        waitForNextSuitcase(things.size());
        EXPECT_GE(game["time"].integer(), timeLeft - 1); // the clock stood still during the wait
        score += 10 * static_cast<int>(things.size());
        EXPECT_EQ(game["score"], score);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 90));
}

TEST_F(SuitcaseTest, TakesThingAndPlaceInEitherOrderAndRepeatsAFailedLevel)
{
    auto things = remember();
    const auto [thingA, thingB] = std::pair(things[0], things[1]);
    game.player.tap(thingB.second); // replaced by the next choice
    game.player.tap(thingA.second);
    game.player.tap(thingB.first);
    game.player.tap(thingB.first);  // has no effect, since the thing is already put back
    game.player.tap(thingA.second); // has no effect, since the place is taken
    putBack(thingA.first, thingB.second);
    waitForNextSuitcase(things.size());
    EXPECT_EQ(game["score"], 0);
    EXPECT_EQ(game["level"], 1);

    things = remember();
    EXPECT_EQ(things.size(), 2);
    game.player.tap(things[1].first); // replaced by the next choice
    putBack(things[0].first, things[0].second);
    EXPECT_TRUE(game.player.sees(things[1].first));
    putBack(things[1].first, things[1].second);
    waitForNextSuitcase(things.size());
    EXPECT_EQ(game["score"], 20);
    EXPECT_EQ(game["level"], 2);
}

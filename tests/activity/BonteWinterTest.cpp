#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;

TEST(BonteWinterTest, LeadsRoundThePlanetToTheGrandmotherAndOn)
{
    PlayedGame game{75};
    const auto press = [&](float x) // taps a key of the lowest row; returns where the player is then
    {
        game.player.tap({x, Stage::get().height() - 40});
        game.player.wait(0.3);
        return game.player.placeOf("player_0");
    };
    const auto clockwise = [&] { return press(Stage::WIDTH - 200); };
    const auto back = [&] { return press(Stage::WIDTH - 40); };

    const Point start = game.player.placeOf("player_0");
    EXPECT_EQ(back(), start); // a tree is in the way
    Point before = start;
    for (int i = 0; i < 9; ++i)
    {
        EXPECT_FALSE(game.player.sees("grandma_0"));
        const Point now = clockwise();
        EXPECT_NE(now, before);
        before = now;
    }
    game.player.wait(0.5);
    EXPECT_TRUE(game.player.sees("grandma_0"));
    EXPECT_EQ(game.player.findAll("mushroom_0").size(), 2); // her wish, and one that grows there

    EXPECT_EQ(clockwise(), before); // now the house is in the way
    EXPECT_NE(back(), before);
    game.player.wait(40);
    EXPECT_TRUE(game.isAt("play"));
    EXPECT_EQ(game["score"], 0);
}

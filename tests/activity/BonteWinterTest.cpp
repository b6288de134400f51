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
    const auto stepClockwise = [&] { return press(Stage::WIDTH - 200); };
    const auto stepBack = [&] { return press(Stage::WIDTH - 40); };

    const Point start = game.player.placeOf("player_0");
    EXPECT_EQ(stepBack(), start); // a tree is in the way
    Point lastPlace = start;
    for (int i = 0; i < 9; ++i)
    {
        EXPECT_FALSE(game.player.sees("grandma_0"));
        const Point place = stepClockwise();
        EXPECT_NE(place, lastPlace);
        lastPlace = place;
    }
    game.player.wait(0.5);
    EXPECT_TRUE(game.player.sees("grandma_0"));
    EXPECT_EQ(game.player.findAll("mushroom_0").size(), 2); // in the speech bubble, and on the planet

    EXPECT_EQ(stepClockwise(), lastPlace); // now the house is in the way
    EXPECT_NE(stepBack(), lastPlace);
    game.player.wait(40);
    EXPECT_TRUE(game.isAt("play"));
    EXPECT_EQ(game["score"], 0);
}

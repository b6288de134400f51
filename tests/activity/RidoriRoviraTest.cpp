/*
 * These tests check a field of hanging balls at which a cannon shoots more balls. Three or more of
 * a colour burst, and what no longer hangs on anything drops. The field is tested alone, then
 * whole games are played with taps and drags that aim and shoot.
 */
#include "app/activity/reasoning/ridorirovira/Field.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <cstdlib>

using ridorirovira::Field;

TEST(RidoriRovira, BurstsThreeAndDropsWhatHungOnThem)
{
    Field field(12);
    enum
    {
        RED,
        BLUE
    };
    field.put({0, 0}, RED);
    field.put({1, 0}, RED);
    field.put({5, 0}, BLUE);
    EXPECT_TRUE(field.burst({1, 0}).empty());
    field.put({1, 1}, BLUE); // hangs below the second and the third ball of the row
    field.put({5, 1}, BLUE);
    field.put({2, 0}, RED);
    EXPECT_EQ(field.burst({2, 0}).size(), 3);
    // The ball at {1, 1} lost both balls it hung on, while {5, 1} still hangs on {5, 0}.
    EXPECT_EQ(field.drop(), std::vector<Cell>({{1, 1}}));

    EXPECT_NE(field.nearestFreeCell(field.middleOf({5, 1})), (Cell{5, 1}));
    // A ball 40 units below an occupied cell stops there, but not one row further down.
    EXPECT_TRUE(field.stops(field.middleOf({5, 1}) + stage::Point{0, 40}));
    EXPECT_FALSE(field.stops(field.middleOf({5, 2}) + stage::Point{0, 40}));
}

TEST(RidoriRovira, EndsWhenTheFieldIsFull)
{
    PlayedGame game{79};
    for (int shot = 0; shot < 300 && game.isAt("play"); ++shot)
    {
        game.player.tap({640, 500}); // always straight up
        game.player.wait(1.2);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"].integer() % 10, 0);
    EXPECT_EQ(game["time"], 120);
}

TEST(RidoriRovira, PaysForBallsThatAreSortedByColor)
{
    PlayedGame game{79};
    int cannonAngle = 0; // approximate, in degrees
    for (int shot = 0; shot < 40; ++shot)
    {
        // Shoots each colour in a direction of its own.
        const std::string ballPicture = game.player.findAll("ball_*").back()->pictureName();
        // Colours are 14 degrees apart with '2' straight up, so '0' is shot at -28. The cannon
        // keeps its angle, hence only the difference is turned.
        const int turn = (ballPicture.back() - '2') * 14 - cannonAngle;
        cannonAngle += turn;
        const float dragWidth = turn < 0 ? -300.f : 300.f;
        if (turn == 0)
            game.player.tap({640, 400});
        else
            game.player.drag({640, 400}, {640 + dragWidth, 400}, std::abs(turn) / 30.0);
        game.player.wait(1.5);
    }
    EXPECT_TRUE(game.isAt("play"));
    EXPECT_GE(game["score"].integer(), 160);
}

TEST(RidoriRovira, TurnsTheCannonAsFarOnASlowDisplay)
{
    for (const int frameRate : {60, 12})
    {
        const PlayedGame game{79};
        stage::Stage& stage = stage::Stage::get();
        stage.press({600, 400});
        for (int frame = 1; frame <= frameRate; ++frame)
        {
            // Both rates last one second but move the touch 60 or 12 units; the angle must be 30
            // degrees either way.
            stage.move({600.f + static_cast<float>(frame), 400});
            stage.advance(1. / frameRate);
        }
        EXPECT_NEAR(game.player.find("cannon")->rotation(), stage::PI / 6, 0.05) << frameRate << " a second";
    }
}

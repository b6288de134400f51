/*
 * Checks that the clock stays at 100 until the game has been paused and resumed, and then runs
 * down to a game over without points.
 */
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

TEST(ZoveRadaTest, ItsClockRunsFromTheFirstPauseOn)
{
    PlayedGame game{80};
    game.player.wait(120);
    EXPECT_EQ(game["time"], 100);

    game.player.tap("pause");
    game.player.tap("Resume");
    game.player.wait(63);
    // 100 - 63 = 37, give or take a second.
    EXPECT_NEAR(game["time"].integer(), 37, 1);
    game.player.waitFor([&] { return game.isAt("game_over"); });
    EXPECT_EQ(game["score"], 0);
}

#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

// A finger often taps twice. The second tap must not touch what the first has just opened or uncovered.
TEST(SecondTapTest, TouchesNothingThatTheFirstHasOpened)
{
    struct Case
    {
        int gameNumber; // the game to begin in; 0 for the app's first start
        std::vector<std::string> keys;
        std::string expectedState;
    };
    // Game 17 is tested because a touch anywhere on its board counts as a move.
    const Case cases[] = {
        {0, {"Let’s get started"}, "title"},
        {0, {"Close", "Calendar", "1"}, "home"},
        {17, {"pause"}, "pause"},
        {17, {"pause", "Resume"}, "play"},
        {17, {"pause", "Quit"}, "home"},
    };
    for (const auto& [gameNumber, keys, expectedState] : cases)
    {
        SCOPED_TRACE(keys.back());
        PlayedApp app;
        if (gameNumber > 0)
            app.driver.play(gameNumber);
        stage::Point place;
        for (const std::string& key : keys)
        {
            app.player.until(key);
            app.player.wait(1.5);
            app.player.tap(place = app.player.placeOf(key));
        }
        app.player.wait(0.15);
        app.player.tap(place);
        app.player.wait(2.5);
        EXPECT_EQ(app.driver.state()["state"].text("home"), expectedState);
        EXPECT_EQ(app.driver.state()["score"].integer(), 0);
    }
}

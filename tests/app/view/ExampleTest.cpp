/*
 * Goes through an activity as a newcomer would, from the instructions and a practice to a whole
 * run and the best scores, finding its way by the texts on the screen.
 */
#include "stage/data/TextFile.h"
#include "tests/support/AppWorld.h"
#include "tools/drive/AppDriver.h"
#include "tools/drive/Player.h"

#include <gtest/gtest.h>

// Plays the example of docs/game.md, so that what newcomers read also works.
TEST(Example, IsLearntAndPlayed)
{
    AppWorld world;
    world.writeGameAssets("attention/oddkey");
    // The policy below names this file as oddkey_data, without its ending.
    world.writeAsset("attention/oddkey/oddkey_data.xml",
                     stage::readTextFile("example/oddkey_data.xml").value());
    world.writeAsset("main/policy.xml", R"(<data version="1"><source><activity no="1"
        className="attention.oddkey.OddKey" data="data=oddkey_data"/></source>
        <curriculum/><calendar/><badges/></data>)");
    world.start();
    world.passTime(4);
    ASSERT_EQ(AppDriver(world.app()).launch(1), "");

    Player player;
    const auto tap = [&player](const char* what)
    {
        player.until(what);
        player.tap(what);
    };
    tap("Instructions");
    tap("next");
    player.until("Touch it.");
    // Taps the same place again and again: sooner or later, the odd key is there.
    const stage::Point place = {600, 400};
    // Looks before each tap, and not after the last one: with 50 tries, the text must have come
    // after 49 taps at most.
    const auto tapUntilSeen = [&](const char* what, int tries)
    {
        for (; tries > 0 && !player.sees(what); --tries)
        {
            player.tap(place);
            player.wait(1);
        }
        return tries > 0;
    };
    EXPECT_TRUE(tapUntilSeen("next", 50));
    tap("next");
    tap("Play");
    player.until("LEVEL  1");
    // Each try takes a second, so 62 tries last just over a minute.
    EXPECT_TRUE(tapUntilSeen("Training", 62));
    player.until("My Best Scores");
    EXPECT_GT(AppDriver(world.app()).state()["level"].integer(), 3);
}

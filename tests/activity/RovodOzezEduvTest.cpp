/*
 * Checks that a donut on a swinging rope can be dropped into the basket in each column, then plays
 * a game by tapping at measured times. The first test needs no game: it loads the assets on a bare
 * stage and starts many throws side by side, which differ only in the moment of their cut. The
 * second reads the hand's place to find the column, looks up the time for it, and counts from the
 * first movement of the donut.
 */
#include "app/activity/attention/rovodozezeduv/Throw.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;
using rovodozezeduv::Throw;

// Tries screens of three aspect ratios, and a cut every 0.05 seconds.
TEST(RovodOzezEduvTest, CanHitTheBasketWhereverItStands)
{
    FailOnLog failOnLog;
    for (const auto& [width, height] : {std::pair{1280, 720}, {1280, 800}, {1024, 768}})
    {
        Stage stage({.width = width, .height = height, .assets = "assets", .isSilent = true});
        const auto assets = make<Assets>();
        bool isLoaded = false;
        assets->load(stage.steps(), {"attention/rovodozezeduv"}, [&] { isLoaded = true; });
        // Loading proceeds in the stage's steps, so the stage has to be advanced until the
        // callback reports the end.
        while (!isLoaded)
            stage.advance(0.1);
        const auto content = make<GameContent>(assets, ActivityDocument{}, stage.steps());

        for (int column = 1; column <= Throw::COLUMN_COUNT; ++column)
        {
            // Many throws at once, each cut a little later than the one before.
            std::vector<Ref<Throw>> throws;
            for (double time = 0; time < 4.5; time += 0.05)
            {
                throws.push_back(stage.root().add<Throw>(content, assets->texture("donut_1"), column));
                throws.back()->start();
                // The pointer is taken now, because throws.back() will be another throw when the
                // cut is due.
                throws.back()->after(time, [attempt = throws.back().get()] { attempt->cut(); });
            }
            bool isBasketHit = false;
            // That is 8 seconds at 60 steps a second. The last cut comes after about 4.5 seconds,
            // which leaves its donut over 3 seconds to fall.
            for (int step = 0; step < 8 * 60 && !isBasketHit; ++step)
            {
                stage.advance(1. / 60);
                isBasketHit = std::ranges::any_of(
                    throws, [](const auto& attempt) { return attempt->isCaught() == true; });
            }
            EXPECT_TRUE(isBasketHit) << column << " of a screen " << stage.height() << " high";
            // Clears the stage, so that throws for this column don't run on during the next one.
            for (const auto& attempt : throws)
                attempt->removeFromParent();
        }
    }
}

namespace
{

class RovodOzezEduvGameTest : public testing::Test
{
protected:
    // The cut times count from the first change of the donut's place, so this must return before
    // the wait for the cut begins.
    void waitForSwing()
    {
        const Point startPlace = game.player.placeOf("donut_*");
        EXPECT_TRUE(game.player.waitFor([&] { return game.player.placeOf("donut_*") != startPlace; }));
    }

    PlayedGame game{65};
};

} // namespace

TEST_F(RovodOzezEduvGameTest, CountsWhatFallsUntilTheEnd)
{
    // For each column, the seconds from the swing's start to a cut that drops the donut into the basket.
    constexpr double CUT_TIMES[] = {1.5, 2.55, 2.45, 0.95, 0.8, 0.25, 0.25, 3.8};
    for (int caughtCount = 0; caughtCount < 8; ++caughtCount)
    {
        EXPECT_EQ(game["score"], 10 * caughtCount);
        EXPECT_EQ(game["level"], caughtCount + 1);
        waitForSwing();
        // A column is 128 wide, and the cast rounds down: a hand at x = 300 is in column 2 and
        // takes the second cut time.
        const int column = static_cast<int>(game.player.placeOf("catching_hand").x / 128);
        game.player.wait(CUT_TIMES[column - 1]);
        game.player.tap({640, 400});
        game.player.tap({640, 400}); // the rope is cut already
        // The donut is still falling here, so the next change of the score is the result of this
        // throw.
        const int score = game["score"].integer();
        game.player.waitFor([&] { return game["score"] != score; });
        game.player.wait(1.5);
    }
    EXPECT_EQ(game["score"], 80);

    // The rope is cut in the last second, so the donut is still in the air when the clock shows 0.
    // The score stays at 80 until then, and the miss takes its 2 points before the game is over.
    EXPECT_TRUE(game.player.waitFor([&] { return game["time"] == 1; }, 90));
    game.player.tap({640, 400});
    EXPECT_TRUE(game.player.waitFor([&] { return game["time"] == 0; }));
    EXPECT_EQ(game["score"], 80);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], 78);
}

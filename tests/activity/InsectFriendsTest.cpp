/*
 * Plays a game in which an insect must be chosen that wasn't chosen before. choose() remembers the
 * picture names of its choices, so that a test can make a right or a wrong one on purpose. Between
 * two choices the tests wait for the cloth, after which the next insects are there.
 */
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <set>

using namespace stage;

namespace
{

class InsectFriendsTest : public testing::Test
{
protected:
    void SetUp() override { game.player.wait(1); } // until the cloth is laid

    // Chooses an insect that wasn't chosen before if `isNew` is true, and one that was chosen before if not.
    void choose(bool isNew)
    {
        game.player.wait(0.1);
        // With `isNew` true this takes the first insect whose name isn't in the set, otherwise the
        // first whose name is.
        for (const Node* const insect : game.player.findAll("insect_*"))
            if (chosenPictures.contains(insect->pictureName()) != isNew)
            {
                chosenPictures.insert(insect->pictureName());
                game.player.tap(game.player.visiblePart(*insect).center());
                return;
            }
        // Ends choose() only; the calling test goes on.
        FAIL() << "there is none";
    }
    void waitForCloth() { game.player.wait(5); }

    PlayedGame game{12};
    std::set<std::string> chosenPictures;
};

} // namespace

TEST_F(InsectFriendsTest, LastsSixteenLevelsAndEarnsTheSecondsLeft)
{
    for (int level = 1; level <= 16; ++level)
    {
        EXPECT_EQ(game["level"], level);
        EXPECT_EQ(game.player.findAll("insect_*").size(), level + 2);
        choose(true);
        if (level < 16)
            waitForCloth();
    }
    // Equals 10 * (1 + 2 + ... + 16), so level n pays 10 * n.
    EXPECT_EQ(game["score"], 1360);
    const int secondsLeft = game["time"].integer();
    EXPECT_GT(secondsLeft, 30);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    // Each second left earns one point.
    EXPECT_EQ(game["score"], 1360 + secondsLeft);

    game.player.until("Replay");
    game.player.wait(1);
    game.player.tap("Replay");
    game.player.waitFor([&] { return game.isAt("play"); });
    game.player.wait(2);
    // The set still has the names of the first run, so this choice would be wrong if the game
    // remembered them too.
    choose(false); // in another run all insects are new again
    EXPECT_EQ(game["score"], 10);
}

TEST_F(InsectFriendsTest, EndsWithTheThirdInsectChosenAgain)
{
    choose(true);
    waitForCloth();
    for (int trial = 1; trial <= 3; ++trial)
    {
        // A wrong choice uses up a trial but leaves the level and its four insects. The first one
        // also takes the 10 points from level 1, and the score then stays at 0.
        EXPECT_EQ(game["level"], 2);
        EXPECT_EQ(game["trial"], trial);
        EXPECT_EQ(game.player.findAll("insect_*").size(), 4);
        choose(false);
        EXPECT_EQ(game["score"], 0);
        waitForCloth();
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
}

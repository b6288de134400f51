/*
 * Plays a game in which covered places are filled by tapping the matching blocks. The covers on
 * the screen tell which blocks are missing, and the first of them is the one to answer. Each
 * answer has to wait until the clock is shown, and that wait also tells when play is over.
 */
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

class MissingBlockTest : public testing::Test
{
protected:
    // The names of the blocks that are still missing. The first is the block for the cover under the clock.
    std::vector<std::string> missingBlockNames()
    {
        std::vector<std::string> blockNames;
        // The part after the underscore links the two: "cover_3" asks for "block_3".
        for (const Node* const cover : game.player.findAll("cover_*"))
            blockNames.push_back("block_" + cover->name().substr(cover->name().find('_') + 1));
        return blockNames;
    }
    bool waitForClock()
    {
        // Leaving play ends the wait as well, so the second check is needed to tell a clock from
        // the end of the game.
        return game.player.waitFor([&] { return game.player.sees("timer_*") || !game.isAt("play"); })
            && game.isAt("play");
    }
    // Taps twice, as nervous fingers do.
    void answer(const std::string& blockName)
    {
        game.player.tap(blockName);
        // The second tap must change nothing; otherwise the exact scores in the tests would not
        // come out.
        game.player.tap(blockName);
        game.player.wait(1.5);
    }

    PlayedGame game{3};
};

} // namespace

TEST_F(MissingBlockTest, RewardsBlocksLevelsAndTrialsLeft)
{
    int filledCount = 0;
    for (; waitForClock(); ++filledCount)
        answer(missingBlockNames()[0]);
    EXPECT_EQ(filledCount, 1 + 2 + 3 + 4 + 5);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    // With 15 blocks this is 150 + 150 + 2 * 50 = 400 points.
    EXPECT_EQ(game["score"], 10 * filledCount + 10 * (1 + 2 + 3 + 4 + 5) + 2 * 50);
}

TEST_F(MissingBlockTest, TakesATrialForAWrongBlockAndForTimeThatRunsOut)
{
    waitForClock();
    answer(missingBlockNames()[0]);
    waitForClock();
    answer(missingBlockNames()[1]); // the block for the other cover
    EXPECT_EQ(game["score"], 10 + 10 - 5);
    EXPECT_EQ(game["trial"], 2);

    waitForClock();
    // Both covers are back although one trial is lost: a wrong block repeats the level.
    EXPECT_EQ(missingBlockNames().size(), 2);
    EXPECT_TRUE(game.player.waitFor([&] { return game["trial"] == 3; }, 11));
    waitForClock();
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 14));
    EXPECT_EQ(game["score"], 10 + 10 - 5);
}

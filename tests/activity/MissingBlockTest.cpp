#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

class MissingBlockTest : public testing::Test
{
protected:
    // The names of the blocks that are still missing, that for the cover under the clock first.
    std::vector<std::string> missing()
    {
        std::vector<std::string> blocks;
        for (const Node* const cover : game.player.findAll("cover_*"))
            blocks.push_back("block_" + cover->name().substr(cover->name().find('_') + 1));
        return blocks;
    }
    bool waitForClock()
    {
        return game.player.waitFor([&] { return game.player.sees("timer_*") || !game.isAt("play"); })
            && game.isAt("play");
    }
    // Taps twice, as nervous fingers do.
    void answer(const std::string& block)
    {
        game.player.tap(block);
        game.player.tap(block);
        game.player.wait(1.5);
    }

    PlayedGame game{3};
};

} // namespace

TEST_F(MissingBlockTest, RewardsBlocksLevelsAndTrialsLeft)
{
    int filled = 0;
    for (; waitForClock(); ++filled)
        answer(missing()[0]);
    EXPECT_EQ(filled, 1 + 2 + 3 + 4 + 5);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], 10 * filled + 10 * (1 + 2 + 3 + 4 + 5) + 2 * 50);
}

TEST_F(MissingBlockTest, TakesATrialForAWrongBlockAndForTimeThatRunsOut)
{
    waitForClock();
    answer(missing()[0]);
    waitForClock();
    answer(missing()[1]); // the block for the other cover
    EXPECT_EQ(game["score"], 10 + 10 - 5);
    EXPECT_EQ(game["trial"], 2);

    waitForClock();
    EXPECT_EQ(missing().size(), 2);
    EXPECT_TRUE(game.player.waitFor([&] { return game["trial"] == 3; }, 11));
    waitForClock();
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 14));
    EXPECT_EQ(game["score"], 10 + 10 - 5);
}

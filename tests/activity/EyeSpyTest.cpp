/*
 * Plays a game of finding the pictures whose words lie in a bin, and checks its score and two ways
 * to end. findItem() tells the things apart by picture names alone, and tap() touches the middle
 * of what is visible. Since findItem() returns null when nothing fits, the first test waits for a
 * result before it taps.
 */
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

class EyeSpyTest : public testing::Test
{
protected:
    // Returns a visible thing whose word lies in the bin, or one whose word doesn't, as `hasWordInBin` says.
    const Node* findItem(bool hasWordInBin) const
    {
        constexpr float DASHBOARD_HEIGHT = 64;
        const std::string prefix = "item_";
        for (const Node* const picture : game.player.findAll(prefix + "*"))
        {
            // For "item_cup" this looks up "cup", which must be found twice if the word is in the
            // bin and once if not.
            const auto namesakes = game.player.findAll(picture->pictureName().substr(prefix.size()));
            if (namesakes.size() == (hasWordInBin ? 2 : 1)
                && game.player.visiblePart(*picture).top() > DASHBOARD_HEIGHT)
                return picture;
        }
        return nullptr;
    }
    void tap(const Node& item) { game.player.tap(game.player.visiblePart(item).center()); }

    PlayedGame game{44};
};

} // namespace

TEST_F(EyeSpyTest, BringsAThingInSightForEachWord)
{
    int score = 0;
    for (int findCount = 1; findCount <= 25; ++findCount)
    {
        ASSERT_TRUE(game.player.waitFor([&] { return findItem(true); }, 5.2)) << findCount;
        tap(*findItem(true));
        // The expected score grows inside the check: 250 after 25 finds, then 245 after the wrong
        // tap.
        EXPECT_EQ(game["score"], score += 10);
        game.player.wait(4);
    }
    tap(*findItem(false));
    EXPECT_EQ(game["score"], score -= 5);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 130));
    EXPECT_EQ(game["time"], 0);
    EXPECT_EQ(game["score"], score);
}

TEST_F(EyeSpyTest, EndsWhenTheBinIsFull)
{
    game.player.wait(4);
    tap(*findItem(false));
    // The wrong tap costs nothing here, as the score doesn't fall below 0.
    EXPECT_EQ(game["score"], 0);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 110));
    // About 20 seconds are left, so it wasn't the clock that ended the run.
    EXPECT_NEAR(game["time"].number(), 20, 3);
}

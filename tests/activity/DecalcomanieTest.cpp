/*
 * Checks the dealt patterns by themselves, then plays whole games by tapping colours and cells.
 * One game paints perfect copies from the text of the photo, the other leaves the canvas blank,
 * and both compare the score with what that copy should earn. After each submit, play has to wait
 * for the next level or for the end of play, since level 5 has no level after it.
 */
#include "app/activity/imagination/decalcomanie/Pattern.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <set>

using namespace stage;
using decalcomanie::Pattern;

TEST(Decalcomanie, AsksForMoreColorsInFewerCellsEachLevel)
{
    Random random;
    const int blankCopyScores[] = {40, 46, 53, 60, 66};
    for (int level = 1; level <= 5; ++level)
    {
        const Pattern pattern = Pattern::ofLevel(level, random);
        std::multiset<int> colors;
        for (const Pattern::Spot& spot : pattern.spots())
            colors.insert(spot.color);
        EXPECT_EQ(colors.count(Pattern::BLANK), 10 + 2 * level);
        EXPECT_EQ(std::set(colors.begin(), colors.end()).size(), level + 1);

        // A default Pattern stands for an unpainted copy, so only the blank cells are right. Level
        // 1 has 12 blank cells of 30, which makes 40 points; level 2 has 14, and 46.7 is cut to
        // 46.
        const auto faults = pattern.faultsIn(Pattern());
        EXPECT_EQ(Pattern::scoreFor(static_cast<int>(faults.size())), blankCopyScores[level - 1]);
    }
}

namespace
{

class DecalcomanieTest : public testing::Test
{
protected:
    void paintCopy(const std::string& colors)
    {
        const Rect canvas = game.player.visiblePart(*game.player.find("tile_frame"));
        const Grid grid{5, 6, canvas.width / 5};
        for (int index = 0; index < grid.size(); ++index)
        {
            game.player.tap(std::string("watercolor_") + colors[index]);
            game.player.tap(Point{canvas.x, canvas.y} + grid.middleOf(grid.cellOf(index)));
        }
    }
    void waitForLevelAfter(int level)
    {
        // Leaving play counts too, or the wait after the last level would run for its full 30
        // seconds.
        game.player.waitFor([&] { return game["level"] == level + 1 || !game.isAt("play"); }, 30);
        game.player.waitFor([&] { return game.player.sees("SUBMIT") || !game.isAt("play"); });
        game.player.wait(1.5);
    }

    PlayedGame game{11};
};

} // namespace

TEST_F(DecalcomanieTest, RewardsPerfectCopiesWithTheSecondsLeft)
{
    int expectedScore = 0;
    for (int level = 1; level <= 5; ++level)
    {
        paintCopy(game.player.find("photo")->text());
        game.player.tap("SUBMIT");
        expectedScore += 100 + game["time"].integer();
        waitForLevelAfter(level);
        EXPECT_EQ(game["score"], expectedScore);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], expectedScore);
}

TEST_F(DecalcomanieTest, CountsTheCellsThatAreRightWhenTheTimeIsUp)
{
    game.player.waitFor([&] { return game["time"] == 0; }, 60); // nothing painted
    waitForLevelAfter(1);
    // Level 1 runs out of time and the later ones are submitted early, yet a blank copy earns the
    // same share either way.
    EXPECT_EQ(game["score"], 40);
    for (int level = 2; level <= 5; ++level)
    {
        const Json secondsLeft = game["time"];
        game.player.tap("SUBMIT");
        game.player.waitFor([&] { return game["level"] == level + 1 || !game.isAt("play"); }, 30);
        EXPECT_EQ(game["time"], secondsLeft); // the clock has stopped
        waitForLevelAfter(level);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], 40 + 46 + 53 + 60 + 66);
}

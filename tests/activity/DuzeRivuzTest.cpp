#include "app/activity/space/duzerivuz/Puzzle.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using namespace duzerivuz;

namespace
{

// Returns whether `other` has the same items in the same cells after some quarter turns. The items themselves
// would look turned, too, but a hasty player may not notice.
bool looksLike(const Pattern& one, const Pattern& other, GridSize grid)
{
    Pattern turnedPattern = other;
    for (int i = 0; i < 4; ++i)
    {
        for (Item& item : turnedPattern)
            item.cell = {grid.cols - 1 - item.cell.row, item.cell.col};
        if (std::ranges::is_permutation(one, turnedPattern))
            return true;
    }
    return false;
}

// Taps one of the saucers, and waits until the next ones are in their places.
void chooseSaucer(PlayedGame& game, const char* saucer)
{
    game.player.tap(saucer);
    game.player.wait(2.6);
}

} // namespace

TEST(DuzeRivuzPuzzle, HasOnlyOneSaucerLikeTheMiddle)
{
    constexpr int SHAPE_COUNT = 6;
    Random random;
    for (int i = 0; i < 4000; ++i)
    {
        const int cellsPerSide = 2 + i % 2, colorCount = 1 + i % 4;
        const Puzzle puzzle = Puzzle::deal({cellsPerSide, cellsPerSide}, SHAPE_COUNT,
                                           std::max(colorCount, cellsPerSide - 1), random);
        for (const Pattern& wrongPattern : puzzle.wrongPatterns)
        {
            ASSERT_EQ(wrongPattern.size(), puzzle.model.size());
            ASSERT_FALSE(looksLike(puzzle.model, wrongPattern, puzzle.grid));
            for (const Item& item : wrongPattern)
                ASSERT_EQ(std::ranges::count(wrongPattern, item.cell, &Item::cell), 1);
        }
    }
}

TEST(DuzeRivuzTest, LeadsOnWithTheRightSaucerOnly)
{
    PlayedGame game{15};
    game.player.wait(0.7);
    for (int level = 1; level <= 10; ++level)
    {
        EXPECT_EQ(game["level"], level);
        EXPECT_EQ(game["score"], 10 * (level - 1));
        chooseSaucer(game, "right_saucer");
    }
    chooseSaucer(game, "wrong_saucer");
    EXPECT_EQ(game["level"], 11);
    EXPECT_EQ(game["score"], 95);

    game.player.tap("right_saucer");
    game.player.tap("right_saucer"); // this saucer is chosen already
    EXPECT_EQ(game["score"], 105);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 100));
    EXPECT_EQ(game["score"], 105);
}

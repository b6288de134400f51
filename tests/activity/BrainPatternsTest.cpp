/*
 * Plays the memory game by watching it: the fixture records where tiles are shown, waits until
 * they are hidden and then taps those places. Each test starts with `rememberPattern()`, as taps
 * make sense only after the pattern is hidden. The tests cover growing patterns, hasty double taps
 * and a lost level.
 */
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;

namespace
{

class BrainPatternsTest : public testing::Test
{
protected:
    std::vector<Point> tilesShowing(const char* picture)
    {
        std::vector<Point> places;
        for (const Node* const tile : game.player.findAll(picture))
            places.push_back(game.player.visiblePart(*tile).center());
        return places;
    }
    // Waits until the pattern has been shown and hidden again. Returns where its tiles lie.
    std::vector<Point> rememberPattern()
    {
        std::vector<Point> pattern;
        const auto isHidden = [&]
        {
            // Keeps the largest set seen so far, so a pattern that appears or vanishes tile by
            // tile is still recorded whole.
            const auto shownTiles = tilesShowing("tile_normal");
            if (shownTiles.size() >= pattern.size())
                pattern = shownTiles;
            // Also stops when play ends, since no further pattern would come then.
            return (shownTiles.empty() && !pattern.empty()) || !game.isAt("play");
        };
        game.player.waitFor(isHidden);
        game.player.wait(0.3);
        return pattern;
    }
    void turn(Point tile)
    {
        game.player.tap(tile);
        game.player.wait(0.6);
    }

    PlayedGame game{68};
};

} // namespace

TEST_F(BrainPatternsTest, GrowsWithEveryPatternThatIsFound)
{
    int foundCount = 0;
    for (int level = 1; game.isAt("play"); ++level)
    {
        EXPECT_EQ(game["level"], level);
        const auto pattern = rememberPattern();
        // Level 1 shows 3 tiles and level 10 shows 12; later levels stay at 12.
        EXPECT_EQ(pattern.size(), std::min(level, 10) + 2);
        for (const Point tile : pattern)
        {
            // The game may end in the middle of a pattern; tiles after that must not be counted.
            if (!game.isAt("play"))
                break;
            ++foundCount;
            turn(tile);
        }
        game.player.wait(1.5);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_GT(game["level"].integer(), 8);
    EXPECT_EQ(game["score"], 10 * foundCount);

    game.player.until("Replay");
    game.player.wait(1);
    game.player.tap("Replay");
    game.player.waitFor([&] { return game.isAt("play"); });
    EXPECT_EQ(rememberPattern().size(), 3);
    // All tiles are hidden again here, so this counts the whole board.
    EXPECT_EQ(tilesShowing("tile_flip").size(), 9);
}

TEST_F(BrainPatternsTest, TurnsQuicklyTappedTilesOneByOne)
{
    for (const Point tile : rememberPattern())
        for (int i = 0; i < 2; ++i) // twice, as nervous fingers do
        {
            game.player.tap(tile);
            game.player.wait(0.1);
        }
    game.player.wait(1.5);
    // Three tiles at 10 points each: the second taps neither add nor cost anything.
    EXPECT_EQ(game["score"], 30);
    game.player.wait(1);
    EXPECT_EQ(game["level"], 2);
}

TEST_F(BrainPatternsTest, RepeatsALevelAfterAWrongTile)
{
    const auto pattern = rememberPattern();
    turn(pattern[0]);
    // Places can be compared exactly, because both lists come from `tilesShowing()` and the tiles
    // lie still.
    for (const Point tile : tilesShowing("tile_flip"))
        if (std::ranges::find(pattern, tile) == pattern.end())
        {
            turn(tile);
            break;
        }
    EXPECT_EQ(game["score"], 10 - 5);
    turn(pattern[1]); // too late: the level is lost
    game.player.wait(1.5);
    EXPECT_EQ(rememberPattern().size(), pattern.size());
    EXPECT_EQ(game["score"], 10 - 5);
    EXPECT_EQ(game["level"], 1);
}

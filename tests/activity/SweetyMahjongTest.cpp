/*
 * Checks how heaps of tiles are dealt and how the game scores pairs. The plain tests build a
 * `Heap` from the level data and examine many random deals. The fixture plays the real game: it
 * reads the live heap from the board to choose tiles, but acts on it only by tapping the stage, so
 * the game's own input handling is tested too.
 */
#include "app/activity/composition/sweetymahjong/Board.h"
#include "stage/data/TextFile.h"
#include "tests/support/PlayedGame.h"
#include "tests/support/Solver.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using namespace sweetymahjong;

namespace
{

class SweetyMahjongTest : public testing::Test
{
protected:
    // Climbs three parents up from the picture of a block, so at least one block must be on the
    // stage. If the nesting of the nodes changes, the cast throws `std::bad_cast`.
    Board& board()
    {
        return dynamic_cast<Board&>(
            *game.player.findAll("block_source").front()->parent()->parent()->parent());
    }
    void tap(int tileIndex)
    {
        // Converts the middle of the block from its own coordinates, so the tap follows the block
        // wherever the board puts it.
        game.player.tap(board().block(tileIndex).toStage({Block::WIDTH / 2, Block::HEIGHT / 2}));
    }
    // Taps two free tiles that are alike, or two that aren't.
    void tapPair(bool areAlike)
    {
        const Heap& heap = board().heap();
        const int tileCount = static_cast<int>(heap.tiles().size());
        for (int a = 0; a < tileCount; ++a)
            for (int b = 0; b < a; ++b)
                if (heap.isFree(a) && heap.isFree(b)
                    && areAlike == (heap.tiles()[a].kind == heap.tiles()[b].kind))
                {
                    tap(a);
                    tap(b);
                    return game.player.wait(0.35);
                }
        FAIL() << "there is no such pair";
    }
    // Takes pairs until none is left. Returns the points, with the seconds left if the heap is cleared.
    int playHeap()
    {
        // Fetched once, before the first tap: when the heap is cleared there may be no block left
        // by which `board` could find its way. The loop relies on this reference showing the tiles
        // as they are after each pair.
        const Heap& heap = board().heap();
        int points = 0;
        for (; heap.hasPair(); points += 10)
            tapPair(true);
        // A cleared heap also pays the seconds left. Eight pairs with 25 seconds left make 80 + 25
        // = 105 points. The time is read between two short waits, and the caller compares the
        // score after the second.
        if (heap.isEmpty())
        {
            game.player.wait(0.5);
            const int secondsLeft = game["time"].integer();
            game.player.wait(0.15);
            return points + secondsLeft;
        }
        EXPECT_TRUE(game.player.sees("No Possible Pairs"));
        return points;
    }
    void goToNextLevel()
    {
        game.player.until("COMPLETED!");
        game.player.wait(1.2);
        game.player.tap("PLAY");
        game.player.waitFor([&] { return game.isAt("play"); });
        game.player.wait(1.2);
    }

    PlayedGame game{66};
};

} // namespace

TEST(SweetyMahjong, DealsHeapsThatCanBeCleared)
{
    const auto document =
        Xml::parse(readTextFile("assets/composition/sweetymahjong/sweetymahjong_data.xml").value());
    const Xml level = document->children("level")[1];
    Random random(5);
    for (int deal = 0; deal < 30; ++deal)
    {
        const Heap heap(level, random);
        const int tileCount = static_cast<int>(heap.tiles().size());
        // A state is a string with one character for each tile, 'x' if taken and '.' if not. The
        // heap is rebuilt from the untouched deal each time, and each free pair of a kind leads to
        // one further state.
        const auto statesAfter = [&](const std::string& taken)
        {
            Heap remainingHeap = heap;
            for (int tileIndex = 0; tileIndex < tileCount; ++tileIndex)
                if (taken[tileIndex] == 'x')
                    remainingHeap.take(tileIndex);
            std::vector<std::string> nextStates;
            for (int a = 0; a < tileCount; ++a)
                for (int b = 0; b < a; ++b)
                    if (remainingHeap.tiles()[a].kind == remainingHeap.tiles()[b].kind
                        && remainingHeap.isFree(a) && remainingHeap.isFree(b))
                    {
                        nextStates.push_back(taken);
                        nextStates.back()[a] = nextStates.back()[b] = 'x';
                    }
            return nextStates;
        };
        const std::string nothingTaken(tileCount, '.'), allTaken(tileCount, 'x');
        // The search starts from a state that isn't the goal, so an empty result can only mean
        // that the deal has no solution.
        EXPECT_FALSE(shortestSolution(nothingTaken, statesAfter,
                                      [&](const std::string& taken) { return taken == allTaken; })
                         .empty());
    }
}

TEST(SweetyMahjong, DealsNoHeapWithoutAPair)
{
    const auto document =
        Xml::parse(readTextFile("assets/composition/sweetymahjong/sweetymahjong_data.xml").value());
    const auto levels = document->children("level");
    // One count for each level in the file, so a new level needs a new entry. The kinds are dealt
    // at random, but the number of free tiles must be the same in each of the 300 deals.
    const int freeTileCounts[] = {7, 7, 19, 35};
    Random random(5);
    for (std::size_t level = 0; level < levels.size(); ++level)
        for (int deal = 0; deal < 300; ++deal)
        {
            const Heap heap(levels[level], random);
            ASSERT_TRUE(heap.hasPair());
            int freeCount = 0;
            for (int tileIndex = 0; tileIndex < static_cast<int>(heap.tiles().size()); ++tileIndex)
                freeCount += heap.isFree(tileIndex);
            ASSERT_EQ(freeCount, freeTileCounts[level]);
        }
}

TEST_F(SweetyMahjongTest, GoesOnWithTheNextHeapClearedOrNot)
{
    int expectedScore = 0;
    for (int level = 1; level <= 3; ++level)
    {
        EXPECT_EQ(game["level"], level);
        expectedScore += playHeap();
        EXPECT_EQ(game["score"], expectedScore);
        // The third heap is the last. After it the game must end by itself.
        if (level < 3)
            goToNextLevel();
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], expectedScore);
}

TEST_F(SweetyMahjongTest, TakesPointsForAWrongPairAndNoTileThatIsCovered)
{
    const auto tileCount = [this] { return game.player.findAll("block_source").size(); };
    tapPair(true);
    tapPair(false);
    // The right pair earned 10 points and the wrong one cost 2. Only the right one left the heap,
    // so 14 of 16 tiles remain.
    EXPECT_EQ(game["score"], 8);
    EXPECT_EQ(tileCount(), 14);
    const Heap& heap = board().heap();
    // Taps each tile that is still there but not free. Neither the tiles nor the score may change.
    for (int tileIndex = 0; tileIndex < 16; ++tileIndex)
        if (!heap.isFree(tileIndex) && !heap.tiles()[tileIndex].isTaken)
            tap(tileIndex);
    EXPECT_EQ(tileCount(), 14);
    EXPECT_EQ(game["score"], 8);
    // With tiles left, the level ends without further taps, and the next one starts with the same
    // score.
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("level_out"); }, 40));
    goToNextLevel();
    EXPECT_EQ(game["level"], 2);
    EXPECT_EQ(game["score"], 8);
}

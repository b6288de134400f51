/*
 * Checks a puzzle in which pairs of cells are joined by lines until the field is complete.
 * `fieldOf` builds the puzzle for a level and a run from the game's data, and `solveLines` finds
 * lines for it. The lines are drawn either on a `PairLines` without a screen or by dragging in the
 * played game.
 */
#include "app/activity/thinking/zizazuvavu/Puzzles.h"
#include "stage/data/TextFile.h"
#include "tests/support/Lines.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;
using namespace zizazuvavu;

namespace
{

ActivityDocument readDocument()
{
    return ActivityDocument(
        *Xml::parse(readTextFile("assets/thinking/zizazuvavu/zizazuvavu_data.xml").value()));
}

// The played tests use this instead of reading the field from the screen, so it must give the same
// puzzle as the game. `runCount` is 0 for the first run and 1 after one replay.
PairLines::Field fieldOf(int level, int runCount)
{
    PairLines::Field field{.grid = {sizeOf(level), PipeField::CELL_SIZE},
                           .joinsDiagonally = JOINS_DIAGONALLY};
    for (const PipeField::Pair& pair : puzzlePairs(readDocument(), level, runCount))
        field.pairs.push_back(pair.ends);
    return field;
}

class ZizaZuvavuTest : public testing::Test
{
protected:
    void join(const PairLines::Field& field, const std::vector<Cell>& line)
    {
        drawLine(game.player, *game.player.find("floor_tile"), field.grid, line);
    }

    PlayedGame game{20};
};

} // namespace

TEST(ZizaZuvavuPuzzles, CanBeSolved)
{
    for (int level = 1; level <= NO_LEVELS; ++level)
        for (int runCount = 0; runCount < 10; ++runCount)
        {
            PairLines lines(fieldOf(level, runCount));
            // Draws a line as a player would: it begins in the middle of the first cell, passes
            // through the middle of each cell in turn, and then lets go.
            const auto draw = [&lines](const std::vector<Cell>& line)
            {
                lines.begin(lines.field().grid.middleOf(line.front()));
                for (const Cell cell : line)
                    lines.draw(lines.field().grid.middleOf(cell));
                lines.end();
            };
            for (const auto& line : solveLines(lines.field()))
                draw(line);
            EXPECT_TRUE(lines.isComplete()) << level << ", " << runCount;
        }
}

TEST_F(ZizaZuvavuTest, RewardsEachFullFieldAndItsSecondsLeft)
{
    int expectedScore = 0;
    for (int level = 1; level <= NO_LEVELS; ++level)
    {
        // Waits for the full time of the level, which is 60 seconds for level 1 and 90 for level
        // 2, as a sign that its field is there.
        game.player.waitFor([&] { return game["time"] == 30 + 30 * level; });
        const PairLines::Field field = fieldOf(level, 0);
        for (const auto& line : solveLines(field))
            join(field, line);
        expectedScore += 100 * level;
        EXPECT_EQ(game["score"], expectedScore);
        // The seconds are read right after the last line, before they are moved into the score
        // during the wait.
        expectedScore += game["time"].integer();
        game.player.wait(1.1);
        EXPECT_EQ(game["score"], expectedScore);
        game.player.wait(0.9); // until the next field is there
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_GT(expectedScore, 600);

    // The next run has other puzzles.
    game.player.until("Replay");
    game.player.wait(1);
    game.player.tap("Replay");
    // The full time of level 1 shows that the new run has begun.
    game.player.waitFor([&] { return game["time"] == 60; });
    const PairLines::Field field = fieldOf(1, 1);
    for (const auto& line : solveLines(field))
        join(field, line);
    EXPECT_EQ(game["score"], 100);
}

TEST_F(ZizaZuvavuTest, KeepsWhatWasWonWhenTheTimeRunsOut)
{
    game.player.waitFor([&] { return game["time"] == 60; });
    const PairLines::Field field = fieldOf(1, 0);
    for (const auto& line : solveLines(field))
        join(field, line);
    // Gives the seconds left time to be added and level 2 time to begin, so that the score noted
    // below is final.
    game.player.wait(3);
    EXPECT_EQ(game["level"], 2);
    const Json score = game["score"];
    // Level 2 lasts 90 seconds, so the time runs out within this limit.
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 100));
    EXPECT_EQ(game["score"], score);
}

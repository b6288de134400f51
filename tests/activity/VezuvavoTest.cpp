/*
 * Solves the flower gardens with solveLines, both straight from the data document and as they
 * appear in the running game. For the game, the fixture rebuilds a field from the tiles and
 * flowers on the screen, solves it and draws the lines with the player's pointer. Field and lines
 * describe one garden only, so each new level has to be read again before planting.
 */
#include "app/activity/space/vezuvavo/Garden.h"
#include "stage/data/TextFile.h"
#include "tests/support/Lines.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using namespace vezuvavo;

namespace
{

class VezuvavoTest : public testing::Test
{
protected:
    // Reads the garden on the screen into `field`, and its solution into `lines`.
    void readGarden()
    {
        constexpr GridSize MAX_SIZE = {9, 9};
        // Replaces the whole field, so that no holes or pairs of the previous garden remain.
        field = {.grid = {MAX_SIZE, TILE_SIZE}, .joinsWithoutPieces = true};
        // The shift by {1, 1} keeps the point off the border between two cells.
        std::vector<Cell> tiles;
        for (const Node* const tile : game.player.findAll("tile_ground"))
            tiles.push_back(field.grid.cellAt(tile->position() + Point{1, 1}));
        // A smaller garden is read as a 9 x 9 field in which each cell without ground is a hole.
        for (int index = 0; index < MAX_SIZE.size(); ++index)
            if (const Cell cell = MAX_SIZE.cellOf(index); !std::ranges::count(tiles, cell))
                field.holes.push_back(cell);
        // Kinds are numbered without gaps, so the first one without pictures ends the search. Each
        // kind found needs two flowers, the ends of a line.
        for (int kind = 0;; ++kind)
        {
            const auto flowers = game.player.findAll("flower_" + std::to_string(kind));
            if (flowers.empty())
                break;
            field.pairs.push_back(
                {field.grid.cellAt(flowers[0]->position()), field.grid.cellAt(flowers[1]->position())});
        }
        lines = solveLines(field);
    }
    void plant(const std::vector<Cell>& line)
    {
        drawLine(game.player, *game.player.find("tile_ground")->parent(), field.grid, line);
    }

    PlayedGame game{70};
    PairLines::Field field;
    std::vector<std::vector<Cell>> lines;
};

} // namespace

TEST(VezuvavoGardens, CanBeFilled)
{
    const auto document = Xml::parse(readTextFile("assets/space/vezuvavo/vezuvavo_data.xml").value());
    int gardenCount = 0;
    for (const Xml& group : document->children("levels"))
        for (const Xml& level : group.children("level"))
        {
            const auto field = gardenOf({Json::parse(level.text()).value(), "a garden"});
            EXPECT_EQ(solveLines(field).size(), field.pairs.size()) << level.text();
            ++gardenCount;
        }
    // Without this, a document in which no level is found would pass.
    EXPECT_EQ(gardenCount, 20);
}

TEST_F(VezuvavoTest, RewardsEachFullGardenAndItsSecondsLeft)
{
    int expectedScore = 0;
    for (int level = 1; level <= 5; ++level)
    {
        // Waits for a clock that is still full: 30, 40, 50, 60 and 60 seconds in the five levels.
        game.player.waitFor(
            [&] { return game["level"] == level && game["time"] == std::min(20 + 10 * level, 60); });
        readGarden();
        for (const auto& line : lines)
            plant(line);
        expectedScore += 100;
        EXPECT_EQ(game["score"], expectedScore);
        // The 100 points come with the last line, the seconds only within the next moment.
        expectedScore += game["time"].integer();
        game.player.wait(1.1);
        EXPECT_EQ(game["score"], expectedScore);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
}

TEST_F(VezuvavoTest, EndsWithTheFirstGardenThatIsNotFullInTime)
{
    readGarden();
    plant(lines[0]);
    plant(lines[1]);
    game.player.wait(3);
    EXPECT_EQ(game["level"], 2);
    const Json score = game["score"];
    readGarden();
    // One line leaves the garden unfinished. Level 2 lasts 40 seconds, so 50 are enough to see the
    // end.
    plant(lines[0]);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 50));
    EXPECT_EQ(game["score"], score);
}

/*
 * Solves a sliding puzzle by search, checks how many slides each layout needs, and plays the
 * solutions in the game. A state of the search is a string with one letter per tile for its cell,
 * and a map leads from it back to the full board. In the game, the layout is recognized by
 * comparing the tiles in the data file with the pictures on the screen. Each slide is then made in
 * the game and in a model, whose way home gives the expected points.
 */
#include "app/activity/composition/puzzleball/Block.h"
#include "app/view/base/ActivityDocument.h"
#include "stage/data/TextFile.h"
#include "tests/support/PlayedGame.h"
#include "tests/support/Solver.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using namespace puzzleball;

namespace
{

constexpr Grid GRID{Strait::SIZE, Block::TILE_SIZE};

std::string cellsOf(const Strait& strait)
{
    std::string cells;
    // Tiles keep their order, so a letter's position tells which tile it is: index 2 in the grid
    // is written as 'c'.
    for (const Tile& tile : strait.tiles())
        cells += static_cast<char>('a' + GRID.indexOf(tile.cell));
    return cells;
}

// Returns a shortest solution: what cellsOf() returns for the strait at the start and after each slide.
std::vector<std::string> solve(const Json& level)
{
    // The letters alone don't tell what kind of tile each one is, so the full strait is kept for
    // every state found.
    std::unordered_map<std::string, Strait> straits;
    const Strait start(level);
    straits.emplace(cellsOf(start), start);
    return shortestSolution(
        cellsOf(start),
        [&](const std::string& cells)
        {
            std::vector<std::string> states;
            for (int tileIndex = 0; tileIndex < static_cast<int>(cells.size()); ++tileIndex)
                for (const Direction direction : DIRECTIONS)
                    if (Strait nextStrait = straits.at(cells);
                        nextStrait.slide(tileIndex, nextStrait.tiles()[tileIndex].cell + stepTo(direction)))
                    {
                        states.push_back(cellsOf(nextStrait));
                        // Keeps the entry that is there if the same cells were reached before in
                        // another way.
                        straits.emplace(states.back(), nextStrait);
                    }
            return states;
        },
        [&](const std::string& cells) { return !straits.at(cells).wayHome().empty(); });
}

class PuzzleBallTest : public testing::Test
{
protected:
    // Returns the layout that is on the board, recognized by the places of its rafts and islands.
    Json layout(int level) const
    {
        const auto document =
            Xml::parse(readTextFile("assets/composition/puzzleball/puzzleball_data.xml").value());
        for (const Xml& layout : document->children("levels")[level - 1].children("level"))
        {
            const Json data = Json::parse(layout.text()).value();
            // All tiles must match, rafts and islands alike, and the first layout that passes is
            // taken.
            if (std::ranges::all_of(Strait(data).tiles(),
                                    [this](const Tile& tile) { return isOnBoard(tile); }))
                return data;
        }
        throw std::runtime_error("the board is none of its layouts");
    }
    bool isOnBoard(const Tile& tile) const
    {
        const auto pictures = game.player.findAll(tile.isRaft ? "wood_plate" : "island");
        return std::ranges::any_of(pictures,
                                   [&](const Node* picture)
                                   { return GRID.cellAt(picture->parent()->position()) == tile.cell; });
    }
    // Solves a level; returns its points without the seconds left.
    int solveLevel(int level)
    {
        const Json data = layout(level);
        Strait strait(data);
        const auto solution = solve(data);
        Cell from, to;
        for (std::size_t i = 1; i < solution.size(); ++i)
        {
            // One slide changes one letter, so the first difference gives the tile: "abd" and
            // "abe" differ at 2.
            const auto tileIndex =
                std::ranges::mismatch(solution[i - 1], solution[i]).in1 - solution[i - 1].begin();
            from = GRID.cellOf(solution[i - 1][tileIndex] - 'a');
            to = GRID.cellOf(solution[i][tileIndex] - 'a');
            drag(from, to);
            // Gives the raft time to arrive before the next drag begins.
            game.player.wait(0.25);
            strait.slide(static_cast<int>(tileIndex), to);
        }
        // Tries to undo the last slide. If that worked, the king's way and the expected score
        // would no longer hold.
        drag(to, from); // too late: the king is on his way
        // A way of 7 cells gives 100 + 10 * 5 = 150, as two of its cells don't count.
        return 100 + 10 * (static_cast<int>(strait.wayHome().size()) - 2);
    }

    void drag(Cell from, Cell to)
    {
        const Node& field = *game.player.findAll("tex_frame").front()->parent();
        game.player.drag(field.toStage(GRID.middleOf(from)), field.toStage(GRID.middleOf(to)), 0.1);
    }

    PlayedGame game{61};
};

} // namespace

TEST(PuzzleBall, CanBeSolvedInAllItsLayouts)
{
    // One row per level and one number per layout, in the order of the data file. A changed or
    // reordered layout needs its number changed here.
    const std::vector<std::vector<std::size_t>> expectedSlideCounts = {{1},
                                                                       {3, 3, 4, 4},
                                                                       {4, 4, 5, 5, 5, 6, 6, 6},
                                                                       {5, 5, 6, 6, 6, 7, 7, 7, 7, 8, 8},
                                                                       {6, 6, 7, 7, 7, 8, 8, 9}};
    const auto document =
        Xml::parse(readTextFile("assets/composition/puzzleball/puzzleball_data.xml").value());
    std::vector<std::vector<std::size_t>> slideCounts;
    for (const Xml& level : document->children("levels"))
    {
        slideCounts.emplace_back();
        for (const Xml& layout : level.children("level"))
            slideCounts.back().push_back(solve(Json::parse(layout.text()).value()).size() - 1);
    }
    EXPECT_EQ(slideCounts, expectedSlideCounts);
}

TEST_F(PuzzleBallTest, BringsTheKingHomeFiveTimes)
{
    int expectedScore = 0;
    for (int level = 1; level <= 5; ++level)
    {
        expectedScore += solveLevel(level);
        game.player.until("+100", 10);
        // The seconds are read when the "+100" shows, and the score is compared only after a
        // pause, once all points should be in it.
        expectedScore += game["time"].integer();
        game.player.wait(1.1);
        EXPECT_EQ(game["score"], expectedScore);
        game.player.wait(2.5);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], expectedScore);
}

TEST_F(PuzzleBallTest, FollowsAQuickFingerAsFarAsTheWayIsFree)
{
    const auto raft = game.player.find("path_left_up")->parent();
    // Looks one unit further in, so that a raft a hair before the edge of its cell isn't taken to
    // be in the neighbouring one.
    const auto raftCell = [&] { return GRID.cellAt(raft->position() + Point{1, 1}); };
    const auto dragTo = [&](Cell to)
    {
        drag(raftCell(), to);
        game.player.wait(1);
    };
    dragTo({0, 3});
    EXPECT_EQ(raftCell(), (Cell{0, 3}));
    // The goal lies above the field. The raft must pass all free cells on the way and stop in row
    // 0.
    dragTo({0, -1});
    EXPECT_EQ(raftCell(), (Cell{0, 0}));
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 40));
    // Sliding a raft gives no points by itself, so running out of time leaves the score at 0.
    EXPECT_EQ(game["score"], 0);
}

/*
 * Searches for the shortest solutions of the levels, checks the moves of single piggies in one-row
 * sties, and plays the real game with the solutions found. The search works on Position, a sty
 * together with the move that led to it, so a solution can be replayed as pairs of taps. Its first
 * position is the start and has no move, hence a solution of n positions takes n - 1 moves.
 */
#include "app/activity/attention/vivuzured/Sty.h"
#include "app/view/base/ActivityDocument.h"
#include "stage/data/TextFile.h"
#include "tests/support/PlayedGame.h"
#include "tests/support/Solver.h"

#include <gtest/gtest.h>

#include <map>

using namespace stage;
using vivuzured::Sty;

namespace
{

struct Position
{
    Sty sty;
    Cell from, to; // the move that led here

    // One character for each cell, in the order of the indices. It serves as the key of a position
    // in comparison and hashing.
    std::string tiles() const
    {
        std::string tiles;
        for (int i = 0; i < sty.size().size(); ++i)
            tiles += static_cast<char>('0' + sty[sty.size().cellOf(i)]);
        return tiles;
    }
    // Leaves out the move: the same tiles reached in two ways are one position to the search.
    bool operator==(const Position& other) const { return tiles() == other.tiles(); }
};

} // namespace

// Has to stand outside the unnamed namespace and before solve(), which needs it. It uses the same
// string as operator==, so equal positions have equal hashes.
template <> struct std::hash<Position>
{
    std::size_t operator()(const Position& position) const
    {
        return std::hash<std::string>{}(position.tiles());
    }
};

namespace
{

std::vector<Position> solve(const Json& level)
{
    const auto positionsAfter = [](const Position& position)
    {
        std::vector<Position> positions;
        for (int i = 0; i < position.sty.size().size(); ++i)
        {
            const Cell from = position.sty.size().cellOf(i);
            for (const Cell to : position.sty.targets(from))
            {
                // The copy is stored first and the move made on it, so the position that is being
                // explored stays as it is.
                positions.push_back({position.sty, from, to});
                positions.back().sty.move(from, to);
            }
        }
        return positions;
    };
    return shortestSolution(Position{Sty(level)}, positionsAfter,
                            [](const Position& position) { return position.sty.piggyCount() == 1; });
}

ActivityDocument readDocument(const std::string& name)
{
    return ActivityDocument(*Xml::parse(readTextFile("assets/attention/vivuzured/" + name + ".xml").value()));
}

} // namespace

TEST(VivuZuredTest, CanBeSolved)
{
    for (const char* const name : {"vivuzured_data", "vivuzured2_data"})
    {
        const ActivityDocument document = readDocument(name);
        // Three positions are two moves.
        EXPECT_EQ(solve(*Json::parse(document.xml.child("sample").text())).size(), 3);
        for (int level = 1; level <= 10; ++level)
            EXPECT_GT(solve(document.level(level).json).size(), 2) << name << " " << level;
    }
}

TEST(VivuZuredTest, LetsEachKindMoveInItsOwnWay)
{
    // Rows of Sty::Tile numbers before and after the first piggy's move; "" if that piggy can't move.
    const std::map<std::string, std::string> MOVES = {
        {"120", "001"},     {"140", "001"}, {"102", ""}, {"1220", ""}, {"190", ""},  {"129", ""},
        {"12", ""},         {"30", "04"},   {"320", ""}, {"40", ""},   {"20", ""},   {"520", "005"},
        {"51230", "00005"}, {"50", ""},     {"512", ""}, {"5129", ""}, {"5190", ""},
    };
    // In "140" the piggy at column 0 lands on column 2 and the 4 between is gone, which gives
    // "001". In "30" it goes to the next cell and becomes a 4.
    for (const auto& [before, after] : MOVES)
    {
        Json layout = Json::list();
        for (int col = 0; col < static_cast<int>(before.size()); ++col)
            layout.push(Json::list({col, 0, before[col] - '0'}));
        Position row{Sty({{"cols", static_cast<int>(before.size())}, {"rows", 1}, {"layout", layout}})};
        const auto targets = row.sty.targets({0, 0});
        // A row offers the first piggy one target or none, so the bool compares as 1 or 0.
        EXPECT_EQ(targets.size(), !after.empty()) << before;
        if (targets.empty())
            continue;
        row.sty.move({0, 0}, targets[0]);
        EXPECT_EQ(row.tiles(), after);
    }
}

TEST(VivuZuredTest, IsPlayedToTheLastPiggy)
{
    PlayedGame game(45);
    const auto tap = [&game](Cell cell)
    {
        const Grid grid{{}, 96};
        game.player.tap(game.player.find("tile_floor")->toStage(grid.middleOf(cell)));
    };
    int score = 0;
    for (int level = 1; level <= 10; ++level)
    {
        // The full clock shows that the new level has begun; taps before that could miss it.
        game.player.waitFor([&] { return game["level"] == level && game["time"] == 20; });
        const auto solution = solve(readDocument("vivuzured_data").level(level).json);
        // Starts at 1, because the first position has no move.
        for (std::size_t i = 1; i < solution.size(); ++i)
        {
            tap(solution[i].from);
            tap(solution[i].to);
            score += 10;
        }
        EXPECT_EQ(game["score"], score);
        // Read after the last move; the seconds left are added to the score during the wait below.
        score += game["time"].integer();
        game.player.tap("icon_replay"); // too late for a replay
        game.player.wait(1.1);
    }
    game.player.waitFor([&game] { return game.isAt("game_over"); });
    // The late taps on replay have cost no trial.
    EXPECT_EQ(game["trial"], 1);
    // Finishing all ten levels brings another 100 points.
    EXPECT_EQ(game["score"], score + 100);
}

TEST(VivuZuredTest, EndsWithTheThirdLostAttempt)
{
    PlayedGame game(45);
    for (int trial = 1; trial <= 2; ++trial)
    {
        EXPECT_EQ(game["trial"], trial);
        // Starting over gives up the attempt, so it counts as a lost one.
        game.player.tap("icon_replay");
        game.player.wait(1.1);
    }
    EXPECT_EQ(game["trial"], 3);
    // The third attempt is lost by time: still in play after 18 seconds, over within the next 6,
    // as the clock starts at 20.
    game.player.wait(18);
    EXPECT_TRUE(game.isAt("play"));
    EXPECT_TRUE(game.player.waitFor([&game] { return game.isAt("game_over"); }, 6));
}

#include "app/activity/reasoning/zadirerov/Game.h"
#include "stage/data/TextFile.h"
#include "tests/support/PlayedGame.h"
#include "tests/support/Solver.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using zadirerov::Sandbank;

namespace
{

struct Push
{
    Cell from; // where the crab stands
    Cell seashell;
};

// Finds the fewest pushes that bring every seashell home. A state is a string with a character for each
// seashell's cell, in sorted order, and one for the first cell that the crab can reach.
class Solver
{
public:
    explicit Solver(const Sandbank& sandbank) : _sandbank(sandbank) {}

    std::vector<Push> solve() const
    {
        std::string seashells, home;
        for (const Cell cell : _sandbank.seashells())
            seashells += letterOf(cell);
        for (const Cell cell : _sandbank.hollows())
            home += letterOf(cell);
        std::ranges::sort(home);
        const auto way = shortestSolution(
            stateOf(seashells, _sandbank.crab()),
            [this](const std::string& state) { return statesAfter(state); },
            [&](const std::string& state) { return state.starts_with(home); });

        std::vector<Push> pushes;
        for (std::size_t i = 1; i < way.size(); ++i)
        {
            const auto missing = [](const std::string& all, const std::string& some)
            {
                return *std::find_if(all.begin(), all.end() - 1,
                                     [&](char letter) { return some.find(letter) >= some.size() - 1; });
            };
            const Cell shellCell = cellOf(missing(way[i - 1], way[i]));
            const Cell to = cellOf(missing(way[i], way[i - 1]));
            pushes.push_back({shellCell - (to - shellCell), shellCell});
        }
        return pushes;
    }

private:
    char letterOf(Cell cell) const { return static_cast<char>(' ' + _sandbank.size().indexOf(cell)); }
    Cell cellOf(char letter) const { return _sandbank.size().cellOf(letter - ' '); }

    std::vector<Cell> reachableCells(const std::string& seashells, Cell crab) const
    {
        std::vector<Cell> reached = {crab};
        std::vector<bool> isClosed(_sandbank.size().size());
        isClosed[_sandbank.size().indexOf(crab)] = true;
        for (const char letter : seashells)
            isClosed[letter - ' '] = true;
        for (std::size_t i = 0; i < reached.size(); ++i)
            for (const Direction direction : DIRECTIONS)
                if (const Cell next = reached[i] + stepTo(direction);
                    _sandbank.isSand(next) && !isClosed[_sandbank.size().indexOf(next)])
                {
                    isClosed[_sandbank.size().indexOf(next)] = true;
                    reached.push_back(next);
                }
        return reached;
    }
    bool isFree(const std::string& seashells, Cell cell) const
    {
        return _sandbank.isSand(cell) && seashells.find(letterOf(cell)) == std::string::npos;
    }
    std::string stateOf(std::string seashells, Cell crab) const
    {
        std::ranges::sort(seashells);
        char first = letterOf(crab);
        for (const Cell cell : reachableCells(seashells, crab))
            first = std::min(first, letterOf(cell));
        return seashells + first;
    }
    std::vector<std::string> statesAfter(const std::string& state) const
    {
        const std::string seashells = state.substr(0, state.size() - 1);
        std::vector<std::string> states;
        for (const Cell cell : reachableCells(seashells, cellOf(state.back())))
            for (const Direction direction : DIRECTIONS)
            {
                const Cell shellCell = cell + stepTo(direction), to = shellCell + stepTo(direction);
                const auto pushed = seashells.find(letterOf(shellCell));
                if (pushed == std::string::npos || !isFree(seashells, to) || isLost(to))
                    continue;
                std::string moved = seashells;
                moved[pushed] = letterOf(to);
                states.push_back(stateOf(moved, shellCell));
            }
        return states;
    }
    // Returns whether a seashell in `cell` would be stuck in a corner, and not at home.
    bool isLost(Cell cell) const
    {
        const auto isWater = [&](Direction direction) { return !_sandbank.isSand(cell + stepTo(direction)); };
        return !std::ranges::count(_sandbank.hollows(), cell)
            && (isWater(Direction::LEFT) || isWater(Direction::RIGHT))
            && (isWater(Direction::UP) || isWater(Direction::DOWN));
    }

    const Sandbank& _sandbank;
};

std::vector<std::string> maps()
{
    const auto document = Xml::parse(readTextFile("assets/reasoning/zadirerov/zadirerov_data.xml").value());
    std::vector<std::string> maps;
    for (const Xml& level : document->child("levels").children("level"))
        maps.push_back(level.text());
    return maps;
}

class ZadiRerovTest : public testing::Test
{
protected:
    using Game = zadirerov::Game;

    // The sandbank on the screen, as part of a map that has room for the largest sandbank.
    Sandbank readBoard()
    {
        std::string map;
        for (int row = 0; row < SIZE.rows; ++row)
            map += std::string(SIZE.cols, '#') + '\n';
        const std::pair<const char*, char> pictures[] = {
            {"house", ' '}, {"ware", '.'}, {"seashell_*", '$'}, {"crab_*", '@'}};
        for (const auto& [picture, symbol] : pictures)
            for (const Node* const piece : game.player.findAll(picture))
            {
                const Cell cell = Grid{SIZE, Game::TILE_SIZE}.cellAt(piece->position());
                map[cell.row * (SIZE.cols + 1) + cell.col] = symbol;
            }
        return Sandbank(map);
    }
    void tap(Cell cell)
    {
        const Node& ground = *game.player.find("crab_*")->parent();
        game.player.tap(ground.toStage(Grid{SIZE, Game::TILE_SIZE}.middleOf(cell)));
    }
    void solve()
    {
        for (const auto& [from, seashell] : Solver(readBoard()).solve())
        {
            tap(from);
            tap(seashell); // while the crab is still on its way
        }
    }

    static constexpr GridSize SIZE = {10, 10};
    PlayedGame game{50};
};

} // namespace

TEST(ZadiRerovMaps, CanAllBeSolved)
{
    EXPECT_EQ(maps().size(), 39);
    for (const std::string& map : maps())
    {
        Sandbank sandbank(map);
        const auto pushes = Solver(sandbank).solve();
        for (const auto& [from, seashell] : pushes)
        {
            sandbank.walk(from);
            EXPECT_TRUE(sandbank.push(sandbank.seashellAt(seashell).value()));
        }
        EXPECT_TRUE(sandbank.isSolved()) << map;
    }
}

TEST(ZadiRerovMaps, KnowWhichWaterTheSandEncloses)
{
    const Sandbank sandbank("#######\n"
                            "#     #\n"
                            "# ## # \n"
                            "#  # ##\n"
                            "# #   #\n"
                            "#######");
    EXPECT_EQ(sandbank.ponds(), (std::vector<Cell>{{2, 2}, {3, 2}, {3, 3}}));
}

TEST_F(ZadiRerovTest, RewardsEachLevelAndAllSecondsLeftButTheLast)
{
    int expected = 0;
    for (int level = 1; level <= 7; ++level)
    {
        const int timeLimit = std::min(20 + 10 * level, 60);
        ASSERT_TRUE(game.player.waitFor([&] { return game["level"] == level && game["time"] == timeLimit; }));
        solve();
        expected += 30;
        ASSERT_TRUE(game.player.waitFor([&] { return game["score"] == expected; }));
        if (level == 7)
            break;
        const int secondsLeft = game["time"].integer();
        game.player.wait(1.1);
        expected += secondsLeft;
        EXPECT_EQ(game["score"], expected);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], expected);
}

TEST_F(ZadiRerovTest, TakesMovesBackAndEndsWhenTheTimeIsUp)
{
    const Sandbank before = readBoard();
    const auto pushes = Solver(before).solve();
    tap(pushes.front().from);
    tap(pushes.front().seashell);
    game.player.wait(1);
    EXPECT_NE(readBoard().seashells(), before.seashells());
    for (int i = 0; i < 3; ++i) // once more than there are moves
        game.player.tap("icon_undo");
    EXPECT_EQ(readBoard().seashells(), before.seashells());
    EXPECT_EQ(readBoard().crab(), before.crab());
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 40));
    EXPECT_EQ(game["score"], 0);
}

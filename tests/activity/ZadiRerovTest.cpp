/*
 * Checks a puzzle in which a crab pushes seashells over sand into hollows. The solver turns a
 * sandbank into compact string states, has them searched by `shortestSolution`, and translates the
 * resulting states back into pushes. The map tests replay these pushes on a `Sandbank` directly.
 * The played tests first rebuild a `Sandbank` from the pictures on the screen, then tap the same
 * pushes, so the solver has to agree with the rules of both.
 */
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

// One push, with both cells as they are before it: the crab walks to `crabCell`, right beside the
// seashell, and moves the shell one cell away from itself.
struct Push
{
    Cell crabCell;
    Cell seashell;
};

// Finds the fewest pushes that bring every seashell into a hollow. A state is a string with a character for
// each seashell's cell, in sorted order, and a last one for the first cell that the crab can reach.
class Solver
{
public:
    explicit Solver(const Sandbank& sandbank) : _sandbank(sandbank) {}

    // Searches for a chain of states and then compares each state with the one before it to find
    // which shell moved. A chain of a single state, where nothing has to move, gives no pushes.
    std::vector<Push> solve() const
    {
        std::string seashellLetters, hollowLetters;
        for (const Cell cell : _sandbank.seashells())
            seashellLetters += letterOf(cell);
        for (const Cell cell : _sandbank.hollows())
            hollowLetters += letterOf(cell);
        // The letters in a state are sorted, so these must be sorted too. Otherwise the same set
        // of cells could fail the prefix test below, which leaves out the crab's letter at the end
        // of the state.
        std::ranges::sort(hollowLetters);
        const auto solution = shortestSolution(
            stateOf(seashellLetters, _sandbank.crab()),
            [this](const std::string& state) { return statesAfter(state); },
            [&](const std::string& state) { return state.starts_with(hollowLetters); });

        std::vector<Push> pushes;
        for (std::size_t i = 1; i < solution.size(); ++i)
        {
            // Finds the one shell letter that the other state lacks. The last character is the
            // crab's, so a match there counts as no match. In a corridor, a push to the left can
            // turn "BDE" into "BCD": D is found in the new state only at the crab's place, index
            // 2, so D is where the shell was, and C is where it went.
            const auto letterOnlyIn = [](const std::string& letters, const std::string& otherLetters)
            {
                return *std::find_if(letters.begin(), letters.end() - 1,
                                     [&](char letter)
                                     { return otherLetters.find(letter) >= otherLetters.size() - 1; });
            };
            const Cell shellCell = cellOf(letterOnlyIn(solution[i - 1], solution[i]));
            const Cell to = cellOf(letterOnlyIn(solution[i], solution[i - 1]));
            // The crab stands opposite the shell's target. With a shell going from D to C, it has
            // to come from E.
            pushes.push_back({shellCell - (to - shellCell), shellCell});
        }
        return pushes;
    }

private:
    // Gives each cell one character by counting up from the space, so index 0 is a space and index
    // 33 is 'A'. This lets a set of cells be sorted, searched and compared as a plain string.
    char letterOf(Cell cell) const { return static_cast<char>(' ' + _sandbank.size().indexOf(cell)); }
    Cell cellOf(char letter) const { return _sandbank.size().cellOf(letter - ' '); }

    // Flood fill from the crab. The vector is both the result and the queue: cells are appended
    // while the loop walks over it, which is why the loop uses an index and not iterators. Shells
    // count as closed from the start, so the crab can't walk through them.
    std::vector<Cell> reachableCells(const std::string& seashellLetters, Cell crab) const
    {
        std::vector<Cell> reachedCells = {crab};
        std::vector<bool> isClosed(_sandbank.size().size());
        isClosed[_sandbank.size().indexOf(crab)] = true;
        for (const char letter : seashellLetters)
            isClosed[letter - ' '] = true;
        for (std::size_t i = 0; i < reachedCells.size(); ++i)
            for (const Direction direction : DIRECTIONS)
                if (const Cell next = reachedCells[i] + stepTo(direction);
                    _sandbank.isSand(next) && !isClosed[_sandbank.size().indexOf(next)])
                {
                    isClosed[_sandbank.size().indexOf(next)] = true;
                    reachedCells.push_back(next);
                }
        return reachedCells;
    }
    // Looks for shells in the letters passed in, not in the sandbank, which keeps the starting
    // position during the whole search.
    bool isFree(const std::string& seashellLetters, Cell cell) const
    {
        return _sandbank.isSand(cell) && seashellLetters.find(letterOf(cell)) == std::string::npos;
    }
    // Brings equivalent positions to the same string. If the crab can walk between C, D and G,
    // each of these cells gives C, so mere walking makes no new state and the search stays small.
    std::string stateOf(std::string seashellLetters, Cell crab) const
    {
        std::ranges::sort(seashellLetters);
        char firstReachable = letterOf(crab);
        for (const Cell cell : reachableCells(seashellLetters, crab))
            firstReachable = std::min(firstReachable, letterOf(cell));
        return seashellLetters + firstReachable;
    }
    // Tries a push from each cell that the crab can reach, in each direction. The crab's letter in
    // the state names just one cell of its area, but the fill from there finds the same area
    // again.
    std::vector<std::string> statesAfter(const std::string& state) const
    {
        const std::string seashellLetters = state.substr(0, state.size() - 1);
        std::vector<std::string> states;
        for (const Cell cell : reachableCells(seashellLetters, cellOf(state.back())))
            for (const Direction direction : DIRECTIONS)
            {
                const Cell shellCell = cell + stepTo(direction), to = shellCell + stepTo(direction);
                const auto pushedIndex = seashellLetters.find(letterOf(shellCell));
                // Shells pushed into a corner are dropped here, as they could never be brought
                // into a hollow. This only shortens the search.
                if (pushedIndex == std::string::npos || !isFree(seashellLetters, to) || isStuck(to))
                    continue;
                // The new letter may break the sorted order, which `stateOf` restores. The crab
                // ends up where the shell was.
                std::string movedLetters = seashellLetters;
                movedLetters[pushedIndex] = letterOf(to);
                states.push_back(stateOf(movedLetters, shellCell));
            }
        return states;
    }
    // Returns whether a seashell in `cell` would be stuck in a corner that isn't a hollow.
    bool isStuck(Cell cell) const
    {
        const auto isWater = [&](Direction direction) { return !_sandbank.isSand(cell + stepTo(direction)); };
        // One blocked side in each axis is enough. A push to the right needs sand on the left for
        // the crab as well as on the right for the shell, so water on either side rules out both
        // directions of that axis.
        return !std::ranges::count(_sandbank.hollows(), cell)
            && (isWater(Direction::LEFT) || isWater(Direction::RIGHT))
            && (isWater(Direction::UP) || isWater(Direction::DOWN));
    }

    // Only a reference, so the sandbank must outlive the solver. A temporary one will do in
    // `Solver(readBoard()).solve()`, as it lives until the end of that expression and the pushes
    // are returned by value.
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

    // Reads the sandbank from the screen, onto a map that has room for the largest sandbank.
    Sandbank readBoard()
    {
        std::string map;
        for (int row = 0; row < MAX_SIZE.rows; ++row)
            map += std::string(MAX_SIZE.cols, '#') + '\n';
        // The order matters, as later pictures overwrite earlier ones in the same cell. The plain
        // ground comes first, so that it can't erase what lies on it.
        const std::pair<const char*, char> pictures[] = {
            {"house", ' '}, {"ware", '.'}, {"seashell_*", '$'}, {"crab_*", '@'}};
        for (const auto& [picture, symbol] : pictures)
            for (const Node* const piece : game.player.findAll(picture))
            {
                const Cell cell = Grid{MAX_SIZE, Game::TILE_SIZE}.cellAt(piece->position());
                // Each row takes one more character for its line break: column 3 in row 2 is at 2
                // * 11 + 3 = 25.
                map[cell.row * (MAX_SIZE.cols + 1) + cell.col] = symbol;
            }
        return Sandbank(map);
    }
    // The grid is measured in the coordinates of the crab's parent node, so the middle of the cell
    // has to be converted to the stage before the tap.
    void tap(Cell cell)
    {
        const Node& ground = *game.player.find("crab_*")->parent();
        game.player.tap(ground.toStage(Grid{MAX_SIZE, Game::TILE_SIZE}.middleOf(cell)));
    }
    void solve()
    {
        for (const auto& [crabCell, seashell] : Solver(readBoard()).solve())
        {
            tap(crabCell);
            tap(seashell); // while the crab is still on its way
        }
    }

    static constexpr GridSize MAX_SIZE = {10, 10};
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
        for (const auto& [crabCell, seashell] : pushes)
        {
            // `push` is given no direction, so the crab must be on the right side of the shell
            // first.
            sandbank.walk(crabCell);
            EXPECT_TRUE(sandbank.push(sandbank.seashellIndexAt(seashell).value()));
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
    // Water that touches only at a corner isn't connected: {2, 4} belongs to the bottom edge, yet
    // {3, 3} still counts as enclosed. The water at {5, 2} is no pond either, as it reaches the
    // right edge through {5, 3}.
    EXPECT_EQ(sandbank.ponds(), (std::vector<Cell>{{2, 2}, {3, 2}, {3, 3}}));
}

TEST_F(ZadiRerovTest, RewardsEachLevelAndAllSecondsLeftButTheLast)
{
    int expectedScore = 0;
    for (int level = 1; level <= 7; ++level)
    {
        // Gives 30, 40, 50 and 60 seconds for the first four levels. Level 5 would get 70, but the
        // limit stays at 60 from there on.
        const int timeLimit = std::min(20 + 10 * level, 60);
        ASSERT_TRUE(game.player.waitFor([&] { return game["level"] == level && game["time"] == timeLimit; }));
        solve();
        expectedScore += 30;
        ASSERT_TRUE(game.player.waitFor([&] { return game["score"] == expectedScore; }));
        if (level == 7)
            break;
        // Read before the wait, after which these seconds are expected to be in the score.
        const int secondsLeft = game["time"].integer();
        game.player.wait(1.1);
        expectedScore += secondsLeft;
        EXPECT_EQ(game["score"], expectedScore);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], expectedScore);
}

TEST_F(ZadiRerovTest, TakesMovesBackAndEndsWhenTheTimeIsUp)
{
    const Sandbank boardBefore = readBoard();
    const auto pushes = Solver(boardBefore).solve();
    tap(pushes.front().crabCell);
    tap(pushes.front().seashell);
    game.player.wait(1);
    // Without this check, the comparisons after the undo would also pass if the taps had moved
    // nothing.
    EXPECT_NE(readBoard().seashells(), boardBefore.seashells());
    for (int i = 0; i < 3; ++i) // once more than there are moves
        game.player.tap("icon_undo");
    EXPECT_EQ(readBoard().seashells(), boardBefore.seashells());
    EXPECT_EQ(readBoard().crab(), boardBefore.crab());
    // The first level lasts 30 seconds, so 40 are enough for the time to run out.
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 40));
    EXPECT_EQ(game["score"], 0);
}

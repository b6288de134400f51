#include "app/activity/thinking/dodadodido/FiveInARow.h"
#include "app/activity/thinking/dodadodido/PlayGround.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;
using namespace dodadodido;

namespace
{

constexpr Grid CROSSINGS{{24, 12}, PlayGround::TILE_SIZE};

Position positionOf(const std::vector<Cell>& playerStones, const std::vector<Cell>& computerStones)
{
    Position position(CROSSINGS);
    for (const Cell cell : playerStones)
        position.set(cell, Side::PLAYER);
    for (const Cell cell : computerStones)
        position.set(cell, Side::COMPUTER);
    return position;
}

int weightOf(const Position& position, Cell cell)
{
    return weighCrossings(position)[CROSSINGS.indexOf(cell)];
}

void placeStones(Player& player, const std::vector<Cell>& stones)
{
    for (const Cell cell : stones)
    {
        player.tap(player.find("paper")->toStage(CROSSINGS.middleOf(cell) + PlayGround::GRID_CORNER));
        player.wait(2.1); // until the computer has answered
    }
}

} // namespace

TEST(DodadoDidoRules, FiveWinAndSixDoNot)
{
    const std::vector<Cell> five = {{3, 7}, {4, 6}, {5, 5}, {6, 4}, {7, 3}};
    EXPECT_EQ(fiveThrough(positionOf(five, {}), {5, 5}).size(), 5);
    EXPECT_TRUE(fiveThrough(positionOf({five.begin(), five.end() - 1}, {}), {5, 5}).empty());
    auto six = five;
    six.push_back({8, 2});
    EXPECT_TRUE(fiveThrough(positionOf(six, {}), {5, 5}).empty());
}

TEST(DodadoDidoRules, ComputerWeighsWhatItSees)
{
    // Beside a player's lone stone only the diagonal neighbours attract the computer.
    EXPECT_EQ(weightOf(positionOf({{5, 5}}, {}), {4, 4}), -1);
    EXPECT_EQ(weightOf(positionOf({{5, 5}}, {}), {4, 5}), 0);

    const struct
    {
        std::vector<Cell> playerStones, computerStones;
        Cell cell;
        int weight;
    } cases[] = {
        {{}, {{4, 3}, {5, 3}}, {3, 3}, -30},               // two computer stones, both ends open
        {{{2, 3}}, {{3, 3}, {4, 3}, {5, 3}}, {6, 3}, -40}, // three computer stones, one end closed
        {{}, {{0, 3}, {1, 3}, {2, 3}}, {3, 3}, 0},         // three computer stones beside the edge
        {{{8, 5}, {9, 5}, {10, 5}}, {}, {7, 5}, -300},     // three player stones: -100 for each
        {{{1, 5}, {2, 5}, {3, 5}}, {}, {0, 5}, -150},      // an open end at the edge counts half
        {{{8, 5}, {9, 5}, {10, 5}, {11, 5}}, {{7, 5}}, {12, 5}, -400}, // four player stones, one end closed
        {{{8, 5}, {9, 5}, {11, 5}}, {}, {10, 5}, -100},                // a gap to fill
        {{{8, 5}, {9, 5}, {11, 5}, {20, 1}, {20, 2}, {20, 4}}, {}, {20, 3}, 0}, // the second gap is ignored
    };
    for (const auto& [playerStones, computerStones, cell, weight] : cases)
        EXPECT_EQ(weightOf(positionOf(playerStones, computerStones), cell), weight)
            << cell.col << ", " << cell.row;
}

TEST(DodadoDido, CountsThreeGames)
{
    const std::vector<Cell> winningRow = {{12, 6}, {12, 2}, {12, 3}, {12, 4}, {12, 5}};
    PlayedGame game{72};
    placeStones(game.player, winningRow);
    EXPECT_EQ(game["score"], 95);
    game.player.wait(1);
    EXPECT_EQ(game["level"], 2);
    placeStones(game.player, {{11, 7}, {13, 2}, {12, 2}, {8, 5}, {12, 4}});
    EXPECT_EQ(game["score"], 45);
    game.player.wait(1);
    EXPECT_TRUE(game.player.sees("YOU  1") && game.player.sees("AI  1"));
    placeStones(game.player, winningRow);
    EXPECT_EQ(game["score"], 140);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
}

/*
 * Races a beetle through a maze against another one. Race reads the maze from the nodes on the
 * screen, finds a path with Astar and presses the keys along it. Positions, paths and keys all use
 * the maze's own directions, so a path stays valid when the maze turns on the screen.
 */
#include "app/kit/Astar.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;

namespace
{

constexpr int GAME_NUMBER = 55;

class Race : public PlayedGame
{
public:
    explicit Race(int level = 1) : PlayedGame(GAME_NUMBER, level) {}

    Node& maze() { return *player.find("road_tile")->parent(); }
    Grid grid()
    {
        constexpr float CELL_SIZE = 128;
        // One picture covers the whole maze, so its width tells the number of tiles: 640 / 128 =
        // 5.
        const int tilesPerSide = static_cast<int>(player.find("road_tile")->width() / CELL_SIZE);
        return {{tilesPerSide, tilesPerSide}, CELL_SIZE};
    }
    // Finds the path from the red beetle to the prey by the hedges that are seen.
    std::vector<Cell> pathToPrey()
    {
        constexpr double HEDGE_COST = 10000;
        const Grid grid = this->grid();
        const auto hedges = player.findAll("hedge_*");
        const auto cost = [&](Cell from, Cell to)
        {
            // A hedge stands on the border between two cells, halfway between their middles. The
            // comparison leaves a little room for rounding.
            const Point border = (grid.middleOf(from) + grid.middleOf(to)) * 0.5f;
            return std::ranges::any_of(hedges,
                                       [border](const Node* hedge)
                                       { return (hedge->position() - border).length() < 1; })
                ? HEDGE_COST
                : 1;
        };
        const auto cellOf = [&](const char* pictureName)
        { return grid.cellAt(player.find(pictureName)->position()); };
        // Hedges are expensive rather than forbidden, so the search finds a path in any case. A
        // way round costs 1 per step, at most 80 in a maze of 9 by 9, and is thus preferred to a
        // hedge at 10000.
        return Astar(grid, Astar::Shape::SQUARE, cost).search(cellOf("beetle_*"), cellOf("food"))->cells;
    }
    void tap(Direction direction)
    {
        // In Direction's order, since the value is the index.
        constexpr const char* KEYS[] = {"key_right", "key_down", "key_left", "key_up"};
        player.tap(KEYS[static_cast<int>(direction)]);
    }
    void takeStep(Direction direction)
    {
        tap(direction);
        player.wait(1);
    }
    void win()
    {
        const auto cells = pathToPrey();
        // The path begins with the beetle's own cell, so the first step leads to cells[1].
        for (std::size_t i = 1; i < cells.size(); ++i)
            takeStep(*directionOf(cells[i] - cells[i - 1]));
    }
    void waitForNextRace() { player.wait(2.2); }
};

} // namespace

TEST(DurudoRoza, RewardsTheFirstAtThePreyHoweverTheMazeTurns)
{
    Race race;
    race.win();
    EXPECT_EQ(race["score"], 50);
    race.waitForNextRace();
    EXPECT_EQ(race["level"], 2);

    race.takeStep(Direction::UP); // into the outer hedge
    EXPECT_EQ(race["score"], 49);
    race.player.wait(4);
    EXPECT_NEAR(race.maze().rotation(), PI / 2, 0.01);
    race.win();
    // The bump cost 1 and the second win paid 50: 50 - 1 + 50.
    EXPECT_EQ(race["score"], 99);
    race.waitForNextRace();

    // If the player waits, the other beetle gets the prey, and the same level comes again.
    EXPECT_TRUE(race.player.waitFor([&] { return race["score"] == 89; }, 100));
    race.waitForNextRace();
    EXPECT_EQ(race["level"], 3);
    EXPECT_TRUE(race.player.waitFor([&] { return race.isAt("game_over"); }, 125));
}

TEST(DurudoRoza, GrowsWithEachRoundOfTurns)
{
    const struct
    {
        int level, tilesPerSide, quarterTurns;
    } levels[] = {{4, 5, 3}, {5, 7, 0}, {11, 9, 2}};
    // The maze gains two tiles per side every four levels, and within these it makes one more
    // quarter turn each level. Level 11 is the third of its round, hence two turns.
    for (const auto& [level, tilesPerSide, quarterTurns] : levels)
    {
        Race race(level);
        EXPECT_EQ(race.grid().cols, tilesPerSide);
        race.player.wait(5.5);
        EXPECT_NEAR(race.maze().rotation(), static_cast<float>(quarterTurns) * PI / 2, 0.01);
    }
}

TEST(DurudoRoza, LastKeyPressedWaitsForTheStepsEnd)
{
    Race race;
    const auto cells = race.pathToPrey();
    const Node& beetle = *race.player.find("beetle_*");
    race.tap(*directionOf(cells[1] - cells[0]));
    race.player.wait(0.2);
    race.tap(Direction::UP); // would bump into the outer hedge
    // Pressed during the first step, this key replaces UP, so the beetle goes on to cells[2]
    // without a bump.
    race.tap(*directionOf(cells[2] - cells[1]));
    race.player.wait(2.2);
    EXPECT_EQ(race.grid().cellAt(beetle.position()), cells[2]);
    EXPECT_EQ(race["score"], 0);

    // Once the time is up, a bump costs nothing.
    race.player.waitFor([&] { return race["time"] == 1; }, 120);
    const auto remainingPath = race.pathToPrey();
    const int score = race["score"].integer();
    const Point start = race.player.find("beetle_*")->position();
    race.player.wait(0.7);
    race.tap(*directionOf(remainingPath[1] - remainingPath[0]));
    race.tap(Direction::UP);
    race.tap(*directionOf(remainingPath[0] - remainingPath[1]));
    EXPECT_TRUE(race.player.waitFor([&] { return race.isAt("game_over"); }, 10));
    EXPECT_EQ(race["score"], score);
    // The step begun before the end is completed, but the way back, which was still waiting, is no
    // longer taken.
    EXPECT_EQ(race.grid().cellAt(race.player.find("beetle_*")->position()), remainingPath[1]);
    EXPECT_NE(race.player.find("beetle_*")->position(), start);
}

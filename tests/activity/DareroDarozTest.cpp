/*
 * Proves that the robot can empty each mine in the data file, checks which way it leaves, and
 * plays the game with orders found by search. The fixture turns the drawn robot and crystals back
 * into a `Mine`, `orderFor()` finds an order for it, and the taps select the crystals in that
 * order. `waitForLevel()` comes before each reading of the board, because it waits for a clock
 * that has just been set.
 */
#include "app/activity/reasoning/darerodaroz/Mine.h"
#include "stage/data/TextFile.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using darerodaroz::Mine;

namespace
{

// Returns whether the robot can run to the crystal without passing over another one.
bool canFetch(const Mine& mine, Cell crystal)
{
    // Another crystal blocks the way if it lies in the same direction and the target lies beyond
    // it. With the robot in column 2 and crystals in columns 4 and 5 of its row, 4 blocks 5, but 5
    // doesn't block 4.
    const auto direction = mine.directionTo(crystal);
    return direction
        && std::ranges::none_of(mine.crystals(),
                                [&](Cell other) {
                                    return mine.directionTo(other) == direction
                                        && directionOf(crystal - other) == direction;
                                });
}

// An order in which the robot can fetch all crystals; empty when there is none.
std::vector<Cell> orderFor(const Mine& mine)
{
    // Tries each crystal as the first one and solves the rest by recursion, going on to the next
    // crystal when the rest has no order.
    for (const Cell crystal : mine.crystals())
    {
        if (!canFetch(mine, crystal))
            continue;
        // Works on a copy, so a failed try leaves the mine as it was.
        Mine mineAfter = mine;
        mineAfter.fetch(crystal);
        std::vector<Cell> order = orderFor(mineAfter);
        // An empty order means success when no crystals are left and failure otherwise; comparing
        // the sizes tells the two apart.
        if (order.size() != mineAfter.crystals().size())
            continue;
        order.insert(order.begin(), crystal);
        return order;
    }
    return {};
}

class DareroDarozTest : public testing::Test
{
protected:
    Mine readBoard()
    {
        const auto jsonCellAt = [](Point place)
        {
            // The grid counts cells from 0, but the mine's JSON counts them from 1.
            const Cell cell = Mine::FLOOR.cellAt(place);
            return Json::list({cell.col + 1, cell.row + 1});
        };
        Json crystals = Json::list();
        for (const Node* const crystal : game.player.findAll("crystal_*"))
            crystals.push(jsonCellAt(crystal->parent()->position()));
        const Json robot = jsonCellAt(game.player.find("robot_*")->parent()->position());
        return Mine({{{"robot", robot}, {"crystals", crystals}}, "what lies there"});
    }
    void tap(Cell crystal)
    {
        const Node& floor = *game.player.find("tile_ground");
        game.player.tap(floor.toStage(Mine::FLOOR.middleOf(crystal)));
        game.player.wait(0.1);
    }
    void waitForLevel(int level)
    {
        // The clock starts at 30 in level 1 and at 50 in level 3, and stays at 60 from level 4 on.
        game.player.waitFor(
            [&] { return game["level"] == level && game["time"] == std::min(20 + 10 * level, 60); });
    }

    PlayedGame game{62};
};

} // namespace

TEST(DareroDarozMines, CanBeEmptied)
{
    const auto document =
        Xml::parse(readTextFile("assets/reasoning/darerodaroz/darerodaroz_data.xml").value());
    int mineCount = 0;
    for (const Xml& group : document->children("levels"))
        for (const Xml& level : group.children("level"))
        {
            EXPECT_FALSE(orderFor(Mine({Json::parse(level.text()).value(), "a mine"})).empty())
                << level.text();
            ++mineCount;
        }
    EXPECT_EQ(mineCount, 23);
}

TEST(DareroDarozMines, LetTheRobotLeaveWhereNoCrystalLies)
{
    // The robot prefers left, then right. A crystal at [5, 5] is not in line with [3, 3] and
    // blocks nothing; in the last case all four ways are blocked, so there is no way out.
    const struct
    {
        const char* mineJson;
        std::optional<Direction> direction;
    } cases[] = {{R"({"robot": [3, 3], "crystals": [[5, 5]]})", Direction::LEFT},
                 {R"({"robot": [3, 3], "crystals": [[1, 3], [5, 5]]})", Direction::RIGHT},
                 {R"({"robot": [3, 3], "crystals": [[1, 3], [5, 3], [3, 1]]})", Direction::DOWN},
                 {R"({"robot": [3, 3], "crystals": [[1, 3], [5, 3], [3, 1], [3, 6]]})", {}}};
    for (const auto& [mineJson, direction] : cases)
        EXPECT_EQ(Mine({Json::parse(mineJson).value(), "a mine"}).wayOut(), direction) << mineJson;
}

TEST_F(DareroDarozTest, RewardsCrystalsMinesAndSecondsLeft)
{
    int expectedScore = 0;
    for (int level = 1; level <= 5; ++level)
    {
        waitForLevel(level);
        const std::vector<Cell> order = orderFor(readBoard());
        for (const Cell crystal : order)
            tap(crystal);
        // A mine gives 100 points and each crystal 10, so one with 5 crystals gives 150.
        expectedScore += 100 + 10 * static_cast<int>(order.size());
        // The robot still has to run after the last tap, so the points take a while to arrive.
        EXPECT_TRUE(game.player.waitFor([&] { return game["score"] == expectedScore; }, 30));
        expectedScore += game["time"].integer();
        game.player.wait(1.1);
        EXPECT_EQ(game["score"], expectedScore);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
}

TEST_F(DareroDarozTest, BringsAnotherMineAfterAWrongOrder)
{
    waitForLevel(1);
    tap(readBoard().crystals()[0]);
    waitForLevel(2);
    const int score = game["score"].integer();
    // Level 2 starts with 40 seconds. Unless some pass here, the later `waitForLevel(2)` would
    // return at once, before the new mine is there.
    game.player.wait(5);

    // The second tap on crystals[1] unselects it. The order then begins with crystals[0], an unreachable one.
    const Mine mine = readBoard();
    auto crystals = mine.crystals();
    // Moves the unreachable crystals to the front; the check after it makes sure that there is at
    // least one.
    std::ranges::partition(crystals, [&](Cell crystal) { return !mine.canReach(crystal); });
    ASSERT_FALSE(mine.canReach(crystals[0]));
    tap(crystals[1]);
    tap(crystals[0]);
    tap(crystals[1]);
    // Only one crystal is selected now, so no second number may be seen.
    EXPECT_FALSE(game.player.sees("no_2"));
    // Starts at 1 because crystals[0] is already selected and another tap would unselect it.
    for (std::size_t i = 1; i < crystals.size(); ++i)
        tap(crystals[i]);
    waitForLevel(2);
    EXPECT_EQ(game["score"], score - 20);

    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 50));
    EXPECT_EQ(game["score"], score - 20);
}

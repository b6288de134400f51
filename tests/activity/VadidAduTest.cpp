#include "app/activity/thinking/vadidadu/Dog.h"
#include "app/activity/thinking/vadidadu/Walk.h"
#include "app/view/base/ActivityDocument.h"
#include "stage/data/TextFile.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;
using namespace vadidadu;

namespace
{

// What the player lays: which of the level's pieces, where, and how many seconds after the dog has left.
struct Move
{
    int pieceIndex;
    Cell cell;
    double time = 0;
};
// The moves that solve the first 13 levels of the data document, in its order.
const std::vector<std::vector<Move>> SOLUTIONS = {
    {{0, {2, 0}}},
    {{0, {0, 1}}},
    {{0, {2, 0}}},
    {{0, {1, 2}}},
    {{0, {0, 1}}, {0, {2, 1}}},
    {{0, {3, 0}}, {1, {1, 2}}},
    {{1, {1, 0}}, {0, {0, 4}, 1.2}},
    {{0, {2, 3}}, {1, {3, 0}}},
    {{0, {3, 4}}, {1, {1, 2}}},
    {{0, {2, 0}}},
    {{0, {3, 4}}},
    {{0, {5, 0}}, {1, {1, 0}}},
    {{1, {3, 0}}},
};

// Returns the step that ends a walk: WIN, LOSE or, after a minute, any other.
Walk::Step lastStepOf(const Json& level, const std::vector<Move>& moves)
{
    Meadow meadow(level);
    Walk walk(meadow);
    Walk::Step step = Walk::Step::TURN;
    for (double time = 0; time < 60; time += Walk::secondsOf(step))
    {
        for (const Move& move : moves)
            if (move.time <= time && meadow.at(move.cell).kind == Tile::GROUND)
                meadow.set(move.cell, Tile::ofCode(level["stuffs"][move.pieceIndex][0].integer()));
        step = walk.next();
        if (step == Walk::Step::WIN || step == Walk::Step::LOSE)
            break;
    }
    return step;
}

class VadidAduTest : public testing::Test
{
protected:
    void begin(int level) { game.driver.play(57, level); }

    // Chooses one of the panel's pieces.
    void choose(const char* piece) { game.player.tap(game.player.findAll(piece).back()->toStage({40, 30})); }
    void lay(Cell cell)
    {
        const SlantedGrid grid{{}, TILE_WIDTH};
        const Node& meadow = *game.player.find("meadow_tile")->parent()->parent();
        game.player.tap(meadow.toStage(grid.middleOf(cell)));
    }
    void sendOff() { game.player.tap("icon_play"); }
    int score() { return game.driver.state()["score"].integer(); }
    int time() { return game.driver.state()["time"].integer(); }

    PlayedApp game;
};

} // namespace

TEST(VadidAduWalk, SolvesEachLevelOnlyWithItsPieces)
{
    const auto document =
        Xml::parse(readTextFile("assets/thinking/vadidadu/vadidadu_data.xml").value()).value();
    std::size_t levelIndex = 0;
    for (const Xml& group : document.children("levels"))
        for (const Xml& element : group.children("level"))
        {
            const Json level = Json::parse(element.text()).value();
            EXPECT_NE(lastStepOf(level, {}), Walk::Step::WIN) << element.attribute("id");
            if (levelIndex < SOLUTIONS.size()) // the last level is never played
            {
                EXPECT_EQ(lastStepOf(level, SOLUTIONS[levelIndex++]), Walk::Step::WIN)
                    << element.attribute("id");
            }
        }
}

TEST_F(VadidAduTest, RewardsTheWayHomeAndTakesPointsForLava)
{
    begin(2);
    choose("wall_tile");
    lay({1, 2});
    sendOff();
    game.player.waitFor([&] { return score() > 0; });
    const int winScore = 50 + time();
    EXPECT_GT(winScore, 80);
    game.player.waitFor([&] { return time() == 50; });
    EXPECT_EQ(score(), winScore);

    // With only one of two stones the dog runs into the lava. The level begins again, but its clock goes on.
    choose("wall_tile");
    lay({2, 1});
    EXPECT_TRUE(game.player.sees("x1"));
    sendOff();
    game.player.waitFor([&] { return score() < winScore; });
    EXPECT_EQ(score(), winScore - 10);
    game.player.wait(0.6);
    EXPECT_TRUE(game.player.sees("x2"));
    EXPECT_LT(time(), 48);
    EXPECT_EQ(game.driver.state()["level"], 3);
}

TEST_F(VadidAduTest, DogGoesBackUnlessItsWalkIsDecided)
{
    begin(7);
    if (game.player.sees("lava_tile")) // the level has two meadows; only this one has lava
    {
        choose("wall_tile");
        lay({5, 0});
        choose("arrow_*");
        lay({1, 0});
    }
    else
    {
        choose("escalator_*");
        lay({3, 0});
    }
    const Node& dog = *game.player.find("doggy_*");
    const Point start = dog.position();
    sendOff();
    game.player.wait(1.5);
    EXPECT_NE(dog.position(), start);
    game.player.tap("icon_pause");
    game.player.wait(1);
    game.player.tap("Resume");
    game.player.wait(1);
    EXPECT_EQ(dog.position(), start);

    sendOff();
    game.player.waitFor([&] { return dog.alpha() < 1; });
    game.player.tap("icon_cancel");
    EXPECT_TRUE(game.player.waitFor([&] { return game.driver.isAt("game_over"); }));
    EXPECT_GT(score(), 50);
}

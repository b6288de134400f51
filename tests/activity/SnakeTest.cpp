/*
 * Tests the rules of the snake field twice: directly on a `Field`, steered by a simple greedy
 * player, and through the whole game, where the tests only see pictures and tap. The direct tests
 * call `step` themselves, so no clock is involved. The game tests must work out the snake's
 * heading from two places of its head, taken a quarter of a second apart.
 */
#include "app/activity/imagination/snake/Field.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

using namespace stage;
using snake::Field;

namespace
{

Point vectorOf(Direction direction)
{
    const Cell step = stepTo(direction);
    return {static_cast<float>(step.col), static_cast<float>(step.row)};
}

class SnakeFieldTest : public testing::Test
{
protected:
    // Steps to the free neighbouring cell nearest to the apple. Returns false if the snake died.
    bool seekApple()
    {
        const auto isFree = [this](Cell cell)
        {
            // The search stops before the last cell of the snake, so the tail's cell counts as
            // free. `find` then returns `end() - 1` when nothing is found.
            return Field::GRID.contains(cell)
                && std::ranges::find(field.stones(), cell) == field.stones().end()
                && std::find(field.snake().begin(), field.snake().end() - 1, cell) == field.snake().end() - 1;
        };
        const auto distanceToApple = [this, isFree](Direction direction)
        {
            const Cell next = field.snake().front() + stepTo(direction), fromApple = next - field.apple();
            // A blocked cell gets 1000, more than any real distance on the grid. If all three ways
            // are blocked, or if ways tie, `min` keeps the first one, which is straight ahead.
            return isFree(next) ? std::abs(fromApple.col) + std::abs(fromApple.row) : 1000;
        };
        const Direction ahead = field.direction();
        const Direction bestDirection =
            std::ranges::min({ahead, turned(ahead, 1), turned(ahead, -1)}, {}, distanceToApple);
        if (bestDirection != ahead)
            field.turnTowards(vectorOf(bestDirection));
        return field.step() != Field::StepResult::DIED;
    }

    // Must stay above `field`, whose initialiser uses it.
    Random random{3};
    Field field{random};
};

} // namespace

TEST_F(SnakeFieldTest, GrowsByThreeCellsWithEveryAppleAndAddsAStone)
{
    std::size_t maxStoneCount = 0;
    for (int life = 0; life < 50; ++life)
    {
        field.restart();
        EXPECT_EQ(field.snake().size(), 3);
        do
        {
            std::set<std::pair<int, int>> takenCells = {{field.apple().col, field.apple().row}};
            for (const Cell stone : field.stones())
                takenCells.insert({stone.col, stone.row});
            // A set drops duplicates, so the full count proves that no stone lies on the apple or
            // on another stone.
            EXPECT_EQ(takenCells.size(), 1 + field.stones().size());
            // With s stones the length lies between 3s - 2 and 3s. The first stone goes with the
            // starting length 3. After one apple there are two stones, and the length may be 4, 5
            // or 6 while the snake is still growing.
            EXPECT_LE(field.snake().size(), 3 * field.stones().size());
            EXPECT_GE(field.snake().size() + 2, 3 * field.stones().size());
            maxStoneCount = std::max(maxStoneCount, field.stones().size());
        } while (seekApple());
    }
    EXPECT_GT(maxStoneCount, 10);
}

TEST_F(SnakeFieldTest, MayFollowItsTailButNotTurnBack)
{
    const auto turnRight = [this] { field.turnTowards(vectorOf(turned(field.direction(), 1))); };
    while (field.snake().size() < 4)
        ASSERT_TRUE(seekApple());
    // The apple adds one cell per step, so the snake goes straight on until it is 6 long and can
    // fill the ring below.
    while (field.snake().size() < 6)
        ASSERT_EQ(field.step(), Field::StepResult::MOVED);
    // Goes twice round a ring of six cells.
    for (int i = 0; i < 12; ++i)
    {
        // Turning before steps 0, 2, 3 and 5 of each round gives a ring of 3 by 2 cells. The snake
        // fills it, so its head keeps entering the cell that its tail leaves.
        if (i % 3 != 1)
            turnRight();
        ASSERT_EQ(field.step(), Field::StepResult::MOVED);
    }
    // Two right turns without a step between them point the head back at the cell it came from.
    // The fatal step must leave the snake's cells unchanged.
    turnRight();
    turnRight();
    const auto snakeBefore = field.snake();
    EXPECT_EQ(field.step(), Field::StepResult::DIED);
    EXPECT_EQ(field.snake(), snakeBefore);
}

namespace
{

class SnakeTest : public testing::Test
{
protected:
    Point placeOf(const char* picture) { return game.player.placeOf(picture); }

    PlayedGame game{26};
};

} // namespace

TEST_F(SnakeTest, RewardsEachAppleInThreeLives)
{
    // Taps the apple as soon as it lies straight to the left or right of the moving head.
    while (game["score"] == 0 && game.isAt("play"))
    {
        const Point head = placeOf("head_*");
        game.player.wait(0.25);
        const Point movement = placeOf("head_*") - head, toApple = placeOf("item_fruit") - placeOf("head_*");
        const bool goesAcross = std::abs(movement.x) > std::abs(movement.y);
        // Compares only along the axis of movement: below 30 the apple lies beside the head, and a
        // tap on it turns the snake there.
        if (std::abs(goesAcross ? toApple.x : toApple.y) < 30)
        {
            game.player.tap(placeOf("item_fruit"));
            game.player.wait(0.25);
        }
    }
    EXPECT_EQ(game["score"], 30);

    // Starts from the current trial, since the snake may already have lost lives on its way to the
    // apple.
    for (int trial = game["trial"].integer(); trial < 3; ++trial)
    {
        EXPECT_TRUE(game.player.waitFor([&] { return game["trial"] == trial + 1; }));
        EXPECT_EQ(game["time"], 60);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 20));
    EXPECT_EQ(game["score"], 30);
}

TEST_F(SnakeTest, GoesOnWithAFreshSnakeWhenTheTimeIsUp)
{
    const auto circle = [this](double seconds)
    {
        for (double time = 0; time < seconds && game["trial"] == 1; time += 0.5)
        {
            const Point head = placeOf("head_*");
            game.player.wait(0.25);
            const Point movement = placeOf("head_*") - head;
            // Turns the movement by a quarter: {10, 0} becomes {0, 10}, so the tap lands 40 below
            // the head.
            game.player.tap(placeOf("head_*") + Point{-movement.y, movement.x} * 4);
            game.player.wait(0.25);
        }
    };
    circle(70);
    EXPECT_EQ(game["time"], 60);
    game.player.wait(1.4);
    EXPECT_EQ(game["time"], 60); // the clock waits for the new snake
    game.player.wait(1.5);
    EXPECT_EQ(game["time"], 59);
}

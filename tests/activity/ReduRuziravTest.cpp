/*
 * These tests check a rack on which balls of different weights are dropped: three or more of a
 * kind in line vanish, and an uneven load tips the rack over. The first tests use the rack class
 * alone. The fixture plays the game while the tests keep a rack of their own in step with it,
 * putting in each ball and removing lines just as the game does. That copy chooses the next column
 * and predicts score and ball count, so a ball put into it must also be dropped in the game.
 */
#include "app/activity/thinking/reduruzirav/Rack.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using reduruzirav::Rack;

namespace
{

// Builds a rack from its rows, the top one first, with "." where no ball lies.
Rack rackOf(std::vector<std::string> rows)
{
    Rack rack;
    for (int i = 0; i < static_cast<int>(rows.size()); ++i)
        for (int col = 0; col < rack.cols; ++col)
            if (rows[i][col] != '.')
                rack.put({col, rack.rows - static_cast<int>(rows.size()) + i}, rows[i][col] - '0');
    return rack;
}

// Removes all lines and lets the other balls fall. Returns how many balls were removed.
int vanish(Rack& rack)
{
    // All cells are collected before the first ball is taken, since a ball shared by two lines
    // would otherwise break the second. Falling can form new lines, so callers repeat this until
    // it returns 0.
    const auto vanishingCells = rack.vanishingCells();
    for (const Cell cell : vanishingCells)
        rack.take(cell);
    rack.letFall();
    return static_cast<int>(vanishingCells.size());
}

} // namespace

TEST(ReduRuzirav, TakesLinesOfThreeOrMoreAndCountsEachBallOnce)
{
    const struct
    {
        std::vector<std::string> rows;
        std::size_t vanishingCount;
    } CASES[] = {
        {{"1100111."}, 3},                         // two balls in a row are no line
        {{"2222...."}, 4},                         // four in a row
        {{"3.......", "3.......", "333....."}, 5}, // two lines that share a ball
        {{"..4.....", ".40.....", "401....."}, 3}, // a diagonal
        {{"0.......", "10......", "120....."}, 3}, // the other diagonal
        {{"00.00.00", "11.11.11"}, 0},
    };
    for (const auto& [rows, vanishingCount] : CASES)
        EXPECT_EQ(rackOf(rows).vanishingCells().size(), vanishingCount) << rows[0];
}

TEST(ReduRuzirav, WeighsWhatIsLeftWhenAllHasFallen)
{
    Rack rack = rackOf({
        "..2.....",
        "..4.....",
        "..4.....",
        "224.....",
    });
    // A ball weighs its kind plus 1, and the lever is -4 in column 0, -3 in column 1 and -2 in
    // column 2. The two balls of kind 2 at the left give -12 and -9, and the third column gives -2
    // * 18 = -36, in all -57.
    EXPECT_EQ(rack.tiltMoment(), -3 * 4 - 3 * 3 - 2 * (3 + 5 + 5 + 5));
    EXPECT_EQ(vanish(rack), 3);
    EXPECT_EQ(vanish(rack), 3); // the ball on top has fallen into line with two others
    EXPECT_EQ(rack.tiltMoment(), 0);

    EXPECT_EQ(rackOf({"...0...."}).tiltMoment(), -1);
    EXPECT_EQ(rackOf({".......4"}).tiltMoment(), 20);
}

TEST(ReduRuzirav, TakesBallsUntilAColumnIsFull)
{
    Rack rack;
    for (int row = 4; row >= 0; --row)
    {
        EXPECT_EQ(rack.landingCell(7), (Cell{7, row}));
        // The row serves as the kind, so no two balls in the column match.
        rack.put({7, row}, row);
    }
    EXPECT_EQ(rack.landingCell(7), std::nullopt);
    EXPECT_FALSE(rack.isFull());
}

namespace
{

class ReduRuziravTest : public testing::Test
{
protected:
    ReduRuziravTest() { game.player.wait(0.5); } // until the first ball waits

    // The kind of the ball that waits above the rack.
    int waitingKind()
    {
        const auto balls = game.player.findAll("ball_*");
        // The waiting ball has the smallest y, as y grows downwards. The last character of its
        // picture name is its kind.
        const Node* const highestBall = *std::ranges::min_element(
            balls, {}, [&](const Node* ball) { return game.player.visiblePart(*ball).y; });
        return highestBall->pictureName().back() - '0';
    }
    void drop(int col)
    {
        // Columns are 96 apart, from x = 304 for column 0 to 976 for column 7.
        game.player.tap(Point{304.f + 96 * col, 580});
        game.player.wait(1.1);
    }
    // Returns the column where the ball leaves the smallest moment, minus `gainPerBall` for each ball that
    // vanishes.
    static int bestColumn(const Rack& rack, int kind, int gainPerBall)
    {
        int bestCol = -1, minLoss = 0;
        for (int col = 0; col < rack.cols; ++col)
            if (const auto cell = rack.landingCell(col))
            {
                Rack triedRack = rack;
                triedRack.put(*cell, kind);
                const int loss = std::abs(triedRack.tiltMoment())
                    - gainPerBall * static_cast<int>(triedRack.vanishingCells().size());
                if (bestCol < 0 || loss < minLoss)
                {
                    bestCol = col;
                    minLoss = loss;
                }
            }
        return bestCol;
    }
    // Drops balls on the right side until the rack tips over.
    void tipOver()
    {
        const Json level = game["level"];
        for (int i = 0; game.isAt("play") && game["level"] == level; ++i)
            drop(7 - i % 3);
    }
    void startNextLevel()
    {
        game.player.until("PLAY");
        game.player.wait(1.2);
        game.player.tap("PLAY");
        game.player.wait(3);
    }

    PlayedGame game{33};
};

} // namespace

TEST_F(ReduRuziravTest, PaysForEveryBallThatVanishes)
{
    Rack rack;
    int vanishedCount = 0;
    // The last seconds are left unused so that a ball and its chain of lines can finish before the
    // clock does.
    while (game["time"].integer() > 3)
    {
        const int kind = waitingKind();
        const int bestCol = bestColumn(rack, kind, 50);
        rack.put(*rack.landingCell(bestCol), kind);
        drop(bestCol);
        // Every pass is one step of a chain, and the game needs time to show it before the next
        // ball is read.
        while (const int count = vanish(rack))
        {
            vanishedCount += count;
            game.player.wait(1.3);
        }
        EXPECT_EQ(game["score"], 10 * vanishedCount);
    }
    EXPECT_GT(vanishedCount, 12);
}

TEST_F(ReduRuziravTest, EndsALevelWhenTheRackTipsOverAndLeavesItTilted)
{
    tipOver();
    // Plenty of time left shows that the tipping ended the level, not the clock.
    EXPECT_GT(game["time"].integer(), 30);
    startNextLevel();
    EXPECT_EQ(game["level"], 2);
    EXPECT_GT(game.player.findAll("ball_*").size(), 4);
    // One ball is enough now, because the load of the last level still lies on the right.
    drop(7);
    startNextLevel();
    EXPECT_EQ(game["level"], 3);
    drop(7);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], 0);
}

TEST_F(ReduRuziravTest, EndsALevelWhenTheRackIsFullAndEmptiesIt)
{
    Rack rack;
    while (!rack.isFull())
    {
        ASSERT_GT(game["time"].integer(), 3);
        // A negative gain turns vanishing into a loss: three balls would cost 3000, so lines are
        // avoided while another column is open.
        const int kind = waitingKind(), col = bestColumn(rack, kind, -1000);
        rack.put(*rack.landingCell(col), kind);
        drop(col);
        while (vanish(rack) > 0)
            game.player.wait(1.3);
    }
    const int score = game["score"].integer();
    startNextLevel();
    EXPECT_EQ(game["level"], 2);
    EXPECT_EQ(game["score"], score);
    EXPECT_EQ(game.player.findAll("ball_*").size(), 1);
}

TEST_F(ReduRuziravTest, CountsALineThatIsCompletedAsTheTimeRunsOut)
{
    Rack rack;
    int dropCount = 0;
    // This puts the ball into the copy only. The loop below stops when a line is complete there
    // while its last ball still waits in the game.
    const auto chooseColumn = [&]
    {
        const int kind = waitingKind(), col = bestColumn(rack, kind, 50);
        rack.put(*rack.landingCell(col), kind);
        ++dropCount;
        return col;
    };
    int col = chooseColumn();
    for (; rack.vanishingCells().empty(); col = chooseColumn())
        drop(col);
    ASSERT_TRUE(game.player.waitFor([&] { return game["time"] == 1; }, 60));
    // The drop starts shortly before the clock reaches 0 and ends after it.
    game.player.wait(0.7);
    drop(col);
    EXPECT_EQ(game["time"], 0);
    const int vanishedCount = vanish(rack);
    game.player.until("PLAY");
    EXPECT_EQ(game["score"], 10 * vanishedCount);
    EXPECT_EQ(game.player.findAll("ball_*").size(),
              dropCount - vanishedCount); // no ball waits above the rack
}

/*
 * Shoots down bombs by typing sums that make their numbers, using only the digits on the screen.
 * summandsFor works out the shortest sum, both to play and to prove that the dealt targets can be
 * reached. The played tests compare the score after shot bombs, wrong sums and landed bombs.
 */
#include "app/activity/reasoning/dizarezuzerivava/Bomb.h"
#include "app/activity/reasoning/dizarezuzerivava/Numbers.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

using namespace dizarezuzerivava;

namespace
{

// The fewest numbers, each of one or two of the digits, that add up to `number`; empty if there are none.
std::vector<std::string> summandsFor(int number, const std::vector<int>& digits)
{
    std::set<std::string> possibleSummands;
    for (const int a : digits)
    {
        possibleSummands.insert(std::to_string(a));
        for (const int b : digits)
            possibleSummands.insert(std::to_string(a) + std::to_string(b));
    }
    // Builds the answer up from small sums: each entry holds the shortest list found for its
    // index. With the digits 2 and 5, the sum 9 takes the list for 4, which is 2 and 2, and adds a
    // 5.
    std::vector<std::vector<std::string>> summandsBySum(number + 1);
    for (int sum = 1; sum <= number; ++sum)
        for (const std::string& summand : possibleSummands)
        {
            const int rest = sum - std::stoi(summand);
            // Skips summands that are too large, those worth 0, which lead nowhere, and rests that
            // can't be made. An empty list is fine for a rest of 0, where the summand alone is
            // enough.
            if (rest < 0 || rest == sum || (rest > 0 && summandsBySum[rest].empty()))
                continue;
            if (summandsBySum[sum].empty() || summandsBySum[rest].size() + 1 < summandsBySum[sum].size())
            {
                summandsBySum[sum] = summandsBySum[rest];
                summandsBySum[sum].push_back(summand);
            }
        }
    return summandsBySum[number];
}

class DizareZuzerivavaTest : public testing::Test
{
protected:
    void press(const std::string& key)
    {
        game.player.tap(key);
        game.player.wait(0.1);
    }
    // Shoots down the oldest bomb. Returns false when there is none.
    bool shoot()
    {
        std::vector<int> digits;
        for (int digit = 0; digit < 10; ++digit)
            if (game.player.sees("digit_" + std::to_string(digit)))
                digits.push_back(digit);
        const auto bombs = game.player.findAll("item_bomb");
        if (bombs.empty())
            return false;
        game.player.wait(0.5);
        // The picture's parent has to be the Bomb, as the cast to a reference throws otherwise.
        const int number = dynamic_cast<Bomb&>(*bombs.front()->parent()).number();
        const auto summands = summandsFor(number, digits);
        for (std::size_t i = 0; i < summands.size(); ++i)
        {
            if (i > 0)
                press("key_add");
            for (const char digit : summands[i])
                press(std::string("digit_") + digit);
        }
        press("key_run");
        return true;
    }

    PlayedGame game{37};
};

} // namespace

TEST(DizareZuzerivava, MakesTenTargetsOfAllDigits)
{
    stage::Random random;
    LevelDigits levelDigits(random);
    std::vector<int> lastDigits;
    for (int level = 1; level <= 50; ++level)
    {
        auto digits = levelDigits.next();
        const auto targets = targetsFor(digits, random);
        EXPECT_EQ(std::set(targets.begin(), targets.end()).size(), 10);
        for (const int target : targets)
        {
            EXPECT_GT(target, std::ranges::min(digits));
            EXPECT_LE(target, 100);
            EXPECT_FALSE(summandsFor(target, digits).empty()) << target;
        }
        // Sorted, so that the same four digits in another order count as a repetition of the last
        // level.
        std::ranges::sort(digits);
        EXPECT_EQ(std::set(digits.begin(), digits.end()).size(), 4);
        EXPECT_NE(digits, lastDigits);
        lastDigits = digits;
    }
}

TEST_F(DizareZuzerivavaTest, EndsAfterTwoMinutesOfShotBombs)
{
    int shotCount = 0;
    while (game.isAt("play"))
    {
        shotCount += shoot();
        game.player.wait(0.1);
    }
    EXPECT_EQ(game["level"], 3);
    EXPECT_GE(shotCount, 24);
    EXPECT_EQ(game["score"], 10 * shotCount);
}

TEST_F(DizareZuzerivavaTest, TakesPointsForWrongSumsAndLandedBombs)
{
    press("key_run");
    EXPECT_EQ(game["score"], 0);
    shoot();
    press("key_run");
    // Running an empty sum costs a point, but only when there is one to lose, as the first press
    // shows.
    EXPECT_EQ(game["score"], 10 - 1);
    // Returns a condition for waitFor. It copies the score because the parameter is gone by the
    // time the condition is called.
    const auto isScore = [&](int score) { return [this, score] { return game["score"] == score; }; };
    EXPECT_TRUE(game.player.waitFor(isScore(9 - 5), 80));
    // The second landed bomb meets a score of 4, and the loss of 5 stops at 0.
    EXPECT_TRUE(game.player.waitFor(isScore(0), 20));
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 120));
}

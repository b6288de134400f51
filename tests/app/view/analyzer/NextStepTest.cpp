/*
 * Checks the arithmetic behind the analyzer's advice with two tables: which scores should grow by
 * how much to reach the next level, and which level a value belongs to.
 */
#include "app/view/analyzer/NextStep.h"

#include <gtest/gtest.h>

#include <numeric>

using namespace analyzer;

TEST(NextStepTest, TheWeakestRiseByAFifthIfThatIsEnough)
{
    struct Case
    {
        std::vector<double> scores;
        int weakestCount, growthPercent;
    };
    const Case cases[] = {
        {{10, 20, 30, 40, 50, 60, 70, 80}, 6, 19},
        {{48, 50, 50, 50, 50, 50, 50, 50}, 1, 4},
        {{0, 0, 0, 0, 0, 0, 50, 90}, 8, 40}, // the 50 must grow by 40 %; the 90 is counted, but needn't grow
        {{0, 0, 0, 0, 0, 0, 0, 100}, 0, 0},
        {{0, 0}, 0, 0},
        {{-5, 0}, 0, 0},
        {{49.99}, 1, 1},
        {{}, 0, 0},
    };
    for (const auto& [scores, weakestCount, growthPercent] : cases)
    {
        const double sum = std::accumulate(scores.begin(), scores.end(), 0.0);
        // An empty list has no mean, and dividing by its size of 0 must be avoided.
        const NextStep step = nextStep(scores.empty() ? 0 : sum / static_cast<double>(scores.size()), scores);
        EXPECT_EQ(step.weakestCount, weakestCount) << sum;
        EXPECT_EQ(step.growthPercent, growthPercent) << sum;
    }
}

TEST(NextStepTest, EachTenPointsAreALevelUpToTheNinth)
{
    const std::vector<std::pair<double, int>> cases = {{-3, 0},   {0, 0},  {9.9, 0}, {10, 1},
                                                       {89.9, 8}, {90, 9}, {100, 9}, {120, 9}};
    for (const auto& [bpi, level] : cases)
        EXPECT_EQ(levelOf(bpi), level) << bpi;
}

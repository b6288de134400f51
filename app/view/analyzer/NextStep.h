#pragma once

#include <vector>

namespace analyzer
{

// A level is ten points of BPI. Levels go from 0 to 9 here; players see them counted from 1.
constexpr int LAST_LEVEL = 9;
int levelOf(double bpi);

// What lifts the player to the next level: the `weakestCount` weakest scores must grow by `growthPercent`
// percent.
struct NextStep
{
    int weakestCount = 0; // 0 if all scores but the strongest are 0
    int growthPercent = 0;
};
// `scores` must be in ascending order. `bpi` is treated as their mean.
NextStep nextStep(double bpi, const std::vector<double>& scores);

} // namespace analyzer

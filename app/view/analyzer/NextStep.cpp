/*
 * Converts a BPI into a level and computes how much the weakest scores must grow to reach the next
 * one.
 */
#include "app/view/analyzer/NextStep.h"

#include "app/model/Numbers.h"

#include <algorithm>

namespace analyzer
{

namespace
{

constexpr int POINTS_PER_LEVEL = 10;

} // namespace

int levelOf(double bpi)
{
    return static_cast<int>(std::clamp(bpi / POINTS_PER_LEVEL, 0.0, static_cast<double>(LAST_LEVEL)));
}

NextStep nextStep(double bpi, const std::vector<double>& scores)
{
    constexpr double MAX_GROWTH = 0.2; // if more growth is needed, more scores are included
    const std::size_t scoreCount = scores.size();
    if (scoreCount == 0)
        return {};
    // Example: scores 30, 40, 50, 52 have the mean 43 and lack (50 - 43) * 4 = 28 points. The sums
    // 30, 70 and 120 would all need more than 20% growth, so the count ends at 4 while the sum
    // stays 120, and the growth is 23%.
    const double lackingPoints =
        ((levelOf(bpi) + 1) * POINTS_PER_LEVEL - bpi) * static_cast<double>(scoreCount);
    std::size_t weakestCount = 1;
    double weakestSum = scores[0];
    while (weakestCount < scoreCount && (weakestSum <= 0 || lackingPoints / weakestSum > MAX_GROWTH))
        if (++weakestCount < scoreCount) // the strongest score isn't expected to grow
            weakestSum += scores[weakestCount - 1];
    if (weakestSum <= 0)
        return {};
    return {static_cast<int>(weakestCount),
            std::max(1, static_cast<int>(roundHalfUp(lackingPoints * 100 / weakestSum)))};
}

} // namespace analyzer

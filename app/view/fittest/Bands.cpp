/*
 * Works out the mean fit score, its band and what the remaining tests must yield for the next
 * band. `results` must not be empty, as the sum is divided by their number.
 */
#include "app/view/fittest/Bands.h"

#include <algorithm>

namespace fittest
{

Standing::Standing(const std::vector<double>& results)
{
    const auto resultCount = static_cast<double>(results.size());
    double sum = 0;
    for (const double result : results)
        sum += fitScore(result);
    mean = sum / resultCount / 100;
    // Works because BANDS ascends from 0: a mean of 0.5 reaches two bands, which gives index 1.
    bandIndex = static_cast<int>(std::ranges::count_if(
                    BANDS, [this](const Band& each) { return mean >= each.lowestMean; }))
        - 1;

    const std::size_t nextBandIndex = bandIndex + 1;
    if (nextBandIndex == BANDS.size() || resultCount >= TEST_COUNT)
        return;
    // With four tests at a mean of 0.6, "excellent" needs (0.7 * 8 - 2.4) / 4 = 0.8 in the others,
    // an improvement of 33 percent.
    const double neededMean =
        (BANDS[nextBandIndex].lowestMean * TEST_COUNT - sum / 100) / (TEST_COUNT - resultCount);
    isNextInReach = neededMean <= 1;
    if (mean > 0)
        improvementPercent = static_cast<int>(100 * (neededMean - mean) / mean);
}

} // namespace fittest

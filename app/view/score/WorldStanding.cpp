/*
 * Estimates a player's rank from a mean alone. The constructor takes the mean from the histogram
 * or the fallback; z() turns a value into standard deviations, from which the percentages follow.
 */
#include "app/view/score/WorldStanding.h"

#include "app/model/Numbers.h"
#include "stage/data/NumberText.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

namespace score
{

using stage::Json;
using stage::numberText;

namespace
{

constexpr int POINTS_PER_BAND = 10;
constexpr double MIN_SCORE_COUNT = 10;

double lowerBoundOf(const std::string& bandName)
{
    const auto underscore = bandName.find('_');
    if (underscore == std::string::npos)
        return 0;
    // "b_120" gives 120. strtod also reads "inf" and "nan", which would spoil the sum.
    const double bound = std::strtod(bandName.c_str() + underscore + 1, nullptr);
    return std::isfinite(bound) ? std::trunc(bound) : 0;
}

} // namespace

WorldStanding::WorldStanding(const Json& histogram, double fallbackMean)
{
    double totalCount = 0, weightedSum = 0;
    for (const auto& [bandName, count] : histogram.members())
    {
        const double scoreCount = std::abs(std::trunc(count.number()));
        totalCount += scoreCount;
        // Each score counts as the middle of its band: seven in "b_120" add 7 * 125 = 875.
        weightedSum += scoreCount * (lowerBoundOf(bandName) + POINTS_PER_BAND / 2);
    }
    const double mean = totalCount < MIN_SCORE_COUNT ? 0 : weightedSum / totalCount;
    _mean = mean != 0 ? mean : fallbackMean;
}

double WorldStanding::z(double value) const
{
    // Puts the value 0 at -MAX_Z: with a mean of 409 the deviation is 100, and 500 gives 0.91.
    const double standardDeviation = _mean / MAX_Z;
    if (standardDeviation == 0)
        return MAX_Z;
    return std::clamp(roundHalfUp((value - _mean) / standardDeviation, 2), -MAX_Z, MAX_Z);
}

double WorldStanding::topPercentage(double value) const
{
    return roundHalfUp(100 * (1 - normalShareBelow(z(value))), 1);
}

std::string WorldStanding::topPercentageText(double value) const
{
    return numberText(std::max(topPercentage(value), 0.1)) + "%";
}

} // namespace score

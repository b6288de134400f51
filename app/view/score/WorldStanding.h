#pragma once

#include "stage/data/Json.h"

#include <string>

namespace score
{

// Where a value stands among all players' values, taken as normally distributed. The mean comes from a
// histogram of scores, one member per band of 10 points: {"b_120": 7} counts seven scores from 120 to 129.
class WorldStanding
{
public:
    static constexpr double MAX_Z = 4.09; // standard deviations from the mean

    // `fallbackMean` is used while the histogram has fewer than 10 scores.
    WorldStanding(const stage::Json& histogram, double fallbackMean);

    double mean() const { return _mean; }
    // Returns how many standard deviations the value is above the mean, to two decimals.
    double z(double value) const;
    // The percentage of players at or above the value, to one decimal.
    double topPercentage(double value) const;
    // Returns topPercentage() as a text for players, such as "15.4%", but at least "0.1%".
    std::string topPercentageText(double value) const;

private:
    double _mean;
};

} // namespace score

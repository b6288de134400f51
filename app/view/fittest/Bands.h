#pragma once

#include "stage/base/Color.h"

#include <array>
#include <vector>

namespace fittest
{

constexpr int TEST_COUNT = 8;

// A test's result is the run's top percentage in the world: 5 when 5 % have done better. Players see its fit
// score, which is the percentage they have beaten: 95.
inline double fitScore(double result)
{
    return 100 - result;
}

// A band of mean fit scores. `lowestMean` is divided by 100.
struct Band
{
    const char* name;
    stage::Color color;
    double lowestMean;
};
inline constexpr std::array BANDS = {Band{"weak", 0xF288AE, 0}, Band{"good", 0xEDE823, 0.4},
                                     Band{"excellent", 0x86D2E0, 0.7}};

// Where the player stands after some of the tests.
struct Standing
{
    explicit Standing(const std::vector<double>& results);

    double mean; // of the fit scores, divided by 100
    int bandIndex;
    bool isNextInReach = false; // whether full marks in the remaining tests would be enough
    // By how many percent the remaining scores must exceed `mean` to reach the next band. 0 when unknown.
    int improvementPercent = 0;
};

} // namespace fittest

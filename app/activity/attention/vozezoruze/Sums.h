#pragma once

#include "stage/base/Random.h"

#include <vector>

namespace vozezoruze
{

// The numbers of a level. The cannon shows its numbers one after the other. Each of the first ten, added to
// the number of one of the ships, gives the target.
struct Sums
{
    static constexpr int NO_SHIPS = 10;

    Sums(int level, stage::Random& random);

    int target;
    std::vector<int> shipNumbers; // from left to right, all different
    std::vector<int> cannonNumbers;
};

} // namespace vozezoruze

/*
 * Draws a level's target and splits it into pairs for ships and cannon.
 */
#include "app/activity/attention/vozezoruze/Sums.h"

#include <numeric>

namespace vozezoruze
{

Sums::Sums(int level, stage::Random& random) : target(5 * (level + 1) + random.below(5))
{
    std::vector<int> numbers(target + 1);
    std::iota(numbers.begin(), numbers.end(), 0);
    random.shuffle(numbers);
    for (const int number : numbers)
        cannonNumbers.push_back(target - number);
    // In level 1 the target is at least 10, which leaves at least 11 numbers for the ten ships.
    shipNumbers.assign(numbers.begin(), numbers.begin() + NO_SHIPS);
    // Otherwise the cannon's numbers would fit the ships from left to right.
    random.shuffle(shipNumbers);
}

} // namespace vozezoruze

#pragma once

#include "stage/base/Random.h"

#include <vector>

namespace twinklestar
{

// What a star looks like. Stars with the same pattern and colour are twins.
struct Star
{
    int pattern = 0;
    int color = 0;

    bool operator==(const Star&) const = default;
};

// How many patterns and colours a deal mixes, and how many stars it has.
struct Mix
{
    int patternCount, colorCount, starCount;
};

// The first star has no twin, all others have at least one. Patterns are numbers below `patternLimit`,
// colours numbers below `colorLimit`.
std::vector<Star> createStars(Mix mix, int patternLimit, int colorLimit, stage::Random& random);

} // namespace twinklestar

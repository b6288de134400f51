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
    int patterns, colors, stars;
};

// The first star has no twin, all others have at least one. `patternCount`, `colorCount`: how many there are
// to choose from.
std::vector<Star> createStars(Mix mix, int patternCount, int colorCount, stage::Random& random);

} // namespace twinklestar

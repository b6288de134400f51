#pragma once

#include "app/kit/Ring.h"
#include "stage/base/Random.h"

#include <array>

namespace addup
{

// A number to reach, and four numbers to choose two from.
struct Problem
{
    int target = 0;
    std::array<int, 4> values = {}; // all different; more than one pair may give the target
};

// An endless series of problems. Each target comes once before any comes again.
class Problems
{
public:
    explicit Problems(stage::Random& random);
    Problem next();

private:
    stage::Random& _random;
    Ring<int> _targets;
};

} // namespace addup

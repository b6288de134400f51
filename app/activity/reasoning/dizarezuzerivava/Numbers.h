#pragma once

#include "app/kit/Ring.h"

namespace dizarezuzerivava
{

// The digits of the levels: four for each, two of them below 5, and usually none of the level before.
class Digits
{
public:
    explicit Digits(stage::Random& random);
    std::vector<int> next();

private:
    Ring<int> _small, _large;
};

// Ten different numbers up to 100, each a sum that these digits can form, such as 45 + 2 or 24 + 25 + 9.
std::vector<int> targetsFor(const std::vector<int>& digits, stage::Random& random);

} // namespace dizarezuzerivava

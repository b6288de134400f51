#pragma once

#include "app/kit/Ring.h"

namespace dizarezuzerivava
{

// Chooses four digits for each level: two below 5 and two others, usually none of the level before.
class LevelDigits
{
public:
    explicit LevelDigits(stage::Random& random);
    std::vector<int> next();

private:
    Ring<int> _smallDigits, _largeDigits;
};

// Ten different numbers up to 100, each a sum that these digits can form, such as 45 + 2 or 24 + 25 + 9.
std::vector<int> targetsFor(const std::vector<int>& digits, stage::Random& random);

} // namespace dizarezuzerivava

#include "app/activity/reasoning/dizarezuzerivava/Numbers.h"

#include <algorithm>
#include <functional>

namespace dizarezuzerivava
{

LevelDigits::LevelDigits(stage::Random& random)
    : _smallDigits(Ring<int>::shuffled({0, 1, 2, 3, 4}, random)),
      _largeDigits(Ring<int>::shuffled({5, 6, 7, 8, 9}, random))
{
}

std::vector<int> LevelDigits::next()
{
    const std::vector<int> digits = {_smallDigits.next(), _smallDigits.next(), _largeDigits.next(),
                                     _largeDigits.next()};
    // With 0, 3, 6 and 9, targetsFor() might run out of new sums of three digits.
    const bool isVaried = std::ranges::any_of(digits, [](int digit) { return digit % 3 != 0; });
    return isVaried ? digits : next();
}

std::vector<int> targetsFor(const std::vector<int>& digits, stage::Random& random)
{
    constexpr int MAX_TARGET = 100, TARGETS_PER_FORMULA = 2;
    Ring<int> digitRing(digits);
    const auto nextDigit = [&] { return digitRing.next(); };
    const auto anyDigit = [&] { return random.pick(digits); };
    const auto twoDigitNumber = [&] { return 10 * anyDigit() + anyDigit(); };
    const std::vector<std::function<int()>> formulas = {
        [&] { return twoDigitNumber() + nextDigit(); },
        [&] { return twoDigitNumber() + nextDigit() + nextDigit(); },
        [&] { return twoDigitNumber() + twoDigitNumber(); },
        [&] { return twoDigitNumber() + twoDigitNumber() + nextDigit(); },
        [&] { return anyDigit() + anyDigit() + anyDigit(); },
    };

    std::vector<int> targets;
    const auto isNew = [&](int target) { return std::ranges::find(targets, target) == targets.end(); };
    for (const auto& formula : formulas)
        for (int missingCount = TARGETS_PER_FORMULA; missingCount > 0;)
            if (const int target = formula();
                target > std::ranges::min(digits) && target <= MAX_TARGET && isNew(target))
            {
                targets.push_back(target);
                --missingCount;
            }
    random.shuffle(targets);
    return targets;
}

} // namespace dizarezuzerivava

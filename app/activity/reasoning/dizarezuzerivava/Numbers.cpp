#include "app/activity/reasoning/dizarezuzerivava/Numbers.h"

#include <algorithm>
#include <functional>

namespace dizarezuzerivava
{

Digits::Digits(stage::Random& random)
    : _small(Ring<int>::shuffled({0, 1, 2, 3, 4}, random)),
      _large(Ring<int>::shuffled({5, 6, 7, 8, 9}, random))
{
}

std::vector<int> Digits::next()
{
    const std::vector<int> digits = {_small.next(), _small.next(), _large.next(), _large.next()};
    // From multiples of 3 alone, targetsFor() might find no new sum of three digits.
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

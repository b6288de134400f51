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
    // Four multiples of 3 have too few sums for ten targets.
    const bool isRich = std::ranges::any_of(digits, [](int digit) { return digit % 3 != 0; });
    return isRich ? digits : next();
}

std::vector<int> targetsFor(const std::vector<int>& digits, stage::Random& random)
{
    constexpr int MAX_TARGET = 100, OF_EACH = 2;
    Ring<int> inTurn(digits);
    const auto one = [&] { return inTurn.next(); };
    const auto any = [&] { return random.pick(digits); };
    const auto two = [&] { return 10 * any() + any(); };
    const std::vector<std::function<int()>> sums = {
        [&] { return two() + one(); },         [&] { return two() + one() + one(); },
        [&] { return two() + two(); },         [&] { return two() + two() + one(); },
        [&] { return any() + any() + any(); },
    };

    std::vector<int> targets;
    const auto isNew = [&](int target) { return std::ranges::find(targets, target) == targets.end(); };
    for (const auto& sum : sums)
        for (int missing = OF_EACH; missing > 0;)
            if (const int target = sum();
                target > std::ranges::min(digits) && target <= MAX_TARGET && isNew(target))
            {
                targets.push_back(target);
                --missing;
            }
    random.shuffle(targets);
    return targets;
}

} // namespace dizarezuzerivava

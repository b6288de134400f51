#include "app/activity/composition/addup/Problems.h"

#include <numeric>

namespace addup
{

namespace
{

constexpr int MIN_TARGET = 5, MAX_TARGET = 20;

std::vector<int> shuffled(int from, int to, stage::Random& random)
{
    std::vector<int> numbers(to - from + 1);
    std::iota(numbers.begin(), numbers.end(), from);
    random.shuffle(numbers);
    return numbers;
}

} // namespace

Problems::Problems(stage::Random& random)
    : _random(random), _targets(shuffled(MIN_TARGET, MAX_TARGET, random))
{
}

Problem Problems::next()
{
    const int target = _targets.next();
    auto numbers = shuffled(1, target - 1, _random);
    const int first = *std::ranges::find_if(numbers, [target](int number) { return 2 * number != target; });
    std::erase(numbers, first);
    std::erase(numbers, target - first);
    Problem problem{target, {first, target - first, numbers[0], numbers[1]}};
    _random.shuffle(problem.values);
    return problem;
}

} // namespace addup

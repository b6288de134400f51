/*
 * Makes problems that have a solution: a target, two different numbers that add up to it, and two
 * fillers.
 */
#include "app/activity/composition/addup/Problems.h"

#include <numeric>

namespace addup
{

namespace
{

// A target of 5 is the lowest that works: of 1 to 4, two are the answer and two are left as
// fillers.
constexpr int MIN_TARGET = 5, MAX_TARGET = 20;

std::vector<int> shuffledNumbers(int from, int to, stage::Random& random)
{
    std::vector<int> numbers(to - from + 1);
    std::iota(numbers.begin(), numbers.end(), from);
    random.shuffle(numbers);
    return numbers;
}

} // namespace

Problems::Problems(stage::Random& random)
    : _random(random), _targets(shuffledNumbers(MIN_TARGET, MAX_TARGET, random))
{
}

Problem Problems::next()
{
    const int target = _targets.next();
    auto numbers = shuffledNumbers(1, target - 1, _random);
    // Half the target would need itself as partner: with a target of 10, a leading 5 is passed
    // over.
    const int addend = *std::ranges::find_if(numbers, [target](int number) { return 2 * number != target; });
    std::erase(numbers, addend);
    std::erase(numbers, target - addend);
    Problem problem{target, {addend, target - addend, numbers[0], numbers[1]}};
    _random.shuffle(problem.values);
    return problem;
}

} // namespace addup

#include "app/activity/thinking/zeridizerera/Problems.h"

namespace zeridizerera
{

Problems::Problems(stage::Random& random) : _random(random)
{
    std::vector<OperationPair> pairs;
    for (const Operation first : OPERATIONS)
        for (const Operation second : OPERATIONS)
            pairs.push_back({first, second});
    random.shuffle(pairs);
    _operationPairs = Ring(std::move(pairs));
}

Problem Problems::next()
{
    const auto [first, second] = _operationPairs.next();
    int a = randomNumber();
    const int b = randomNumber();
    // Makes the first result a whole number, not below 0.
    if (first == Operation::SUBTRACT && a <= b)
        a = b < 10 ? b + 1 + _random.below(10 - b) : b;
    if (first == Operation::DIVIDE)
        a = a < b ? b * (1 + _random.below(10 / b)) : a - a % b;
    const int result = *calculate(a, first, b);

    int c = randomNumber();
    if (second == Operation::DIVIDE && result % c != 0)
        c = randomFactorOf(result);
    const int target = *calculate(result, second, c);

    Problem problem{{a, b, c}, target};
    _random.shuffle(problem.numbers); // so that their order doesn't give the solution away
    return problem;
}

// Returns a random prime factor, or 1 if there is none; repeated factors are likelier.
int Problems::randomFactorOf(int number)
{
    std::vector<int> factors;
    for (int factor = 2; number > 1; ++factor)
        for (; number % factor == 0; number /= factor)
            factors.push_back(factor);
    return factors.empty() ? 1 : _random.pick(factors);
}

} // namespace zeridizerera

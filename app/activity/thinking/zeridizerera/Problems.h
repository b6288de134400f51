#pragma once

#include "app/activity/thinking/zeridizerera/Cargo.h"
#include "app/kit/Ring.h"
#include "stage/base/Random.h"

#include <vector>

namespace zeridizerera
{

// Three numbers, and the number to make from them.
struct Problem
{
    Cargo::Numbers numbers{};
    int target = 0;
};

// An endless series of problems that can be solved. Any sixteen in a row have different pairs of operators.
class Problems
{
public:
    explicit Problems(stage::Random& random);

    Problem next();

private:
    struct OperationPair
    {
        Operation first, second;
    };

    int randomNumber() { return 1 + _random.below(10); }
    int randomFactorOf(int number);

    stage::Random& _random;
    Ring<OperationPair> _operationPairs; // the problems use them in turn
};

} // namespace zeridizerera

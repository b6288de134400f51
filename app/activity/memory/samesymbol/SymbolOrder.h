#pragma once

#include "app/kit/Ring.h"
#include "stage/base/Random.h"

namespace samesymbol
{

// Decides which symbol comes next: the same one again or the one after it, equally often.
class SymbolOrder
{
public:
    SymbolOrder(int symbolCount, stage::Random& random) : _symbolCount(symbolCount), _steps(makeSteps(random))
    {
    }

    int restart() { return _symbol = 0; }
    int next() { return _symbol = (_symbol + _steps.next()) % _symbolCount; }

private:
    // All sequences of three steps, in random order: 0 repeats the symbol, 1 moves on to the next one.
    static Ring<int> makeSteps(stage::Random& random)
    {
        std::vector<int> triples = {0b000, 0b001, 0b010, 0b011, 0b100, 0b101, 0b110, 0b111};
        random.shuffle(triples);
        std::vector<int> steps;
        for (const int triple : triples)
            for (const int bit : {2, 1, 0})
                steps.push_back(triple >> bit & 1);
        return Ring(std::move(steps));
    }

    int _symbolCount;
    int _symbol = 0;
    Ring<int> _steps;
};

} // namespace samesymbol

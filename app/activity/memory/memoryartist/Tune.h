#pragma once

#include "stage/base/Random.h"

#include <vector>

namespace memoryartist
{

// An endless tune. In each group of five notes, every drum plays once.
class Tune
{
public:
    static constexpr int NO_DRUMS = 5;

    explicit Tune(stage::Random& random) : _random(random) {}

    // Returns which drum plays a note. Drums and notes are counted from 0.
    int drumOf(int note)
    {
        while (note >= static_cast<int>(_drumNumbers.size()))
        {
            std::vector<int> group = {0, 1, 2, 3, 4};
            _random.shuffle(group);
            _drumNumbers.insert(_drumNumbers.end(), group.begin(), group.end());
        }
        return _drumNumbers[note];
    }
    void restart() { _drumNumbers.clear(); }

private:
    stage::Random& _random;
    std::vector<int> _drumNumbers;
};

} // namespace memoryartist

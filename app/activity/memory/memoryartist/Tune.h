#pragma once

#include "stage/base/Random.h"

#include <vector>

namespace memoryartist
{

// An endless tune. Each group of five notes has one for every drum.
class Tune
{
public:
    static constexpr int NO_DRUMS = 5;

    explicit Tune(stage::Random& random) : _random(random) {}

    // Returns the drum that plays a note. Both are counted from 0.
    int drumOf(int note)
    {
        while (note >= static_cast<int>(_drums.size()))
        {
            std::vector<int> next = {0, 1, 2, 3, 4};
            _random.shuffle(next);
            _drums.insert(_drums.end(), next.begin(), next.end());
        }
        return _drums[note];
    }
    void restart() { _drums.clear(); }

private:
    stage::Random& _random;
    std::vector<int> _drums;
};

} // namespace memoryartist

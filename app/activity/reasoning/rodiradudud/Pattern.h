#pragma once

#include "stage/base/Random.h"

#include <vector>

namespace rodiradudud
{

struct Sign
{
    int shape = 0;
    int color = 0;

    bool operator==(const Sign&) const = default;
};

// The signs at the twelve hours of a clock: a short row of them, repeated all the way round. Three hours are
// hidden, and the others tell what belongs there.
class Pattern
{
public:
    static constexpr int HOURS = 12;
    static constexpr int HIDDEN_COUNT = 3;

    Pattern(int level, int shapeCount, stage::Random& random);

    // Hour 0 is at one o'clock.
    Sign operator[](int hour) const { return _row[hour % _row.size()]; }
    const std::vector<int>& hiddenHours() const { return _hiddenHours; }

    static int colorCount(int level) { return level == 1 ? 1 : 2; }

private:
    bool isFair() const;

    std::vector<Sign> _row;
    std::vector<int> _hiddenHours;
};

} // namespace rodiradudud

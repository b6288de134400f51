#include "app/activity/reasoning/rodiradudud/Pattern.h"

#include "app/kit/PieceGrid.h"

#include <algorithm>
#include <numeric>

namespace rodiradudud
{

Pattern::Pattern(int level, int shapeCount, stage::Random& random)
{
    // Returns `count` numbers below `kindCount`, each at most `maxAlike` times.
    const auto randomNumbers = [&random](int count, int kindCount, int maxAlike)
    { return random.choose(shuffledKinds(kindCount * maxAlike, kindCount, random), count); };

    constexpr int LONG_ROW_LENGTH = 6, LONG_ROW_LEVEL = 5;
    const int length = level >= LONG_ROW_LEVEL ? LONG_ROW_LENGTH : 3 + random.below(2);
    const auto shapes = randomNumbers(length, shapeCount, length > shapeCount ? 2 : 1);
    const auto colors =
        colorCount(level) == 1 ? std::vector<int>(length) : randomNumbers(length, 2, length - 1);
    for (int i = 0; i < length; ++i)
        _row.push_back({shapes[i], colors[i]});

    std::vector<int> hours(HOURS);
    std::iota(hours.begin(), hours.end(), 0);
    do
        _hiddenHours = random.choose(hours, HIDDEN_COUNT);
    while (!isFair());
}

// Returns whether each sign of the row still shows at some hour, and the hidden signs aren't all the same.
bool Pattern::isFair() const
{
    const int length = static_cast<int>(_row.size());
    const int maxHiddenAlike = std::min(HIDDEN_COUNT, HOURS / length) - 1;
    return std::ranges::all_of(
        _hiddenHours,
        [&](int hour)
        {
            const auto showsSameSign = [&](int otherHour) { return otherHour % length == hour % length; };
            return std::ranges::count_if(_hiddenHours, showsSameSign) <= maxHiddenAlike;
        });
}

} // namespace rodiradudud

#pragma once

#include <algorithm>
#include <vector>

namespace zerirorudid
{

// What a level asks for: `cardCount` numbers or letters, to be touched from the lowest to the highest or the
// other way.
struct Order
{
    int cardCount;
    bool hasLetters; // then each value is the place of a letter in the alphabet, from 1
    bool isDescending;

    static constexpr Order of(int level)
    {
        constexpr int MIN_CANDIDATES = 3, MAX_CANDIDATES = 6;
        return {std::min(MIN_CANDIDATES + level - 1, MAX_CANDIDATES), level % 2 == 0, (level - 1) % 4 >= 2};
    }

    std::vector<int> possibleValues() const
    {
        std::vector<int> values;
        for (int value = hasLetters ? 1 : -10; value <= (hasLetters ? 26 : 10); ++value)
            values.push_back(value);
        return values;
    }
    bool isBefore(int value, int other) const { return isDescending ? value > other : value < other; }
};

} // namespace zerirorudid

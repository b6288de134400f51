/*
 * Draws the words of a level from a shuffled double set of colors, then gives the first few their
 * own color and the others a different one.
 */
#include "app/activity/imagination/colormatch/Calls.h"

namespace colormatch
{

std::vector<Call> callsOf(int level, stage::Random& random)
{
    constexpr int COLOR_COUNT = COLORS.size();
    constexpr int RIGHT_COUNTS[] = {1, 2, 2, 3, 3}; // one entry for every two levels
    const int levelPair = (level - 1) / 2;

    std::vector<int> words;
    for (int i = 0; i < 2 * COLOR_COUNT; ++i)
        words.push_back(i % COLOR_COUNT);
    random.shuffle(words);

    std::vector<Call> calls;
    for (int i = 0; i < levelPair + 2; ++i)
    {
        // A shift of 1 to 6 among 7 colors never leads back to the same color. Word 5 with shift 4
        // gets color 2.
        const int shift = i < RIGHT_COUNTS[levelPair] ? 0 : 1 + random.below(COLOR_COUNT - 1);
        calls.push_back({words[i], (words[i] + shift) % COLOR_COUNT});
    }
    return calls;
}

} // namespace colormatch

#include "app/activity/imagination/colormatch/Calls.h"

namespace colormatch
{

std::vector<Call> callsOf(int level, stage::Random& random)
{
    constexpr int NO_COLORS = COLORS.size();
    constexpr int NO_RIGHT[] = {1, 2, 2, 3, 3}; // it gets harder with every other level
    const int step = (level - 1) / 2;

    std::vector<int> words;
    for (int i = 0; i < 2 * NO_COLORS; ++i)
        words.push_back(i % NO_COLORS);
    random.shuffle(words);

    std::vector<Call> calls;
    for (int i = 0; i < step + 2; ++i)
    {
        const int shift = i < NO_RIGHT[step] ? 0 : 1 + random.below(NO_COLORS - 1);
        calls.push_back({words[i], (words[i] + shift) % NO_COLORS});
    }
    return calls;
}

} // namespace colormatch

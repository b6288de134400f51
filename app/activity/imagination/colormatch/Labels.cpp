/*
 * Pairs words with colors for one level: the words come from a shuffled list that holds each color
 * twice, and a shift decides whether the color agrees.
 */
#include "app/activity/imagination/colormatch/Labels.h"

namespace colormatch
{

std::vector<Label> labelsOf(int level, stage::Random& random)
{
    constexpr int COLOR_COUNT = COLORS.size();
    constexpr int RIGHT_COUNTS[] = {1, 2, 2, 3, 3}; // one entry for every two levels
    // Levels 1 to 10 give 0 to 4, the range of RIGHT_COUNTS. Level 6 gives 2, hence 4 labels, of
    // which 2 are right.
    const int levelPair = (level - 1) / 2;

    std::vector<int> wordIndices;
    for (int i = 0; i < 2 * COLOR_COUNT; ++i)
        wordIndices.push_back(i % COLOR_COUNT);
    random.shuffle(wordIndices);

    std::vector<Label> labels;
    for (int i = 0; i < levelPair + 2; ++i)
    {
        const int shift = i < RIGHT_COUNTS[levelPair] ? 0 : 1 + random.below(COLOR_COUNT - 1);
        labels.push_back({wordIndices[i], (wordIndices[i] + shift) % COLOR_COUNT});
    }
    return labels;
}

} // namespace colormatch

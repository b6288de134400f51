/*
 * Crosses the drawn patterns with the drawn colours into kinds, takes one kind out for the odd
 * star, and deals each of the others at least twice.
 */
#include "app/activity/observation/twinklestar/Star.h"

#include <numeric>

namespace twinklestar
{

std::vector<Star> createStars(Mix mix, int patternLimit, int colorLimit, stage::Random& random)
{
    const auto randomNumbers = [&](int count, int limit)
    {
        std::vector<int> numbers(limit);
        std::iota(numbers.begin(), numbers.end(), 0);
        return random.choose(numbers, count);
    };
    const auto colors = randomNumbers(mix.colorCount, colorLimit);
    std::vector<Star> kinds;
    for (const int pattern : randomNumbers(mix.patternCount, patternLimit))
        for (const int color : colors)
            kinds.push_back({pattern, color});

    const Star oddStar = random.pick(kinds);
    // With its kind gone, neither the pairs nor the extra stars can give the odd star a twin.
    std::erase(kinds, oddStar);
    std::vector<Star> stars{oddStar};
    for (const Star& kind : kinds)
        stars.insert(stars.end(), 2, kind);
    // With 2 patterns and 3 colours there are 6 kinds, so 1 + 5 * 2 = 11 stars are fixed and a
    // starCount of 14 adds 3 random ones. starCount should not be below the fixed number, or a
    // caller that stops there may split a pair.
    while (static_cast<int>(stars.size()) < mix.starCount)
        stars.push_back(random.pick(kinds));
    return stars;
}

} // namespace twinklestar

#pragma once

#include "stage/base/Color.h"
#include "stage/base/Random.h"

#include <array>
#include <string>
#include <vector>

namespace derevazirazu
{

// The colours of a bear's three parts: 0 is its fur, 1 its scarf and 2 its bow tie.
struct Outfit
{
    static constexpr int PART_COUNT = 3;

    std::array<stage::Color, PART_COUNT> colors;
    int soughtPart = -1; // the part that a badge shows, if the bear is sought

    bool isSought() const { return soughtPart >= 0; }
    std::string nameOf(int part) const
    {
        return "part_" + std::to_string(part) + "_" + std::to_string(colors[part]);
    }
};

inline constexpr std::array<stage::Color, 3> COLORS = {0xEFAA7A, 0x81449A, 0xDCD234};

// Returns bears in random order. Two of them are sought, each for a different part: no other bear has that
// part in the same colour.
inline std::vector<Outfit> dressBears(int count, stage::Random& random)
{
    constexpr int SOUGHT_COUNT = 2;
    std::vector<Outfit> bears(count);
    const std::vector<int> shuffledParts = random.choose(std::vector{0, 1, 2}, Outfit::PART_COUNT);
    for (int i = 0; i < Outfit::PART_COUNT; ++i)
    {
        std::vector<stage::Color> colors(COLORS.begin(), COLORS.end());
        const stage::Color soughtColor = random.pick(colors);
        if (i < SOUGHT_COUNT)
            std::erase(colors, soughtColor);
        for (Outfit& bear : bears)
            bear.colors[shuffledParts[i]] = random.pick(colors);
        if (i < SOUGHT_COUNT)
        {
            bears[i].colors[shuffledParts[i]] = soughtColor;
            bears[i].soughtPart = shuffledParts[i];
        }
    }
    random.shuffle(bears);
    return bears;
}

} // namespace derevazirazu

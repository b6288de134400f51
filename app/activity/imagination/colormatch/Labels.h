#pragma once

#include "stage/base/Random.h"

#include <array>
#include <vector>

namespace colormatch
{

// The pictures of the creatures have this order.
inline constexpr std::array COLORS = {"black", "blue", "green", "orange", "red", "white", "yellow"};

// The word that labels a creature, and the creature's own color. Both are indices into COLORS.
struct Label
{
    int wordIndex = 0;
    int colorIndex = 0;

    bool isRight() const { return wordIndex == colorIndex; }
};

// Returns the labels of a level, the right ones first. No word occurs more than twice.
std::vector<Label> labelsOf(int level, stage::Random& random);

} // namespace colormatch

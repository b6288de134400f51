#pragma once

#include "stage/base/Random.h"

#include <array>
#include <vector>

namespace colormatch
{

// The pictures of the creatures have this order.
inline constexpr std::array COLORS = {"black", "blue", "green", "orange", "red", "white", "yellow"};

// What a creature is called, and the color that it has, as indices into COLORS.
struct Call
{
    int word = 0;
    int color = 0;

    bool isRight() const { return word == color; }
};

// The calls of a level, the right ones first. No word occurs more than twice.
std::vector<Call> callsOf(int level, stage::Random& random);

} // namespace colormatch

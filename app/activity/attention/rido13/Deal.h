#pragma once

#include "stage/base/Random.h"

#include <string>
#include <vector>

namespace rido13
{

constexpr int KING = 13;

// Cards by the names of their pictures: first the pyramid, row by row from its tip, then the stock from its
// top card down.
using Deal = std::vector<std::string>;

// Returns all 52 cards, 28 of them in the pyramid. The pyramid can always be cleared from its last card to
// its first: each card but a king finds its partner on top of the stock.
Deal shuffledDeal(stage::Random& random);

int valueOf(const std::string& card); // 1 for an ace

} // namespace rido13

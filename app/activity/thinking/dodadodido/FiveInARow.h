#pragma once

#include "app/activity/thinking/shared/Position.h"

namespace dodadodido
{

using thinking::Position;
using thinking::Side;

// Returns the row of five that a stone has just completed, empty if there is none. Six in a row don't count.
std::vector<Cell> fiveThrough(const Position& position, Cell stone);

// The computer's answer: it weighs each free crossing by the stones on the board as they lie, and looks no
// move ahead. There must be a free one.
Cell answer(const Position& position);

// Weights of all crossings, row by row. The lower, the better.
std::vector<int> weigh(const Position& position);

} // namespace dodadodido

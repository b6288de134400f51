#pragma once

#include "app/activity/thinking/shared/Position.h"

namespace dodadodido
{

using thinking::Position;
using thinking::Side;

// Returns the row of five that a stone has just completed, empty if there is none. Six in a row don't count.
std::vector<Cell> fiveThrough(const Position& position, Cell stone);

// Returns where the computer sets its next stone. It judges by the stones on the board, and looks no move
// ahead. There must be a free crossing.
Cell chooseCrossing(const Position& position);

// Returns the weights of all crossings, row by row: the lower, the better for the computer.
std::vector<int> weighCrossings(const Position& position);

} // namespace dodadodido

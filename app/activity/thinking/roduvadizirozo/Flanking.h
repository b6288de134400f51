#pragma once

#include "app/activity/thinking/shared/Position.h"
#include "stage/base/Random.h"

namespace roduvadizirozo
{

using thinking::Position;
using thinking::Side;

// Returns the pieces that a new piece of `side` in that cell would close in, between itself and another piece
// of its side.
std::vector<Cell> flanked(const Position& position, Cell cell, Side side);

// Returns the cells where that side can close pieces in, each cell once per direction in which it does so.
std::vector<Cell> movesOf(const Position& position, Side side);

// Returns the computer's choice of a move: a corner, else an edge, else a random one. There must be a move.
Cell chooseMove(const GridSize& grid, std::vector<Cell> moves, stage::Random& random);

} // namespace roduvadizirozo

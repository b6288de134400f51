#pragma once

#include "app/activity/thinking/shared/Position.h"
#include "stage/base/Random.h"

namespace roduvadizirozo
{

using thinking::Position;
using thinking::Side;

// Returns the pieces that a new piece of `side` in that cell would close in, between itself and another piece
// of its side.
std::vector<Cell> flankedPieces(const Position& position, Cell cell, Side side);

// Returns the cells where `side` can close pieces in. A cell comes once for every direction that works.
std::vector<Cell> movesOf(const Position& position, Side side);

// Returns the computer's choice of a move: a corner, else an edge, else a random one. There must be a move.
Cell chooseMove(const GridSize& grid, std::vector<Cell> moves, stage::Random& random);

} // namespace roduvadizirozo

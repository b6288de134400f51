#pragma once

#include "app/activity/thinking/shared/Position.h"
#include "stage/base/Random.h"

namespace roduvadizirozo
{

using thinking::Position;
using thinking::Side;

// The pieces that a piece of that side would close in there, between itself and others of its side.
std::vector<Cell> flanked(const Position& position, Cell cell, Side side);

// Where that side can close something in. A cell comes once for each way to do so.
std::vector<Cell> movesOf(const Position& position, Side side);

// The computer likes corners best, then edges, then whatever comes. There must be a move.
Cell favourite(const GridSize& grid, std::vector<Cell> moves, stage::Random& random);

} // namespace roduvadizirozo

#pragma once

#include "app/kit/PairLines.h"
#include "app/view/base/ActivityDocument.h"

namespace vezuvavo
{

constexpr float TILE_SIZE = 128;

// Returns the garden of a level. The level's data are {rows, cols, tiles: [[row, col], ...], flowers:
// [[[row, col], [row, col]], ...]}, with one pair of flowers for each kind.
PairLines::Field gardenOf(const LevelData& level);

} // namespace vezuvavo

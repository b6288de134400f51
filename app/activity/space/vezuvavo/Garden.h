#pragma once

#include "app/kit/PairLines.h"
#include "app/view/base/ActivityDocument.h"

namespace vezuvavo
{

constexpr float TILE_SIZE = 128;

// Where flowers can be planted, as a level of the data document has it: {rows, cols, tiles: [[row, col],
// ...], flowers: [[[row, col], [row, col]], ...]}, two for each kind.
PairLines::Field gardenOf(const LevelData& level);

} // namespace vezuvavo

#pragma once

#include "app/kit/PairLines.h"
#include "app/view/base/ActivityDocument.h"

namespace vezuvavo
{

constexpr float TILE_SIZE = 128;

// Returns the field of a garden, which a level of the data document has as {rows, cols, tiles: [[row, col],
// ...], flowers: [[[row, col], [row, col]], ...]}. The flowers are pairs, one for each kind.
PairLines::Field gardenOf(const LevelData& level);

} // namespace vezuvavo

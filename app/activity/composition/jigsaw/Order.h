#pragma once

#include "app/kit/Grid.h"
#include "stage/base/Random.h"

#include <vector>

namespace jigsaw
{

// The order in which the player gets the pieces: from one piece outward, so that each adjoins a piece that is
// already in place.
std::vector<Cell> outwardOrder(const GridSize& grid, stage::Random& random);

} // namespace jigsaw

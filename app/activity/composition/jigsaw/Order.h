#pragma once

#include "app/kit/Grid.h"
#include "stage/base/Random.h"

#include <vector>

namespace jigsaw
{

// The order in which the player gets the pieces: from one in the middle outward, so that each has a neighbour
// to be joined to.
std::vector<Cell> outwardOrder(const GridSize& grid, stage::Random& random);

} // namespace jigsaw

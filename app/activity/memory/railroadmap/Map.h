#pragma once

#include "app/kit/Grid.h"
#include "stage/base/Random.h"

#include <array>
#include <vector>

namespace railroadmap
{

// A train at the left edge, its station at the right one, and rocks that leave at least one way between them.
struct Map
{
    GridSize size;
    std::array<Cell, 2> ends; // train and station
    std::vector<Cell> rocks;
};

// The map on which players practise.
Map sampleMap();
Map makeMap(int level, stage::Random& random);

} // namespace railroadmap

#pragma once

#include "app/kit/Grid.h"
#include "stage/base/Random.h"

#include <array>
#include <vector>

namespace railroadmap
{

// A train, its station, and rocks that leave at least one way from the train to the station.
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

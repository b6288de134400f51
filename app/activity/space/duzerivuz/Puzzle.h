#pragma once

#include "app/kit/Grid.h"
#include "stage/base/Random.h"

#include <array>
#include <vector>

namespace duzerivuz
{

// What a shape on a saucer looks like; Item adds where it lies.
struct Look
{
    int shapeIndex = 0;
    int colorIndex = 0;
    bool operator==(const Look&) const = default;
};
struct Item
{
    Look look;
    Cell cell;
    bool operator==(const Item&) const = default;
};
using Pattern = std::vector<Item>;

// The model is the pattern in the middle, which one of the three saucers around it carries, too. In the
// patterns of the other two, one item has another look, or lies in another cell.
struct Puzzle
{
    GridSize grid;
    Pattern model;
    std::array<Pattern, 2> wrongPatterns;

    static Puzzle deal(GridSize grid, int shapeCount, int colorCount, stage::Random& random);
};

} // namespace duzerivuz

#pragma once

#include "app/kit/Grid.h"
#include "stage/base/Random.h"

#include <array>
#include <vector>

namespace duzerivuz
{

// A shape on a saucer: which one, in which colour, and where.
struct Look
{
    int shape = 0;
    int color = 0;
    bool operator==(const Look&) const = default;
};
struct Item
{
    Look look;
    Cell cell;
    bool operator==(const Item&) const = default;
};
using Pattern = std::vector<Item>;

// The pattern in the middle, which one saucer carries too, and what the two others carry: one item looks
// another way, or lies in another place.
struct Puzzle
{
    GridSize grid;
    Pattern model;
    std::array<Pattern, 2> odd;

    static Puzzle deal(GridSize grid, int shapeCount, int colorCount, stage::Random& random);
};

} // namespace duzerivuz

#pragma once

#include "app/kit/Grid.h"
#include "stage/base/Random.h"

#include <vector>

// How a picture is cut into the pieces of a jigsaw: along a grid. On each edge between two pieces, one of
// them, chosen at random, has a knob that fits into the other.
//     const JigsawCut cut({{6, 4}, 160, 160}, Stage::get().random());
//     add<Cutout>(texture("jigsaw_01"), cut.outlineOf({2, 1}));
class JigsawCut
{
public:
    JigsawCut(Grid grid, stage::Random& random);

    // Returns the outline of a piece, in the picture's coordinates.
    std::vector<stage::Point> outlineOf(Cell piece) const;

private:
    Grid _grid;
    // For each cell: whether the knob on its lower or right edge is part of this cell, not of the neighbour.
    std::vector<bool> _hasKnobBelow, _hasKnobAtRight;
};

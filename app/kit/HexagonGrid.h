#pragma once

#include "app/kit/Grid.h"

#include <vector>

// A grid of hexagons that stand on a corner. Odd rows lie half a cell to the right, and each row reaches a
// quarter of a cell into the next.
struct HexagonGrid : GridSize
{
    float cellWidth = 1;
    float cellHeight = cellWidth * 1.1547005f; // makes all sides equal

    // The cell may lie outside the grid: see contains().
    Cell cellAt(stage::Point point) const;
    // The box around the cell's hexagon. The picture of a cell fills this box.
    stage::Rect boxOf(Cell cell) const;
    stage::Point middleOf(Cell cell) const { return boxOf(cell).center(); }

    // Returns the neighbours that lie inside the grid, clockwise from the right one.
    std::vector<Cell> neighboursOf(Cell cell) const;
};

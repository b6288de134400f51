#pragma once

#include "app/kit/Grid.h"
#include "app/kit/Isometric.h"

// A grid seen at a slant: the columns follow each other to the lower right, the rows to the lower left. Each
// cell is a diamond twice as wide as high. The upper left corner of the box around cell {0, 0} is the point
// (0, 0); cells further left have a negative x.
struct SlantedGrid : GridSize
{
    float cellWidth = 1;

    // The cell may lie outside the grid: see contains().
    Cell cellAt(stage::Point point) const
    {
        const Isometric view;
        const Isometric::GroundPoint ground = view.mapToGround(point.x - cellWidth / 2, point.y);
        const double cellSize = view.cellSize(cellWidth);
        return {static_cast<int>(std::floor(ground.x / cellSize)),
                static_cast<int>(std::floor(-ground.z / cellSize))};
    }
    // The box around the cell's diamond. The picture of a cell fills this box.
    stage::Rect boxOf(Cell cell) const
    {
        const Isometric view;
        const double cellSize = view.cellSize(cellWidth);
        const stage::Point corner = view.mapToScreen(cell.col * cellSize, 0, -cell.row * cellSize);
        return {corner.x, corner.y, cellWidth, cellWidth / 2};
    }
    stage::Point middleOf(Cell cell) const { return boxOf(cell).center(); }
};

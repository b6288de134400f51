#pragma once

#include "app/kit/Grid.h"
#include "app/kit/Isometric.h"

// A grid seen at a slant: columns count to the lower right, rows to the lower left, and each cell is a
// diamond twice as wide as high. The box around cell {0, 0} begins at the point (0, 0); cells further left
// have a negative x.
struct SlantedGrid : GridSize
{
    float cellWidth = 1;

    // The cell may lie outside the grid: see contains().
    Cell cellAt(stage::Point point) const
    {
        const Isometric view;
        const Isometric::Ground ground = view.mapToGround(point.x - cellWidth / 2, point.y);
        const double side = view.cellSize(cellWidth);
        return {static_cast<int>(std::floor(ground.x / side)),
                static_cast<int>(std::floor(-ground.z / side))};
    }
    // The box around the cell's diamond, which its picture fills.
    stage::Rect boxOf(Cell cell) const
    {
        const Isometric view;
        const double side = view.cellSize(cellWidth);
        const stage::Point corner = view.mapToScreen(cell.col * side, 0, -cell.row * side);
        return {corner.x, corner.y, cellWidth, cellWidth / 2};
    }
    stage::Point middleOf(Cell cell) const { return boxOf(cell).center(); }
};

#pragma once

#include "app/kit/Cell.h"

#include <cmath>

// How many cells a grid has, whatever their shape.
struct GridSize
{
    int cols = 0;
    int rows = 0;

    constexpr bool contains(Cell cell) const
    {
        return cell.col >= 0 && cell.row >= 0 && cell.col < cols && cell.row < rows;
    }
    constexpr int size() const { return cols * rows; }
    constexpr int indexOf(Cell cell) const { return cell.row * cols + cell.col; }
    constexpr Cell cellOf(int index) const { return {index % cols, index / cols}; }
};

// A grid of rectangular cells: tells which cell lies at a point, and where a cell lies. Points are in the
// grid's own coordinates, which begin at its upper left. SlantedGrid and HexagonGrid do the same for cells of
// other shapes.
struct Grid : GridSize
{
    float cellWidth = 1;
    float cellHeight = cellWidth;

    constexpr float width() const { return static_cast<float>(cols) * cellWidth; }
    constexpr float height() const { return static_cast<float>(rows) * cellHeight; }

    // The cell may lie outside the grid: see contains().
    Cell cellAt(stage::Point point) const
    {
        return {static_cast<int>(std::floor(point.x / cellWidth)),
                static_cast<int>(std::floor(point.y / cellHeight))};
    }
    stage::Rect boxOf(Cell cell) const
    {
        return {static_cast<float>(cell.col) * cellWidth, static_cast<float>(cell.row) * cellHeight,
                cellWidth, cellHeight};
    }
    stage::Point middleOf(Cell cell) const { return boxOf(cell).center(); }
};

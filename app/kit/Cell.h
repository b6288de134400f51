#pragma once

#include "stage/base/Geometry.h"

#include <cmath>

// A place in a grid, counted from 0 at the upper left.
struct Cell
{
    int col = 0;
    int row = 0;

    Cell operator+(Cell other) const { return {col + other.col, row + other.row}; }
    bool operator==(const Cell&) const = default;
};

// Clockwise, as they are turned: a picture that looks to the right needs rotationOf(direction).
enum class Direction
{
    RIGHT,
    DOWN,
    LEFT,
    UP
};

inline constexpr Direction DIRECTIONS[] = {Direction::RIGHT, Direction::DOWN, Direction::LEFT, Direction::UP};

constexpr Cell stepTo(Direction direction)
{
    constexpr Cell STEPS[] = {{1, 0}, {0, 1}, {-1, 0}, {0, -1}};
    return STEPS[static_cast<int>(direction)];
}

constexpr Direction opposite(Direction direction)
{
    return static_cast<Direction>((static_cast<int>(direction) + 2) % 4);
}

constexpr float rotationOf(Direction direction)
{
    return static_cast<float>(direction) * stage::PI / 2;
}

// A grid of equal square cells: where the finger is, and where a piece stands.
struct Grid
{
    int cols = 0;
    int rows = 0;
    float cellSize = 1;

    bool contains(Cell cell) const
    {
        return cell.col >= 0 && cell.row >= 0 && cell.col < cols && cell.row < rows;
    }
    // The point, in the grid's own coordinates, may lie outside: see contains().
    Cell cellAt(stage::Point point) const
    {
        return {static_cast<int>(std::floor(point.x / cellSize)),
                static_cast<int>(std::floor(point.y / cellSize))};
    }
    stage::Point middleOf(Cell cell) const
    {
        return {(cell.col + 0.5f) * cellSize, (cell.row + 0.5f) * cellSize};
    }
    int indexOf(Cell cell) const { return cell.row * cols + cell.col; } // row by row
    Cell cellOf(int index) const { return {index % cols, index / cols}; }
    int size() const { return cols * rows; }
};

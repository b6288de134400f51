#pragma once

#include "stage/base/Geometry.h"

#include <cstdlib>
#include <optional>

// A place in a grid, counted from 0 at the upper left; also the way from one place to another.
struct Cell
{
    int col = 0;
    int row = 0;

    constexpr Cell operator+(Cell other) const { return {col + other.col, row + other.row}; }
    constexpr Cell operator-(Cell other) const { return {col - other.col, row - other.row}; }
    bool operator==(const Cell&) const = default;

    // Returns whether the two share a side.
    bool isBeside(Cell other) const { return std::abs(col - other.col) + std::abs(row - other.row) == 1; }
};

// Clockwise, as turned() needs them. A picture that faces right is rotated by rotationOf(direction).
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

// The direction of a way along a row or a column; nothing for any other: directionOf(next - cell)
constexpr std::optional<Direction> directionOf(Cell way)
{
    if ((way.col == 0) == (way.row == 0))
        return {};
    if (way.row == 0)
        return way.col > 0 ? Direction::RIGHT : Direction::LEFT;
    return way.row > 0 ? Direction::DOWN : Direction::UP;
}

// Quarter turns go clockwise, negative ones back.
constexpr Direction turned(Direction direction, int quarters)
{
    return static_cast<Direction>((static_cast<int>(direction) + quarters) & 3);
}

// Turns a cell of a piece about the piece's cell {0, 0}.
constexpr Cell turned(Cell way, int quarters)
{
    for (int i = quarters & 3; i > 0; --i)
        way = {-way.row, way.col};
    return way;
}

constexpr Direction opposite(Direction direction)
{
    return turned(direction, 2);
}

constexpr float rotationOf(Direction direction)
{
    return static_cast<float>(direction) * stage::PI / 2;
}

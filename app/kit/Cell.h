#pragma once

#include "stage/base/Geometry.h"

#include <cstdlib>
#include <optional>

// A cell of a grid, counted from 0 at the upper left; also the offset from one cell to another.
struct Cell
{
    int col = 0;
    int row = 0;

    constexpr Cell operator+(Cell other) const { return {col + other.col, row + other.row}; }
    constexpr Cell operator-(Cell other) const { return {col - other.col, row - other.row}; }
    bool operator==(const Cell&) const = default;

    // Returns whether the two cells share a side.
    bool isBeside(Cell other) const { return std::abs(col - other.col) + std::abs(row - other.row) == 1; }
};

// The order is clockwise, as turned() needs it.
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

// The direction of an offset along a row or a column, such as `next - cell`; nothing for other offsets.
constexpr std::optional<Direction> directionOf(Cell offset)
{
    if ((offset.col == 0) == (offset.row == 0))
        return {};
    if (offset.row == 0)
        return offset.col > 0 ? Direction::RIGHT : Direction::LEFT;
    return offset.row > 0 ? Direction::DOWN : Direction::UP;
}

// Turns a direction clockwise, or counterclockwise if `quarterTurns` is negative.
constexpr Direction turned(Direction direction, int quarterTurns)
{
    return static_cast<Direction>((static_cast<int>(direction) + quarterTurns) & 3);
}

// Turns an offset between two cells clockwise, or counterclockwise if `quarterTurns` is negative.
constexpr Cell turned(Cell offset, int quarterTurns)
{
    for (int i = quarterTurns & 3; i > 0; --i)
        offset = {-offset.row, offset.col};
    return offset;
}

constexpr Direction opposite(Direction direction)
{
    return turned(direction, 2);
}

// Returns the angle by which a picture that faces right has to be rotated to face in `direction`.
constexpr float rotationOf(Direction direction)
{
    return static_cast<float>(direction) * stage::PI / 2;
}

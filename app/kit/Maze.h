#pragma once

#include "app/kit/Grid.h"
#include "stage/base/Random.h"

#include <array>
#include <vector>

// A random maze in which exactly one way leads from any cell to any other.
class Maze
{
public:
    enum Tile
    {
        TILE_ROAD,
        TILE_WALL,
        TILE_PLAYER, // tiles() never contains this or TILE_GOAL: a caller may add them
        TILE_GOAL
    };

    Maze(int cols, int rows, stage::Random& random);

    int cols() const { return _grid.cols; }
    int rows() const { return _grid.rows; }
    bool isOpen(Cell cell, Direction side) const;
    // The cells from start to goal, both included.
    std::vector<Cell> findPath(Cell start, Cell goal) const;
    // Returns the maze as columns of tiles, the rightmost column first, each column from the top down. Walls
    // and ways are one tile wide.
    std::vector<std::vector<Tile>> tiles() const;

private:
    void open(Cell cell, Direction side);

    GridSize _grid;
    std::vector<std::array<bool, 4>> _openings; // by cell and direction
};

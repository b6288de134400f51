#pragma once

#include "app/kit/Cell.h"
#include "stage/base/Random.h"

#include <array>
#include <vector>

// A random maze in which exactly one way leads from any cell to any other.
class Maze
{
public:
    Maze(int cols, int rows, stage::Random& random);

    int cols() const { return _grid.cols; }
    int rows() const { return _grid.rows; }
    bool isOpen(Cell cell, Direction side) const;
    // The cells from start to goal, both included.
    std::vector<Cell> findPath(Cell start, Cell goal) const;

private:
    void open(Cell cell, Direction side);

    Grid _grid;
    std::vector<std::array<bool, 4>> _openings; // by cell and direction
};

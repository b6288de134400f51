#pragma once

#include "app/kit/Cell.h"

#include <functional>
#include <optional>
#include <vector>

// Finds the way over a grid that costs least. Every cell can be entered from its neighbours; a game makes one
// a wall by a high price, and sees by the cost of the way whether it leads through one.
class Astar
{
public:
    enum class Shape
    {
        SQUARE,
        SQUARE_WITH_DIAGONALS,
        HEXAGONAL // odd rows lie half a cell to the right
    };
    struct Path
    {
        std::vector<Cell> cells; // start and goal included
        double cost = 0;
    };
    // The price of a step to a neighbour, for each unit of its length.
    using StepCost = std::function<double(Cell from, Cell to)>;

    Astar(Grid grid, Shape shape, StepCost stepCost)
        : _grid(grid), _shape(shape), _stepCost(std::move(stepCost))
    {
    }

    // Of equally good ways, the one whose steps come first in the order of neighbours(). Nothing when one end
    // lies outside the grid.
    std::optional<Path> search(Cell start, Cell goal) const;
    std::vector<Cell> neighbours(Cell cell) const;

private:
    double estimate(Cell from, Cell goal) const;
    double lengthOf(Cell from, Cell to) const;

    Grid _grid;
    Shape _shape;
    StepCost _stepCost;
};

#pragma once

#include "app/kit/Grid.h"

#include <functional>
#include <optional>
#include <vector>

// Finds the cheapest way over a grid. Every cell can be entered from its neighbours. A game makes a cell a
// wall by a high cost, and sees by the cost of a path whether it leads through a wall.
class Astar
{
public:
    enum class Shape
    {
        SQUARE,
        SQUARE_WITH_DIAGONALS,
        HEXAGONAL // the cells of a HexagonGrid
    };
    struct Path
    {
        std::vector<Cell> cells; // start and goal included
        double cost = 0;
    };
    // The cost of a step to a neighbour, per unit of its length: at least 1, or the cheapest way may be
    // missed.
    using StepCost = std::function<double(Cell from, Cell to)>;

    Astar(GridSize grid, Shape shape, StepCost stepCost)
        : _grid(grid), _shape(shape), _stepCost(std::move(stepCost))
    {
    }

    // A search over squares (not hexagons) that takes longer finds nothing. The default is 2000.
    void setMaxSearchTime(double milliseconds) { _maxSearchTime = milliseconds; }

    // Returns the cheapest way; of equally cheap ones, the first that it finds. Returns nothing when start or
    // goal lies outside the grid.
    std::optional<Path> search(Cell start, Cell goal) const;
    std::vector<Cell> neighbours(Cell cell) const;

private:
    double estimate(Cell from, Cell goal) const;
    double lengthOf(Cell from, Cell to) const;

    GridSize _grid;
    Shape _shape;
    StepCost _stepCost;
    double _maxSearchTime = 2000;
};

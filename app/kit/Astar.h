#pragma once

#include "app/kit/Grid.h"

#include <functional>
#include <optional>
#include <vector>

// Finds the cheapest path over a grid. Every cell can be entered from its neighbours. To make a cell a wall,
// a game gives it a high cost; the cost of a path then shows whether the path leads through a wall.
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
    // The cost of a step to a neighbour, per unit of the step's length. It must be at least 1, or the search
    // may miss the cheapest path.
    using StepCost = std::function<double(Cell from, Cell to)>;

    Astar(GridSize grid, Shape shape, StepCost stepCost)
        : _grid(grid), _shape(shape), _stepCost(std::move(stepCost))
    {
    }

    // A search that takes longer finds nothing. The default is 2000. HEXAGONAL searches have no time limit.
    void setMaxSearchTime(double milliseconds) { _maxSearchTime = milliseconds; }

    // Returns the cheapest path; of equally cheap paths, the one found first. Returns nothing when start or
    // goal lies outside the grid.
    std::optional<Path> search(Cell start, Cell goal) const;
    std::vector<Cell> neighbours(Cell cell) const;

private:
    double estimatedCost(Cell from, Cell goal) const;
    double stepLength(Cell from, Cell to) const;

    GridSize _grid;
    Shape _shape;
    StepCost _stepCost;
    double _maxSearchTime = 2000;
};

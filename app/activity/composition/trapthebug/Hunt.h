#pragma once

#include "app/kit/Grid.h"
#include "stage/base/Random.h"

#include <vector>

namespace trapthebug
{

// The cells of a jigsaw on which a ladybird runs about. The bug is caught when no cell beside it is free.
class Hunt
{
public:
    // At first, only the pieces at the picture's edge are laid.
    Hunt(GridSize grid, stage::Random& random);

    Cell bugCell() const { return _bugCell; }
    bool isFree(Cell cell) const { return !_isFilled[_grid.indexOf(cell)] && cell != _bugCell; }
    // The cells to which the bug can run; none when it is caught.
    std::vector<Cell> escapeCells() const { return freeBeside(_bugCell); }

    void fill(Cell cell) { _isFilled[_grid.indexOf(cell)] = true; }
    // Moves the bug to a free cell beside it. Don't call it once the bug is caught.
    void moveBug(stage::Random& random);

private:
    std::vector<Cell> freeBeside(Cell cell) const;

    GridSize _grid;
    std::vector<bool> _isFilled;
    Cell _bugCell{-1, -1};
};

} // namespace trapthebug

#pragma once

#include "app/kit/Grid.h"
#include "stage/base/Random.h"

#include <vector>

namespace trapthebug
{

// A picture that fills up with pieces round a ladybird, which needs a free cell to run to.
class Hunt
{
public:
    // At first, only the pieces at the picture's edge are laid.
    Hunt(GridSize grid, stage::Random& random);

    Cell bugCell() const { return _bug; }
    bool isFree(Cell cell) const { return !_isFilled[_grid.indexOf(cell)] && cell != _bug; }
    // The cells to which the bug can run; none when it is caught.
    std::vector<Cell> ways() const { return freeBeside(_bug); }

    void fill(Cell cell) { _isFilled[_grid.indexOf(cell)] = true; }
    // Moves the bug to a free cell beside it. There must be one.
    void run(stage::Random& random);

private:
    std::vector<Cell> freeBeside(Cell cell) const;

    GridSize _grid;
    std::vector<bool> _isFilled;
    Cell _bug{-1, -1};
};

} // namespace trapthebug

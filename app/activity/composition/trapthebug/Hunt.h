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
    // Only the pieces at the picture's edge lie.
    Hunt(GridSize grid, stage::Random& random);

    Cell bug() const { return _bug; }
    // Whether there is neither a piece nor the bug.
    bool isFree(Cell cell) const { return !_isFilled[_grid.indexOf(cell)] && cell != _bug; }
    // Where the bug can run to. It is caught when there is nothing.
    std::vector<Cell> ways() const { return freeBeside(_bug); }

    void fill(Cell cell) { _isFilled[_grid.indexOf(cell)] = true; }
    // There must be a way.
    void run(stage::Random& random);

private:
    std::vector<Cell> freeBeside(Cell cell) const;

    GridSize _grid;
    std::vector<bool> _isFilled;
    Cell _bug{-1, -1};
};

} // namespace trapthebug

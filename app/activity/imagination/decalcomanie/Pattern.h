#pragma once

#include "app/kit/Grid.h"
#include "stage/base/Random.h"

#include <vector>

namespace decalcomanie
{

// One half of a symmetric picture: a small grid of cells, each in a colour of the palette or left blank.
class Pattern
{
public:
    static constexpr Grid GRID{5, 6, 80};
    static constexpr int BLANK = 0;       // the palette's first colour
    static constexpr int COLOR_COUNT = 5; // besides BLANK

    struct Spot
    {
        Cell cell;
        int color = BLANK;
    };

    // All cells are blank.
    Pattern();
    // Colours `coloredCount` random cells, in `colorCount` colours by turns.
    Pattern(int coloredCount, int colorCount, stage::Random& random);
    // Each level has one colour more than the one before, and two coloured cells fewer.
    static Pattern ofLevel(int level, stage::Random& random) { return {20 - 2 * level, level, random}; }

    const std::vector<Spot>& spots() const { return _spots; }
    int colorAt(Cell cell) const;
    void paint(Cell cell, int color);

    // The cells in which a copy is wrong. A random pattern's coloured cells come first.
    std::vector<Cell> faultsIn(const Pattern& copy) const;
    static int scoreFor(int faultCount) { return 100 * (GRID.size() - faultCount) / GRID.size(); }

private:
    std::vector<Spot> _spots;
};

} // namespace decalcomanie

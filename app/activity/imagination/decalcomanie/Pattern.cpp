/*
 * Keeps a half picture as a list of spots, one per grid cell. Cells are found by searching this
 * list, not by index, because the random constructor shuffles it.
 */
#include "app/activity/imagination/decalcomanie/Pattern.h"

#include <algorithm>
#include <numeric>

namespace decalcomanie
{

Pattern::Pattern()
{
    for (int index = 0; index < GRID.size(); ++index)
        _spots.push_back({GRID.cellOf(index)});
}

Pattern::Pattern(int coloredCount, int colorCount, stage::Random& random) : Pattern()
{
    std::vector<int> colors(COLOR_COUNT);
    std::iota(colors.begin(), colors.end(), BLANK + 1);
    random.shuffle(colors);
    random.shuffle(_spots);
    // Colours go round by turns: with 3 colours, spots 0 and 3 get the same one. colorCount must
    // be from 1 to COLOR_COUNT.
    for (int i = 0; i < coloredCount; ++i)
        _spots[i].color = colors[i % colorCount];
}

int Pattern::colorAt(Cell cell) const
{
    return std::ranges::find(_spots, cell, &Spot::cell)->color;
}

void Pattern::paint(Cell cell, int color)
{
    std::ranges::find(_spots, cell, &Spot::cell)->color = color;
}

std::vector<Cell> Pattern::faultsIn(const Pattern& copy) const
{
    std::vector<Cell> faults;
    for (const Spot& spot : _spots)
        if (copy.colorAt(spot.cell) != spot.color)
            faults.push_back(spot.cell);
    return faults;
}

} // namespace decalcomanie

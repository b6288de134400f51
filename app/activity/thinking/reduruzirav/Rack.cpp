/*
 * Answers questions about the rack without changing it: where a ball lands, which balls form
 * lines, and how far the load is off balance.
 */
#include "app/activity/thinking/reduruzirav/Rack.h"

#include <algorithm>

namespace reduruzirav
{

std::optional<Cell> Rack::landingCell(int col) const
{
    // Starts above the top row, so in a full column the cell stays at row -1, outside the rack.
    Cell cell = {col, -1};
    while (contains(cell + Cell{0, 1}) && at(cell + Cell{0, 1}) == EMPTY)
        ++cell.row;
    return contains(cell) ? std::optional(cell) : std::nullopt;
}

bool Rack::isFull() const
{
    for (int col = 0; col < cols; ++col)
        if (landingCell(col))
            return false;
    return true;
}

std::vector<Cell> Rack::vanishingCells() const
{
    constexpr std::size_t MIN_LINE_LENGTH = 3;
    constexpr Cell WAYS[] = {{1, 0}, {0, 1}, {1, 1}, {1, -1}};
    std::vector<Cell> found;
    for (int index = 0; index < size(); ++index)
        if (std::ranges::any_of(
                WAYS, [&](Cell way) { return lineThrough(cellOf(index), way).size() >= MIN_LINE_LENGTH; }))
            found.push_back(cellOf(index));
    return found;
}

int Rack::tiltMoment() const
{
    int sum = 0;
    for (int index = 0; index < size(); ++index)
    {
        const Cell cell = cellOf(index);
        const int middle = cols / 2;
        // The arms run from -4 to -1 and from 1 to 4, so no column is neutral. Kind 2 in column 1
        // adds 3 * -3 = -9.
        const int leverArm = cell.col < middle ? cell.col - middle : cell.col - middle + 1;
        const int weight = at(cell) + 1; // 0 for an empty cell
        sum += weight * leverArm;
    }
    return sum;
}

} // namespace reduruzirav

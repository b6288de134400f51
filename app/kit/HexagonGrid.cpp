/*
 * Finds hexagons by point, places them and lists their neighbours. Rows lie three quarters of a
 * cell height apart and odd rows half a cell to the right; cellAt(), boxOf() and the two step
 * tables all rest on this layout, so they must change together.
 */
#include "app/kit/HexagonGrid.h"

namespace
{

constexpr Cell ODD_ROW_STEPS[] = {{1, 0}, {1, 1}, {0, 1}, {-1, 0}, {0, -1}, {1, -1}};
constexpr Cell EVEN_ROW_STEPS[] = {{1, 0}, {0, 1}, {-1, 1}, {-1, 0}, {-1, -1}, {0, -1}};

bool isOdd(int row)
{
    // Compares with 0 rather than 1, since cellAt() may ask about row -1, and -1 % 2 is -1.
    return row % 2 != 0;
}

} // namespace

Cell HexagonGrid::cellAt(stage::Point point) const
{
    // Where two rows overlap, the point belongs to the hexagon whose centre is nearer, measured as if all
    // sides were equal.
    const int lowerRow = static_cast<int>(std::floor(point.y / (cellHeight * 0.75f)));
    const auto cellInRow = [&](int row) {
        return Cell{static_cast<int>(std::floor(point.x / cellWidth - (isOdd(row) ? 0.5f : 0))), row};
    };
    const auto distanceTo = [&](Cell cell)
    {
        const stage::Point offset = point - middleOf(cell);
        // At the default cell height, the factor turns both offsets into the unit of one cell
        // width.
        return std::hypot(offset.x / cellWidth, offset.y / cellHeight * 1.1547005f);
    };
    const Cell above = cellInRow(lowerRow - 1), below = cellInRow(lowerRow);
    return distanceTo(above) < distanceTo(below) ? above : below;
}

stage::Rect HexagonGrid::boxOf(Cell cell) const
{
    const float shift = isOdd(cell.row) ? 0.5f : 0;
    return {(static_cast<float>(cell.col) + shift) * cellWidth,
            static_cast<float>(cell.row) * cellHeight * 0.75f, cellWidth, cellHeight};
}

std::vector<Cell> HexagonGrid::neighboursOf(Cell cell) const
{
    std::vector<Cell> neighbours;
    for (const Cell step : isOdd(cell.row) ? ODD_ROW_STEPS : EVEN_ROW_STEPS)
        if (contains(cell + step))
            neighbours.push_back(cell + step);
    return neighbours;
}

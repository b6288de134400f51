#include "app/kit/PieceGrid.h"

std::vector<Cell> PieceGrid::gaps() const
{
    std::vector<Cell> found;
    for (int row = rows - 1; row >= 0; --row)
        for (int col = 0; col < cols; ++col)
            if (at({col, row}) == EMPTY)
                found.push_back({col, row});
    return found;
}

std::vector<PieceGrid::Fall> PieceGrid::letFall()
{
    std::vector<Fall> falls;
    for (int col = 0; col < cols; ++col)
    {
        Cell lowest = {col, rows - 1}; // where the next piece comes to lie
        for (Cell cell = lowest; cell.row >= 0; --cell.row)
        {
            if (at(cell) == EMPTY)
                continue;
            if (cell != lowest)
            {
                put(lowest, at(cell));
                take(cell);
                falls.push_back({cell, lowest});
            }
            --lowest.row;
        }
    }
    return falls;
}

std::vector<Cell> PieceGrid::lineThrough(Cell cell, Cell step) const
{
    const int kind = at(cell);
    if (kind == EMPTY)
        return {};
    std::vector<Cell> line = {cell};
    for (const Cell way : {Cell() - step, step})
        for (Cell next = cell + way; at(next) == kind; next = next + way)
            line.push_back(next);
    return line;
}

/*
 * Searches a grid of pieces for gaps and lines, and closes gaps by letting pieces fall.
 */
#include "app/kit/PieceGrid.h"

std::vector<Cell> PieceGrid::gaps() const
{
    std::vector<Cell> cells;
    for (int row = rows - 1; row >= 0; --row)
        for (int col = 0; col < cols; ++col)
            if (at({col, row}) == EMPTY)
                cells.push_back({col, row});
    return cells;
}

std::vector<PieceGrid::Fall> PieceGrid::letFall()
{
    std::vector<Fall> falls;
    for (int col = 0; col < cols; ++col)
    {
        // A column that holds, from the top, 5, EMPTY, 7, EMPTY gives the falls from row 2 to 3
        // and from 0 to 2.
        Cell landingCell = {col, rows - 1}; // for the next piece
        for (Cell cell = landingCell; cell.row >= 0; --cell.row)
        {
            if (at(cell) == EMPTY)
                continue;
            if (cell != landingCell)
            {
                put(landingCell, at(cell));
                take(cell);
                falls.push_back({cell, landingCell});
            }
            --landingCell.row;
        }
    }
    return falls;
}

std::vector<Cell> PieceGrid::lineThrough(Cell cell, Cell step) const
{
    const int kind = at(cell);
    // The loops below need this: at() gives EMPTY outside the grid, so for an empty cell they
    // would not stop there. `step` must not be {0, 0}.
    if (kind == EMPTY)
        return {};
    std::vector<Cell> line = {cell};
    for (const Cell offset : {Cell() - step, step})
        for (Cell next = cell + offset; at(next) == kind; next = next + offset)
            line.push_back(next);
    return line;
}

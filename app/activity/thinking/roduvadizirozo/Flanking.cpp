/*
 * Works out which pieces a move closes in, where a side can move, and which move the computer
 * takes. Both searches walk along opponentRow() in eight directions, but from opposite ends:
 * flankedPieces() starts at the new piece and looks for an own piece behind the row, movesOf()
 * starts at an own piece and looks for a free cell there.
 */
#include "app/activity/thinking/roduvadizirozo/Flanking.h"

namespace roduvadizirozo
{

namespace
{

constexpr Cell WAYS[] = {{-1, 0}, {1, 0}, {0, -1}, {0, 1}, {-1, -1}, {1, 1}, {1, -1}, {-1, 1}};

// The unbroken row of the opponent's pieces that begins beside a cell.
std::vector<Cell> opponentRow(const Position& position, Cell cell, Cell way, Side side)
{
    std::vector<Cell> row;
    // The walk also stops at the border, because at() gives NONE outside the grid and opponentOf()
    // never does.
    for (cell = cell + way; position.at(cell) == opponentOf(side); cell = cell + way)
        row.push_back(cell);
    return row;
}

} // namespace

std::vector<Cell> flankedPieces(const Position& position, Cell cell, Side side)
{
    std::vector<Cell> flankedCells;
    // With the new piece in column 2, opponents in 3 and 4 and an own piece in 5, the row is {3,
    // 4} and the cell behind it is 5. The test for an empty row has to come first, since back()
    // needs an element.
    for (const Cell way : WAYS)
        if (const auto row = opponentRow(position, cell, way, side);
            !row.empty() && position.at(row.back() + way) == side)
            flankedCells.insert(flankedCells.end(), row.begin(), row.end());
    return flankedCells;
}

std::vector<Cell> movesOf(const Position& position, Side side)
{
    std::vector<Cell> moves;
    for (int i = 0; i < position.grid().size(); ++i)
    {
        const Cell ownCell = position.grid().cellOf(i);
        if (position.at(ownCell) != side)
            continue;
        for (const Cell way : WAYS)
            if (const auto row = opponentRow(position, ownCell, way, side);
                !row.empty() && position.isFree(row.back() + way))
                moves.push_back(row.back() + way);
    }
    return moves;
}

Cell chooseMove(const GridSize& grid, std::vector<Cell> moves, stage::Random& random)
{
    const auto isInOuterColumn = [&grid](Cell cell) { return cell.col == 0 || cell.col == grid.cols - 1; };
    const auto isInOuterRow = [&grid](Cell cell) { return cell.row == 0 || cell.row == grid.rows - 1; };
    const auto isCorner = [&](Cell cell) { return isInOuterColumn(cell) && isInOuterRow(cell); };
    const auto isEdge = [&](Cell cell) { return isInOuterColumn(cell) || isInOuterRow(cell); };
    // Takes the first corner in the order of the list, so chance plays a part only when there is
    // neither corner nor edge.
    if (const auto corner = std::ranges::find_if(moves, isCorner); corner != moves.end())
        return *corner;
    if (const auto edge = std::ranges::find_if(moves, isEdge); edge != moves.end())
        return *edge;
    return random.pick(moves);
}

} // namespace roduvadizirozo

/*
 * Holds the rules of the table, without pictures: it deals the gifts, finds groups and closes
 * empty columns. closeColumns() needs the gifts to have fallen before, so that gaps lie above
 * them.
 */
#include "app/activity/composition/collapse/Table.h"

#include <algorithm>

namespace collapse
{

void Table::deal(int kindCount, stage::Random& random)
{
    const auto kinds = shuffledKinds(size(), kindCount, random);
    for (int index = 0; index < size(); ++index)
        put(cellOf(index), kinds[index]);
}

bool Table::isEmpty() const
{
    return static_cast<int>(gaps().size()) == size();
}

std::vector<Cell> Table::groupAt(Cell cell) const
{
    const int kind = at(cell);
    if (kind == EMPTY)
        return {};
    std::vector<Cell> group = {cell};
    // The group is its own work list: gifts added at the end are visited later by the same loop,
    // until no new neighbour turns up.
    for (std::size_t i = 0; i < group.size(); ++i)
        for (const Cell step : {Cell{0, -1}, Cell{0, 1}, Cell{-1, 0}, Cell{1, 0}})
            if (const Cell neighbour = group[i] + step;
                at(neighbour) == kind && !std::ranges::count(group, neighbour))
                group.push_back(neighbour);
    return group;
}

std::vector<PieceGrid::Fall> Table::closeColumns()
{
    std::vector<Fall> moves;
    int freeCol = 0; // where the next column that holds gifts goes
    for (int col = 0; col < cols; ++col)
    {
        if (at({col, rows - 1}) == EMPTY) // the whole column is empty, since gifts fall
            continue;
        // While no empty column has been passed, freeCol equals col and nothing moves. If column 1
        // is empty, column 2 goes to 1 and freeCol becomes 2.
        for (int row = 0; row < rows && freeCol < col; ++row)
        {
            const Cell from = {col, row}, to = {freeCol, row};
            if (at(from) == EMPTY)
                continue;
            put(to, at(from));
            take(from);
            moves.push_back({from, to});
        }
        ++freeCol;
    }
    return moves;
}

} // namespace collapse

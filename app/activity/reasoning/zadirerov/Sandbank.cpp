/*
 * Turns a text map into a grid of sand and water and plays the moves on it. The grid and the
 * hollows stay as the constructor sets them. The crab and the seashells change from move to move
 * and are kept together in one Positions value, so a move saves a copy of it and undo puts that
 * copy back. Walking and pushing save this copy only once the move is certain, so a refused move
 * leaves nothing to undo.
 */
#include "app/activity/reasoning/zadirerov/Sandbank.h"

#include "app/kit/Astar.h"

#include <algorithm>
#include <sstream>

namespace zadirerov
{

Sandbank::Sandbank(const std::string& map)
{
    std::vector<std::string> rows;
    std::istringstream lines(map);
    for (std::string row; std::getline(lines, row);)
        if (row.find('#') != std::string::npos)
        {
            // A '\r' before the line break would make the row one column wider and be read as
            // sand. The row has a #, so something is left of it.
            row.erase(row.find_last_not_of('\r') + 1);
            _size.cols = std::max(_size.cols, static_cast<int>(row.size()));
            rows.push_back(row);
        }
    _size.rows = static_cast<int>(rows.size());
    _isSand.resize(_size.size());

    for (int i = 0; i < _size.size(); ++i)
    {
        const Cell cell = _size.cellOf(i);
        const std::string& row = rows[cell.row];
        const auto col = static_cast<std::size_t>(cell.col);
        // In "  #@.#" columns 0 and 1 stand before the first # and are water, 3 holds the crab, 4
        // a hollow. Rows shorter than the widest one end in water; their length is tested before
        // row[col] is read.
        if (col < row.find('#') || col >= row.size() || row[col] == '#')
            continue;
        _isSand[i] = true;
        if (row[col] == '$')
            _positions.seashells.push_back(cell);
        else if (row[col] == '.')
            _hollows.push_back(cell);
        else if (row[col] == '@')
            _positions.crab = cell;
    }
}

std::vector<Cell> Sandbank::ponds() const
{
    // Sand is dear but not closed, so a path is found across it, too. A cost of SAND_COST or more
    // means that even the cheapest way to this water enters sand at least once.
    constexpr double SAND_COST = 10000; // more than any way by sea costs
    const Astar pathFinder(_size, Astar::Shape::SQUARE,
                           [this](Cell, Cell to) { return isSand(to) ? SAND_COST : 1; });
    std::vector<Cell> cells;
    for (int i = 0; i < _size.size(); ++i)
        if (const Cell cell = _size.cellOf(i); !isSand(cell))
            if (const auto path = pathFinder.search({}, cell); path && path->cost >= SAND_COST)
                cells.push_back(cell);
    return cells;
}

std::optional<int> Sandbank::seashellIndexAt(Cell cell) const
{
    const auto found = std::ranges::find(_positions.seashells, cell);
    if (found == _positions.seashells.end())
        return {};
    return static_cast<int>(found - _positions.seashells.begin());
}

bool Sandbank::isSolved() const
{
    return std::ranges::all_of(_hollows, [this](Cell hollow) { return seashellIndexAt(hollow).has_value(); });
}

std::vector<Cell> Sandbank::walk(Cell goal)
{
    // Blocked cells can be part of a path, so the cost has to tell: four free steps cost 4, but
    // with a seashell on one of them 10003, and the walk is refused.
    constexpr double BLOCKED_COST = 10000; // more than any free way costs
    const auto path =
        Astar(_size, Astar::Shape::SQUARE, [this](Cell, Cell to) { return isFree(to) ? 1 : BLOCKED_COST; })
            .search(crab(), goal);
    if (!path || path->cost >= BLOCKED_COST || goal == crab())
        return {};
    _history.push_back(_positions);
    _positions.crab = goal;
    return path->cells;
}

bool Sandbank::push(int seashellIndex)
{
    const Cell from = _positions.seashells[seashellIndex];
    // The shell moves on by the step that leads from the crab to it: crab in column 2, shell in 3,
    // target 4. The crab must therefore stand right beside the shell, which is not checked here.
    const Cell to = from + (from - crab());
    if (!isFree(to))
        return false;
    _history.push_back(_positions);
    _positions.crab = from;
    _positions.seashells[seashellIndex] = to;
    return true;
}

void Sandbank::undo()
{
    if (_history.empty())
        return;
    // The saved value may be moved from, because it is taken off the history at once.
    _positions = std::move(_history.back());
    _history.pop_back();
}

} // namespace zadirerov

/*
 * Solves a field of line pairs by backtracking, for tests that then draw the solution. Puzzle
 * visits the cells in reading order and gives each its missing links to the right and below,
 * trying every choice on a copy of itself. Groups of linked cells show when a link would close a
 * loop or join two different pairs. Once solve() has succeeded, line() follows the links from one
 * endpoint to the other.
 */
#include "tests/support/Lines.h"

#include <algorithm>
#include <numeric>

namespace
{

// Links neighbouring cells, row by row, so that each endpoint has one link, each hole none and all other
// cells two.
class Puzzle
{
public:
    explicit Puzzle(const PairLines::Field& field)
        : _field(field), _missingLinkCounts(field.grid.size(), 2), _linkedCells(_missingLinkCounts.size()),
          _groupOfCell(_missingLinkCounts.size()), _pairOfGroup(_missingLinkCounts.size(), NONE)
    {
        // Each cell starts as a group of its own whose number is the cell's index. That is why the
        // constructor may use cell indices in _pairOfGroup.
        std::iota(_groupOfCell.begin(), _groupOfCell.end(), 0);
        for (const Cell hole : field.holes)
            _missingLinkCounts[field.grid.indexOf(hole)] = 0;
        for (int pairIndex = 0; pairIndex < static_cast<int>(field.pairs.size()); ++pairIndex)
            for (const Cell endpoint : field.pairs[pairIndex])
            {
                _missingLinkCounts[field.grid.indexOf(endpoint)] = 1;
                _pairOfGroup[field.grid.indexOf(endpoint)] = pairIndex;
            }
    }

    // Links the cells from `index` on; earlier cells are linked already. Returns whether that is possible.
    bool solve(int index = 0)
    {
        if (index == _field.grid.size())
            return true;
        const Cell cell = _field.grid.cellOf(index);
        const Cell right = cell + Cell{1, 0}, below = cell + Cell{0, 1};
        const auto linkAndSolve = [&](std::initializer_list<Cell> next)
        {
            // The copy takes the changes, so a failed attempt leaves this puzzle as it was for the
            // next choice. On success only the links are copied back, which is all that line()
            // needs besides the field.
            Puzzle attempt = *this;
            if (!std::ranges::all_of(next, [&](Cell to) { return attempt.link(cell, to); })
                || !attempt.solve(index + 1))
                return false;
            _linkedCells = attempt._linkedCells;
            return true;
        };
        // Links to the left and upwards were settled when those cells had their turn, so what is
        // still missing must go right or down. One missing link leaves two choices, two missing
        // links leave none. A cell in the top left corner that is neither endpoint nor hole must
        // therefore link both ways.
        switch (_missingLinkCounts[index])
        {
        case 0:
            return linkAndSolve({});
        case 1:
            return linkAndSolve({right}) || linkAndSolve({below});
        default:
            return linkAndSolve({right, below});
        }
    }

    std::vector<Cell> line(int pairIndex) const
    {
        std::vector<Cell> line = {_field.pairs[pairIndex][0]};
        // Ends only after solve() has returned true. An endpoint has one link, and any other cell
        // on the way has two, of which one leads back to the cell before it and is skipped.
        while (line.back() != _field.pairs[pairIndex][1])
            for (const Cell next : _linkedCells[_field.grid.indexOf(line.back())])
                if (line.size() < 2 || next != line[line.size() - 2])
                {
                    line.push_back(next);
                    break;
                }
        return line;
    }

private:
    static constexpr int NONE = -1;

    bool link(Cell from, Cell to)
    {
        if (!_field.grid.contains(to))
            return false;
        const int fromIndex = _field.grid.indexOf(from), toIndex = _field.grid.indexOf(to);
        const int keptGroup = _groupOfCell[fromIndex], joinedGroup = _groupOfCell[toIndex];
        // These entries are looked up by cell index, not by group. That holds while a cell is
        // unlinked and still its own group, and isTooShort relies on the result only for two
        // unlinked cells.
        const bool belongToOnePair =
            _pairOfGroup[fromIndex] != NONE && _pairOfGroup[fromIndex] == _pairOfGroup[toIndex];
        const bool isAllowed = _pairOfGroup[keptGroup] == NONE || _pairOfGroup[joinedGroup] == NONE
            || _pairOfGroup[keptGroup] == _pairOfGroup[joinedGroup];
        // Two endpoints side by side would make a line with no cell in between, which counts only
        // if the field allows it.
        const bool isTooShort = belongToOnePair && _linkedCells[fromIndex].empty()
            && _linkedCells[toIndex].empty() && !_field.joinsWithoutPieces;
        // A count of 0 means a hole or a cell that has all its links. Two cells in the same group
        // are connected already, so another link would close a loop.
        if (_missingLinkCounts[toIndex] == 0 || keptGroup == joinedGroup || !isAllowed || isTooShort)
            return false;
        --_missingLinkCounts[fromIndex];
        --_missingLinkCounts[toIndex];
        _linkedCells[fromIndex].push_back(to);
        _linkedCells[toIndex].push_back(from);
        // After the check above, the two values are equal or at least one is NONE. As NONE is -1,
        // the larger one is the pair, if there is one: of -1 and 2, the group keeps 2.
        _pairOfGroup[keptGroup] = std::max(_pairOfGroup[keptGroup], _pairOfGroup[joinedGroup]);
        std::ranges::replace(_groupOfCell, joinedGroup, keptGroup);
        return true;
    }

    const PairLines::Field& _field;
    std::vector<int> _missingLinkCounts;         // by cell index
    std::vector<std::vector<Cell>> _linkedCells; // by cell index
    std::vector<int> _groupOfCell;               // by cell index; linked cells are in one group
    std::vector<int> _pairOfGroup;               // by group; NONE if the group contains no endpoint
};

} // namespace

std::vector<std::vector<Cell>> solveLines(const PairLines::Field& field)
{
    Puzzle puzzle(field);
    std::vector<std::vector<Cell>> lines;
    if (puzzle.solve())
        for (int pairIndex = 0; pairIndex < static_cast<int>(field.pairs.size()); ++pairIndex)
            lines.push_back(puzzle.line(pairIndex));
    return lines;
}

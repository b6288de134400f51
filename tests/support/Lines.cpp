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
        : _field(field), _missingLinks(field.grid.size(), 2), _links(_missingLinks.size()),
          _groupOfCell(_missingLinks.size()), _pairOfGroup(_missingLinks.size(), NONE)
    {
        std::iota(_groupOfCell.begin(), _groupOfCell.end(), 0);
        for (const Cell hole : field.holes)
            _missingLinks[field.grid.indexOf(hole)] = 0;
        for (int pairIndex = 0; pairIndex < static_cast<int>(field.pairs.size()); ++pairIndex)
            for (const Cell end : field.pairs[pairIndex])
            {
                _missingLinks[field.grid.indexOf(end)] = 1;
                _pairOfGroup[field.grid.indexOf(end)] = pairIndex;
            }
    }

    // Links all cells from `index` on, if possible; all earlier cells have their links.
    bool solve(int index = 0)
    {
        if (index == _field.grid.size())
            return true;
        const Cell cell = _field.grid.cellOf(index);
        const Cell right = cell + Cell{1, 0}, below = cell + Cell{0, 1};
        const auto linkAndSolve = [&](std::initializer_list<Cell> next)
        {
            Puzzle tried = *this;
            if (!std::ranges::all_of(next, [&](Cell to) { return tried.link(cell, to); })
                || !tried.solve(index + 1))
                return false;
            _links = tried._links;
            return true;
        };
        switch (_missingLinks[index])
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
        while (line.back() != _field.pairs[pairIndex][1])
            for (const Cell next : _links[_field.grid.indexOf(line.back())])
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
        const int a = _field.grid.indexOf(from), b = _field.grid.indexOf(to);
        const int keptGroup = _groupOfCell[a], joinedGroup = _groupOfCell[b];
        const bool arePair = _pairOfGroup[a] != NONE && _pairOfGroup[a] == _pairOfGroup[b];
        const bool isAllowed = _pairOfGroup[keptGroup] == NONE || _pairOfGroup[joinedGroup] == NONE
            || _pairOfGroup[keptGroup] == _pairOfGroup[joinedGroup];
        const bool isTooShort =
            arePair && _links[a].empty() && _links[b].empty() && !_field.joinsWithoutPieces;
        if (_missingLinks[b] == 0 || keptGroup == joinedGroup || !isAllowed || isTooShort)
            return false;
        --_missingLinks[a];
        --_missingLinks[b];
        _links[a].push_back(to);
        _links[b].push_back(from);
        _pairOfGroup[keptGroup] = std::max(_pairOfGroup[keptGroup], _pairOfGroup[joinedGroup]);
        std::ranges::replace(_groupOfCell, joinedGroup, keptGroup);
        return true;
    }

    const PairLines::Field& _field;
    std::vector<int> _missingLinks;        // by cell
    std::vector<std::vector<Cell>> _links; // by cell
    std::vector<int> _groupOfCell;         // by cell; linked cells are in one group
    std::vector<int> _pairOfGroup;         // by group; NONE if it contains no endpoint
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

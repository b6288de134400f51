/*
 * Turns finger movements into lines on a grid. follow() splits a touch into begin(), draw() and
 * end(); draw() breaks the way since the last point into small steps and hands each cell to
 * enter(), which decides how the line changes. The pair being drawn is set by begin() and reset
 * when its line is joined or erased or the touch stops moving; until the next begin(), further
 * points change no line.
 */
#include "app/kit/PairLines.h"

#include "stage/touch/Walk.h"

#include <algorithm>
#include <utility>

PairLines::PairLines(Field field) : _field(std::move(field)), _lines(_field.pairs.size()) {}

PairLines::Change PairLines::follow(const stage::Touch& touch, const stage::Node& field)
{
    if (touch.began())
        return begin(touch.in(field)) ? Change::BEGUN : Change::NONE;
    Change change = Change::NONE;
    for (const stage::Point point : touch.wayIn(field))
        if (const Change latestChange = draw(point); latestChange != Change::NONE)
            change = latestChange;
    // Comes after drawing, so that the touch's last points still count.
    if (!touch.moved())
        end();
    return change;
}

bool PairLines::begin(stage::Point point)
{
    // Without this, a touch beside all ends could return true for the pair drawn before.
    end();
    _fingerPoint = point;
    const Cell cell = _field.grid.cellAt(point);
    for (int pair = 0; pair < static_cast<int>(_lines.size()); ++pair)
        if (std::ranges::count(_field.pairs[pair], cell))
        {
            _drawnPair = pair;
            _lines[pair] = {cell};
        }
    return _drawnPair.has_value();
}

PairLines::Change PairLines::draw(stage::Point point)
{
    // A quick finger skips cells: follow it in steps of a quarter cell.
    const float step = std::min(_field.grid.cellWidth, _field.grid.cellHeight) / 4;
    Change change = Change::NONE;
    // Moves _fingerPoint on even if no line is drawn. The pair is tested at each step, since
    // enter() may end the drawing midway.
    for (const stage::Point passedPoint :
         stage::pointsOnLine(std::exchange(_fingerPoint, point), point, step))
        if (const Change latestChange = _drawnPair ? enter(_field.grid.cellAt(passedPoint)) : Change::NONE;
            latestChange != Change::NONE)
            change = latestChange;
    return change;
}

PairLines::Change PairLines::enter(Cell cell)
{
    std::vector<Cell>& line = _lines[*_drawnPair];
    const Cell head = line.back();
    if (cell == head)
        return Change::NONE;
    if (!_field.grid.contains(cell))
    {
        line.clear();
        end();
        return Change::ERASED;
    }
    if (isEnd(cell))
    {
        const bool isAdjacent = _field.joinsDiagonally
            ? std::abs(cell.col - head.col) <= 1 && std::abs(cell.row - head.row) <= 1
            : cell.isBeside(head);
        // A line that holds just its first end has no pieces yet.
        const bool hasPieces = line.size() > 1 || _field.joinsWithoutPieces;
        if (cell != otherEnd(*_drawnPair) || !isAdjacent || !hasPieces)
            return Change::NONE;
        line.push_back(cell);
        end();
        return Change::JOINED;
    }
    if (const auto piece = std::ranges::find(line, cell); piece != line.end())
    {
        // A line of cells a, b, c, d that is entered again at b becomes a, b.
        line.erase(piece + 1, line.end());
        return Change::CUT_BACK;
    }
    if (!cell.isBeside(head) || !isFree(cell))
        return Change::NONE;
    line.push_back(cell);
    return Change::EXTENDED;
}

bool PairLines::isEnd(Cell cell) const
{
    return std::ranges::any_of(_field.pairs,
                               [cell](const auto& ends) { return std::ranges::count(ends, cell) > 0; });
}

bool PairLines::isFree(Cell cell) const
{
    return !isEnd(cell) && !std::ranges::count(_field.holes, cell)
        && std::ranges::none_of(_lines,
                                [cell](const auto& line) { return std::ranges::count(line, cell) > 0; });
}

Cell PairLines::otherEnd(int pair) const
{
    const auto& [first, second] = _field.pairs[pair];
    return _lines[pair].front() == first ? second : first;
}

bool PairLines::isJoined(int pair) const
{
    // An empty line must be ruled out first, as otherEnd() reads its front.
    return !_lines[pair].empty() && _lines[pair].back() == otherEnd(pair);
}

bool PairLines::isComplete() const
{
    for (int pair = 0; pair < static_cast<int>(_lines.size()); ++pair)
        if (!isJoined(pair))
            return false;
    // Ends and holes are not free, so this finds cells that a line still has to cover.
    for (int index = 0; index < _field.grid.size(); ++index)
        if (isFree(_field.grid.cellOf(index)))
            return false;
    return true;
}

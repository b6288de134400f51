/*
 * Keeps the colour of each cell in a flat vector that shares the grid's indices, with EMPTY for a
 * free cell. A flying ball is tested with stops(), gets its cell from nearestFreeCell() and enters
 * the field through put(). After that, burst() and then drop() gather cells through connectedTo(),
 * empty them and return them, so that the caller can take away the matching pictures.
 */
#include "app/activity/reasoning/ridorirovira/Field.h"

#include <algorithm>

namespace ridorirovira
{

Field::Field(int rows) : _rows(rows), _grid{{COLS, rows + 1}, 2 * RADIUS}
{
    clear();
}

void Field::clear()
{
    _colors.assign(_grid.size(), EMPTY);
}

bool Field::hasCell(Cell cell) const
{
    // Odd rows end at column 15, though the grid itself also has a column 16 there.
    return _grid.contains(cell) && (cell.row % 2 == 0 || cell.col < COLS - 1);
}

stage::Point Field::middleOf(Cell cell) const
{
    // Rows are about 41.6 apart rather than 48, so that balls half a cell to the side of each
    // other just touch: 24² + 41.57² = 48².
    return {_grid.middleOf(cell).x, RADIUS + VER_DISTANCE * static_cast<float>(cell.row)};
}

bool Field::stops(stage::Point ball) const
{
    constexpr float TOUCH_DISTANCE = 2 * RADIUS - 0.05f; // lets a ball fit between two others
    if (ball.y <= RADIUS)
        return true;
    for (int i = 0; i < _grid.size(); ++i)
        if (_colors[i] != EMPTY && (middleOf(_grid.cellOf(i)) - ball).length() < TOUCH_DISTANCE)
            return true;
    return false;
}

Cell Field::nearestFreeCell(stage::Point ball) const
{
    // Stays a default Cell if no cell is free.
    Cell nearest;
    float minDistance = 2 * WIDTH;
    for (int i = 0; i < _grid.size(); ++i)
    {
        const Cell cell = _grid.cellOf(i);
        const float distance = (middleOf(cell) - ball).length();
        if (hasCell(cell) && _colors[i] == EMPTY && distance < minDistance)
        {
            nearest = cell;
            minDistance = distance;
        }
    }
    return nearest;
}

std::vector<Cell> Field::burst(Cell cell)
{
    constexpr std::size_t MIN_GROUP = 3;
    auto group = connectedTo({cell}, true);
    if (group.size() < MIN_GROUP)
        return {};
    remove(group);
    return group;
}

std::vector<Cell> Field::drop()
{
    std::vector<Cell> topRow, looseBalls;
    for (int col = 0; col < COLS; ++col)
        if (colorOf({col, 0}) != EMPTY)
            topRow.push_back({col, 0});
    // Spreads from the top row through balls of any colour. What it doesn't reach is loose, so an
    // empty top row makes all balls fall.
    const auto heldBalls = connectedTo(std::move(topRow), false);
    for (int i = 0; i < _grid.size(); ++i)
        if (const Cell cell = _grid.cellOf(i);
            _colors[i] != EMPTY && std::ranges::find(heldBalls, cell) == heldBalls.end())
            looseBalls.push_back(cell);
    remove(looseBalls);
    return looseBalls;
}

std::vector<Cell> Field::connectedTo(std::vector<Cell> cells, bool isOneColor) const
{
    // The list grows while the loop walks it, hence the index: push_back() may move the elements.
    // The search for duplicates also ends the loop, since each cell can enter only once.
    for (std::size_t i = 0; i < cells.size(); ++i)
        for (const Cell neighbour : _grid.neighboursOf(cells[i]))
            if (colorOf(neighbour) != EMPTY && (!isOneColor || colorOf(neighbour) == colorOf(cells[i]))
                && std::ranges::find(cells, neighbour) == cells.end())
                cells.push_back(neighbour);
    return cells;
}

void Field::remove(const std::vector<Cell>& cells)
{
    for (const Cell cell : cells)
        put(cell, EMPTY);
}

} // namespace ridorirovira

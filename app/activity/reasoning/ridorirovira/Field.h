#pragma once

#include "app/kit/HexagonGrid.h"

namespace ridorirovira
{

// Balls that hang together, with the rules for which burst and which fall. The first row hangs on the
// ceiling. Below the last row is an extra one, for a ball that comes to rest too low.
class Field
{
public:
    static constexpr float RADIUS = 24;
    static constexpr int COLS = 17; // every other row has one cell less
    static constexpr float WIDTH = COLS * 2 * RADIUS;
    static constexpr float VER_DISTANCE = 1.7320508f * RADIUS; // from row to row

    explicit Field(int rows);

    void clear();
    bool hasCell(Cell cell) const;
    stage::Point middleOf(Cell cell) const;
    bool isInExtraRow(Cell cell) const { return cell.row >= _rows; }

    // Returns whether a flying ball has reached the ceiling or another ball.
    bool stops(stage::Point ball) const;
    Cell nearestFreeCell(stage::Point ball) const;
    void put(Cell cell, int color) { _colors[_grid.indexOf(cell)] = color; }
    // Removes the ball and those of its colour that hang together with it, if they are three or more.
    std::vector<Cell> burst(Cell cell);
    // Removes the balls that no longer hang on the ceiling.
    std::vector<Cell> drop();

private:
    static constexpr int EMPTY = -1;

    int colorOf(Cell cell) const { return _colors[_grid.indexOf(cell)]; }
    // Returns `cells` and those of all connected balls; with `isOneColor`, only of balls of the same colour.
    std::vector<Cell> connectedTo(std::vector<Cell> cells, bool isOneColor) const;
    void remove(const std::vector<Cell>& cells);

    int _rows;
    HexagonGrid _grid; // includes the extra row
    std::vector<int> _colors;
};

} // namespace ridorirovira

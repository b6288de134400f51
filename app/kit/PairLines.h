#pragma once

#include "app/kit/Grid.h"
#include "stage/touch/Touch.h"

#include <array>
#include <optional>
#include <vector>

// Lines that the finger draws from cell to cell, each to join a pair of ends: a rail, a pipe, a row of
// flowers. A line begins at one end, leads through the cells' sides, and is complete when the finger enters
// the other end from an adjacent cell. Going back over the line shortens it, leaving the field erases it. No
// cell holds two lines.
class PairLines
{
public:
    struct Field
    {
        Grid grid;
        std::vector<std::array<Cell, 2>> pairs;
        std::vector<Cell> holes;         // cells that no line can enter
        bool joinsWithoutPieces = false; // ends side by side can be joined directly, without a detour
        bool joinsDiagonally = true;     // an end can be entered from a cell that only meets its corner
    };
    // What a movement of the finger did to the line; of several changes, the last.
    enum class Change
    {
        NONE,
        BEGUN,
        EXTENDED,
        CUT_BACK,
        JOINED,
        ERASED
    };

    explicit PairLines(Field field);

    // Follows a touch on `field`, the object that shows the grid.
    Change follow(const stage::Touch& touch, const stage::Node& field);
    // begin(), draw() and end() together do what follow() does, for points in the grid's own coordinates.
    // begin() returns whether the point lies on an end. If so, the earlier line of that end's pair is erased.
    bool begin(stage::Point point);
    // Call draw() with each next point of the finger. The points may lie several cells apart.
    Change draw(stage::Point point);
    void end() { _drawnPair.reset(); }
    // The pair whose line follows the finger.
    std::optional<int> drawnPair() const { return _drawnPair; }

    const Field& field() const { return _field; }
    // The pair's line: the end from which it was drawn, its pieces and, once the pair is joined, the other
    // end.
    const std::vector<Cell>& line(int pair) const { return _lines[pair]; }
    bool isJoined(int pair) const;
    // Returns whether all pairs are joined and no cell is free.
    bool isComplete() const;

private:
    Change enter(Cell cell);
    bool isEnd(Cell cell) const;
    bool isFree(Cell cell) const;
    Cell otherEnd(int pair) const;

    Field _field;
    std::vector<std::vector<Cell>> _lines;
    std::optional<int> _drawnPair;
    stage::Point _fingerPoint;
};

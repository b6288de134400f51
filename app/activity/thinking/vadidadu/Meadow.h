#pragma once

#include "app/kit/Grid.h"
#include "stage/data/Json.h"

#include <vector>

namespace vadidadu
{

// What lies in a cell.
struct Tile
{
    enum Kind
    {
        HOLE,
        GROUND, // the only kind that pieces can be laid on
        STONE,
        GOAL,
        CROSS,
        LAVA,
        ARROW,
        ESCALATOR
    };
    Kind kind = HOLE;
    Direction way = Direction::RIGHT; // in which an arrow or an escalator leads

    static Tile ofCode(int code); // a code of the data document
    // True when the dog can go there.
    bool isOpen() const { return kind != HOLE && kind != STONE; }
};

// A level: its tiles, and where the dog begins.
class Meadow
{
public:
    explicit Meadow(const stage::Json& level);

    const GridSize& grid() const { return _grid; }
    // Returns a hole for cells outside the grid.
    Tile at(Cell cell) const { return _grid.contains(cell) ? _tiles[_grid.indexOf(cell)] : Tile{}; }
    void set(Cell cell, Tile tile) { _tiles[_grid.indexOf(cell)] = tile; }

    Cell start() const { return _start; }
    Direction startWay() const { return _startWay; }

private:
    GridSize _grid;
    std::vector<Tile> _tiles;
    Cell _start;
    Direction _startWay = Direction::RIGHT;
};

} // namespace vadidadu

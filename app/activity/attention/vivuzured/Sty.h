#pragma once

#include "app/kit/Grid.h"
#include "stage/data/Json.h"

#include <vector>

namespace vivuzured
{

// Piggies on a grid. A piggy that is leapt over disappears. The level is won when only one remains.
class Sty
{
public:
    enum Tile // numbered as in the data of the levels
    {
        EMPTY_TILE = 0,
        JUMP_TILE = 1,     // leaps over one piggy, to the tile behind it
        SLEEP_TILE = 2,    // stays where it is
        ONEMOVE_TILE = 3,  // takes one step and falls asleep
        ONESLEEP_TILE = 4, // has taken its step, and sleeps
        TELEPORT_TILE = 5, // leaps over all piggies that stand in a row
        OBSTACLE_TILE = 9  // is no piggy, and nobody gets over it
    };

    // `level`: {cols, rows, layout: [[col, row, tile], ...]}
    explicit Sty(const stage::Json& level);

    GridSize size() const { return _size; }
    Tile operator[](Cell cell) const { return _tiles[_size.indexOf(cell)]; }
    bool hasPiggy(Cell cell) const;
    int piggyCount() const;

    // The cells to which a piggy can go.
    std::vector<Cell> targets(Cell piggy) const;
    bool canAnyMove() const;
    // Moves a piggy to one of its targets. Removes the piggies it has leapt over and returns their cells.
    std::vector<Cell> move(Cell piggy, Cell target);

private:
    GridSize _size;
    std::vector<Tile> _tiles;
};

} // namespace vivuzured

#pragma once

#include "app/kit/Grid.h"
#include "stage/data/Json.h"

#include <array>
#include <vector>

namespace doubledelivery
{

// A small town from above, in cells. Two riders follow the same commands, each as far as it can. Cars are
// parked all along the upper row, except in two free parking spaces.
class Streets
{
public:
    struct Rider
    {
        Cell cell;
        Direction direction = Direction::UP;
    };
    struct Bumper
    {
        Cell cell;
        int hitsLeft = 0; // until the bumper breaks
    };

    // {cols, rows, riders: [[col, row, direction], ...], seats: [col, col], bumpers: [[col, row, hits], ...]}
    // `seats` are the columns of the free parking spaces. Directions count clockwise from 0, which is up.
    explicit Streets(const stage::Json& level);

    GridSize size() const { return _size; }
    const std::array<Rider, 2>& riders() const { return _riders; }
    const std::vector<Bumper>& bumpers() const { return _bumpers; }
    bool isParkingSpace(Cell cell) const;

    // Turns both riders to `direction` and moves each one cell, unless something is in its way. A bumper in
    // the way takes a hit. Returns whether any rider moved.
    bool move(Direction direction);
    // Returns whether a rider stands in each of the free parking spaces.
    bool areRidersParked() const;

private:
    bool isFree(Cell cell) const;
    void hitBumperAt(Cell cell);

    GridSize _size;
    std::array<Rider, 2> _riders;
    std::array<int, 2> _parkingCols; // columns of the free parking spaces
    std::vector<Bumper> _bumpers;
};

} // namespace doubledelivery

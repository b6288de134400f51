#pragma once

#include "app/kit/Grid.h"
#include "stage/data/Json.h"

#include <vector>

namespace parkinglot
{

// A car park full of cars, each of which can only go forwards and backwards. The first one is the player's.
// In one row the right wall has a gap, into which a car can move by one cell.
class Lot
{
public:
    struct Car
    {
        Cell cell; // the upper left cell under the car
        int length = 2;
        Direction direction = Direction::RIGHT;

        bool isAcross() const { return stepTo(direction).row == 0; }
        // The number of cells between the car and the left or upper wall.
        int offset() const { return isAcross() ? cell.col : cell.row; }
        Cell cellAt(int offset) const { return isAcross() ? Cell{offset, cell.row} : Cell{cell.col, offset}; }
    };
    struct Reach
    {
        int from = 0;
        int to = 0;
    };

    // {cols, rows, exit: the gap's row, cars: [[col, row, length, "R", "D", "L" or "U"], ...]}
    explicit Lot(const stage::Json& level);

    GridSize size() const { return _size; }
    Cell gap() const { return _gap; }
    const std::vector<Car>& cars() const { return _cars; }

    // The lowest and the highest offset that a car can reach.
    Reach reachOf(int carIndex) const;
    void moveTo(int carIndex, int offset) { _cars[carIndex].cell = _cars[carIndex].cellAt(offset); }
    bool isSolved() const;

private:
    bool isFree(Cell cell) const;

    GridSize _size;
    Cell _gap;
    std::vector<Car> _cars;
};

} // namespace parkinglot

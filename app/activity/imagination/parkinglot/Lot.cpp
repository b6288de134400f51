/*
 * Reads a car park from its level data and answers how far a car can slide and whether the first
 * car has entered the gap. Each query checks the cars' current cells, so a move made with `moveTo`
 * counts at once.
 */
#include "app/activity/imagination/parkinglot/Lot.h"

#include <algorithm>
#include <string_view>

using stage::Json;

namespace parkinglot
{

// `_gap` reads `_size`, so `_size` has to stay declared before it in the class.
Lot::Lot(const Json& level)
    : _size{level["cols"].integer(), level["rows"].integer()}, _gap{_size.cols, level["exit"].integer()}
{
    constexpr std::string_view DIRECTION_LETTERS = "RDLU"; // in Direction's order
    for (const Json& car : level["cars"].items())
        _cars.push_back({{car[0].integer(), car[1].integer()},
                         car[2].integer(),
                         static_cast<Direction>(DIRECTION_LETTERS.find(car[3].text()))});
}

Lot::Reach Lot::reachOf(int carIndex) const
{
    const Car& movingCar = _cars[carIndex];
    Reach reach = {movingCar.offset(), movingCar.offset()};
    // A car doesn't block itself, as the tested cell lies just outside it: with offset 2 and
    // length 2, the loops begin at cells 1 and 4.
    while (isFree(movingCar.cellAt(reach.from - 1)))
        --reach.from;
    while (isFree(movingCar.cellAt(reach.to + movingCar.length)))
        ++reach.to;
    return reach;
}

bool Lot::isSolved() const
{
    const Car& playersCar = _cars.front();
    // With the gap in column 6, a car of length 2 is out at offset 5, since 5 + 2 > 6; at offset 4
    // it only touches the wall.
    return playersCar.cell.row == _gap.row && playersCar.cell.col + playersCar.length > _gap.col;
}

bool Lot::isFree(Cell cell) const
{
    const auto covers = [cell](const Car& car)
    {
        const Cell offset = cell - car.cell;
        return car.isAcross() ? offset.row == 0 && offset.col >= 0 && offset.col < car.length
                              : offset.col == 0 && offset.row >= 0 && offset.row < car.length;
    };
    // The gap lies one column beyond the grid, so it needs a test of its own.
    return (_size.contains(cell) || cell == _gap) && std::ranges::none_of(_cars, covers);
}

} // namespace parkinglot

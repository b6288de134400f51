/*
 * Holds the rules of the town, without any drawing. move() turns both riders, advances those whose
 * next cell isFree() allows, and lets the others hit what is ahead. Broken bumpers stay in the
 * list with 0 hits left, so indices into bumpers() remain valid.
 */
#include "app/activity/imagination/doubledelivery/Streets.h"

#include <algorithm>

using stage::Json;

namespace doubledelivery
{

Streets::Streets(const Json& level)
    : _size{level["cols"].integer(), level["rows"].integer()}, _parkingCols{level["seats"][0].integer(),
                                                                            level["seats"][1].integer()}
{
    for (std::size_t i = 0; i < _riders.size(); ++i)
    {
        const Json& rider = level["riders"][i];
        _riders[i] = {{rider[0].integer(), rider[1].integer()}, turned(Direction::UP, rider[2].integer())};
    }
    for (const Json& bumper : level["bumpers"].items())
        _bumpers.push_back({{bumper[0].integer(), bumper[1].integer()}, bumper[2].integer()});
}

bool Streets::isParkingSpace(Cell cell) const
{
    return cell.row == 0 && std::ranges::find(_parkingCols, cell.col) != _parkingCols.end();
}

bool Streets::move(Direction direction)
{
    const auto ridersBefore = _riders;
    for (Rider& rider : _riders)
    {
        rider.direction = direction;
        // Riders don't block each other, so both may end up in the same cell.
        if (const Cell next = rider.cell + stepTo(direction); isFree(next))
            rider.cell = next;
    }
    // Bumpers are hit after both riders have moved, so one that breaks lets nobody through in this step.
    bool hasMoved = false;
    // Two riders in one cell that push against the same bumper both hit it: 3 hits left become 1.
    for (std::size_t i = 0; i < _riders.size(); ++i)
        if (_riders[i].cell != ridersBefore[i].cell)
            hasMoved = true;
        else
            hitBumperAt(_riders[i].cell + stepTo(direction));
    return hasMoved;
}

bool Streets::areRidersParked() const
{
    const auto [first, second] = _riders;
    // As riders can share a cell, the last comparison is what rules out two riders in one parking
    // space.
    return isParkingSpace(first.cell) && isParkingSpace(second.cell) && first.cell != second.cell;
}

bool Streets::isFree(Cell cell) const
{
    const auto isBlocked = [cell](const Bumper& bumper)
    { return bumper.cell == cell && bumper.hitsLeft > 0; };
    return _size.contains(cell) && (cell.row > 0 || isParkingSpace(cell))
        && std::ranges::none_of(_bumpers, isBlocked);
}

void Streets::hitBumperAt(Cell cell)
{
    for (Bumper& bumper : _bumpers)
        if (bumper.cell == cell && bumper.hitsLeft > 0)
            --bumper.hitsLeft;
}

} // namespace doubledelivery

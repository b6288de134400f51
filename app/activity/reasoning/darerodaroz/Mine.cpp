/*
 * Keeps the robot's tile and the crystals that are left; a fetch changes both, so the next test of
 * reach starts from the new tile.
 */
#include "app/activity/reasoning/darerodaroz/Mine.h"

#include <algorithm>

using namespace stage;

namespace darerodaroz
{

namespace
{

Cell cellOf(const Json& pair)
{
    return {pair[0].integer() - 1, pair[1].integer() - 1};
}

} // namespace

Mine::Mine(const LevelData& level) : _robot(cellOf(level["robot"]))
{
    for (const Json& crystal : level["crystals"].items())
        _crystals.push_back(cellOf(crystal));
}

void Mine::fetch(Cell crystal)
{
    // A crystal on the robot's own tile has no direction, and the robot stays.
    if (const auto direction = directionTo(crystal))
        _robot = crystal - stepTo(*direction);
    std::erase(_crystals, crystal);
}

std::optional<Direction> Mine::wayOut() const
{
    // If several ways are free, the first in this order wins.
    for (const Direction direction : {Direction::LEFT, Direction::RIGHT, Direction::UP, Direction::DOWN})
        if (std::ranges::none_of(_crystals, [&](Cell crystal) { return directionTo(crystal) == direction; }))
            return direction;
    return {};
}

} // namespace darerodaroz

#pragma once

#include "app/kit/Grid.h"
#include "app/view/base/ActivityDocument.h"

#include <optional>
#include <vector>

namespace darerodaroz
{

// A mine floor with a robot that fetches crystals. To fetch one, the robot runs along a row or a column, over
// any other crystals on the way, and ends up on the tile in front of the one that it has fetched.
class Mine
{
public:
    static constexpr Grid FLOOR{{8, 6}, 128};

    // Reads a level of the data document: {robot: [col, row], crystals: [[col, row], ...]}, counted from 1.
    explicit Mine(const LevelData& level);

    Cell robot() const { return _robot; }
    const std::vector<Cell>& crystals() const { return _crystals; }

    // The direction from the robot to a crystal; nothing when that is out of reach or on the robot's tile.
    std::optional<Direction> directionTo(Cell crystal) const { return directionOf(crystal - _robot); }
    bool canReach(Cell crystal) const { return crystal == _robot || directionTo(crystal); }
    void fetch(Cell crystal);

    // A direction in which the robot can leave the floor without meeting a crystal, if there is one.
    std::optional<Direction> wayOut() const;

private:
    Cell _robot;
    std::vector<Cell> _crystals; // those not fetched yet
};

} // namespace darerodaroz

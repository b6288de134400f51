#pragma once

#include "app/kit/Grid.h"
#include "app/view/base/ActivityDocument.h"

#include <optional>
#include <vector>

namespace darerodaroz
{

// A mine floor with a robot that fetches crystals. It runs along a row or a column to the crystal it is sent
// for, over any other crystals in between, and stops on the tile in front of it.
class Mine
{
public:
    static constexpr Grid FLOOR{{8, 6}, 128};

    // Reads a level of the data document: {robot: [col, row], crystals: [[col, row], ...]}, counted from 1.
    explicit Mine(const LevelData& level);

    Cell robot() const { return _robot; }
    const std::vector<Cell>& crystals() const { return _crystals; }

    // The direction to run for a crystal; nothing when it is out of reach or on the robot's tile.
    std::optional<Direction> directionTo(Cell crystal) const { return directionOf(crystal - _robot); }
    bool canReach(Cell crystal) const { return crystal == _robot || directionTo(crystal); }
    void fetch(Cell crystal);

    // A way off the floor that meets no crystal, if there is one.
    std::optional<Direction> wayOut() const;

private:
    Cell _robot;
    std::vector<Cell> _crystals; // that are left
};

} // namespace darerodaroz

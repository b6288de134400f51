#pragma once

#include "app/kit/Grid.h"
#include "app/kit/Ring.h"
#include "stage/base/Random.h"

#include <deque>

namespace snake
{

// The cells on which the snake creeps, one per step, and what lies on them: an apple, and stones. Each new
// apple brings another stone. The snake dies when it hits the edge, a stone or itself.
class Field
{
public:
    static constexpr Grid GRID{24, 16, 32};
    enum class StepResult
    {
        MOVED,
        ATE,
        DIED // without moving
    };

    explicit Field(stage::Random& random);

    // Puts a short snake in the middle, facing in a random direction.
    void restart();
    StepResult step();
    // Turns the snake left or right, towards a point that lies at `offset` from its head.
    void turnTowards(stage::Point offset);

    const std::deque<Cell>& snake() const { return _snake; } // the head comes first
    Direction direction() const { return _direction; }       // of the next step
    Cell apple() const { return _apple; }
    const std::vector<Cell>& stones() const { return _stones; }

private:
    void placeItems();
    Cell findFreeCell();

    stage::Random& _random;
    Ring<Cell> _shuffledCells;
    std::deque<Cell> _snake;
    Direction _direction = Direction::RIGHT;
    int _growth = 0; // steps for which the tail stays where it is
    Cell _apple;
    std::vector<Cell> _stones;
};

} // namespace snake

#pragma once

#include "app/activity/thinking/vadidadu/Meadow.h"

namespace vadidadu
{

// The dog's way over a meadow: straight on, and to the right where it can't go on. It looks at the tiles
// again with each step, so what is laid meanwhile counts.
class Walk
{
public:
    enum class Step
    {
        TURN,
        HOP,
        LAND, // on a tile that gives way
        RIDE,
        WIN,
        LOSE
    };
    static double secondsOf(Step step);

    explicit Walk(const Meadow& meadow) : _meadow(meadow), _cell(meadow.start()), _facing(meadow.startWay())
    {
    }

    // Takes and returns the next step. cell() and facing() already include it.
    Step next();
    Cell cell() const { return _cell; }
    Direction facing() const { return _facing; }

private:
    Step turn();
    bool tryEnter(Cell cell);

    const Meadow& _meadow;
    Cell _cell;
    Direction _facing;
    bool _hasEntered = false; // a cell whose tile has yet to act
};

} // namespace vadidadu

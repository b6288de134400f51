#pragma once

#include "app/activity/thinking/vadidadu/Meadow.h"

namespace vadidadu
{

// The dog's way over a meadow: straight on, and to the right where it can't go on. It looks at the tiles anew
// with each step, so what is laid meanwhile counts.
class Walk
{
public:
    enum class Step
    {
        TURN,
        HOP,
        LAND, // on what gives way under it
        RIDE,
        WIN,
        LOSE
    };
    static double secondsOf(Step step);

    explicit Walk(const Meadow& meadow) : _meadow(meadow), _cell(meadow.start()), _facing(meadow.startWay())
    {
    }

    // What the dog does now. Its cell and its way are those after it.
    Step next();
    Cell cell() const { return _cell; }
    Direction facing() const { return _facing; }

private:
    Step turn();
    bool enter(Cell cell);

    const Meadow& _meadow;
    Cell _cell;
    Direction _facing;
    bool _hasEntered = false; // a cell whose tile has yet to act
};

} // namespace vadidadu

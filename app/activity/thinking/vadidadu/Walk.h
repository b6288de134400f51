#pragma once

#include "app/activity/thinking/vadidadu/Meadow.h"

namespace vadidadu
{

// The dog's way over a meadow. The dog walks straight on, and turns right where it can't. Each step looks at
// the tiles again, so pieces that are laid during the walk count, too.
class Walk
{
public:
    enum class Step
    {
        TURN,
        HOP,
        LAND, // on a plain tile, which sinks a little and rises again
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
    bool _hasEntered = false; // a new cell, whose tile next() has yet to apply
};

} // namespace vadidadu

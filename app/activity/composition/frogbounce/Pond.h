#pragma once

#include "app/activity/composition/shared/MatchThree.h"

#include <array>

namespace frogbounce
{

// The frogs in the pond, and beside it a queue of one frog for each row. A waiting frog takes the place of
// a frog in its row if that lines up three of a kind; then the queue closes up. A frog is stored as its kind.
class Pond
{
public:
    static constexpr int COLS = 8, ROWS = 5, KIND_COUNT = 6;

    Pond(stage::Random& random, composition::MatchThree::Listener& listener);

    // Deals a pond without a line, and a queue of which at least one frog can jump to make one.
    void deal();
    int at(Cell cell) const { return _match.pieces().at(cell); }
    int waitingKind(int row) const { return _queue[row]; }
    bool hasMove() const;
    bool isQuiet() const { return _match.isQuiet(); }
    // How many frogs leave when the waiting frog jumps to that cell; 0 where it has to jump back.
    int countLeaving(Cell cell) const
    {
        return static_cast<int>(_match.linesWith(cell, _queue[cell.row]).size());
    }

    // Lets the waiting frog jump to that cell. Returns false if it has to jump back.
    bool jump(Cell cell);
    // Moves the frogs waiting below `row` up by one, and adds one at the end whose kind may complete a line.
    void advanceQueue(int row);

    void advance(double seconds) { _match.advance(seconds); }

private:
    int matchableKind() const;

    composition::MatchThree _match;
    Ring<int> _pool; // from which a deal fills the queue
    std::array<int, ROWS> _queue = {};
};

} // namespace frogbounce

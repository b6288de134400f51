#pragma once

#include "app/kit/PieceGrid.h"
#include "app/kit/Ring.h"

#include <functional>
#include <vector>

namespace composition
{

// A board full of pieces on which lines of three or more of one kind vanish. The pieces above them fall, and
// new ones drop in. If that makes new lines, they vanish, too. The move ends when no line is left.
//
// This class draws nothing: advance() advances its time and tells the Listener what happens. While advance()
// isn't called, in a pause or after the end of a run, the board stands still.
class MatchThree
{
public:
    static constexpr double REPLACE_TIME = 0.5;
    static constexpr double DISAPPEAR_TIME = 0.3;
    static constexpr double FALLING_TIME = 0.3;
    static constexpr double INTERVAL_TIME = 0.2; // of rest between two steps of a move
    static constexpr double DELAY_TIME = 0.05;   // between two pieces that drop in

    struct Listener
    {
        virtual ~Listener() = default;
        virtual void onVanish(const std::vector<Cell>& cells) = 0; // no cell occurs twice
        virtual void onFall(Cell from, Cell to) = 0;
        virtual void onRefill() {}
        virtual void onDropIn(Cell cell, int kind, double delay) = 0; // from above the board
        virtual void onMoveEnd() = 0;
    };

    // `kindCount` must be at least 3: with 2 kinds, deal() never ends if both would make a line in a cell.
    MatchThree(int cols, int rows, int kindCount, stage::Random& random, Listener& listener);

    // Deals a new board without a line.
    void deal();
    const PieceGrid& pieces() const { return _pieces; }
    bool makesLine(Cell cell, int kind) const { return !linesWith(cell, kind).empty(); }
    // The cells that would vanish if a piece of this kind were in this cell; empty if it made no line.
    std::vector<Cell> linesWith(Cell cell, int kind) const;
    bool isQuiet() const { return _steps.empty(); }

    // exchange() and replace() begin a move only if it makes a line. Otherwise, they return false.
    bool exchange(Cell cell, Cell other);
    bool replace(Cell cell, int kind);

    void advance(double seconds);

private:
    struct Step
    {
        double time;
        std::function<void()> run;
    };

    void after(double seconds, std::function<void()> run);
    std::vector<Cell> linesThrough(Cell cell) const { return linesWith(cell, _pieces.at(cell)); }
    void removeLines(Cell cell);
    void remove(const std::vector<Cell>& cells);
    void letFall();
    void refill();
    void removeAllLines();

    PieceGrid _pieces;
    Ring<int> _pool;
    Listener& _listener;
    double _time = 0;
    std::vector<Step> _steps; // sorted by time; those at the same time in the order they were added
};

} // namespace composition

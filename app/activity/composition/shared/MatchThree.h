#pragma once

#include "app/kit/PieceGrid.h"
#include "app/kit/Ring.h"

#include <functional>
#include <vector>

namespace composition
{

// A board full of pieces on which lines of three and more of one kind vanish. What lies above falls, and new
// pieces drop in. If that makes new lines, they vanish, too, until the board is quiet and the move has ended.
//
// It shows nothing: advance() moves its time on and tells the Listener what happens. Without advance(), in a
// pause or at the end of a run, it stands still.
class MatchThree
{
public:
    static constexpr double REPLACE_TIME = 0.5;
    static constexpr double DISAPPEAR_TIME = 0.3;
    static constexpr double FALLING_TIME = 0.3;
    static constexpr double INTERVAL_TIME = 0.2; // of rest between two steps
    static constexpr double DELAY_TIME = 0.05;   // between two pieces that drop in

    struct Listener
    {
        virtual ~Listener() = default;
        virtual void onVanish(const std::vector<Cell>& cells) = 0; // the cells of one removal, none twice
        virtual void onFall(Cell from, Cell to) = 0;
        virtual void onRefill() {}
        virtual void onDropIn(Cell cell, int kind, double delay) = 0; // from above the board
        virtual void onMoveEnd() = 0;
    };

    // `kindCount` is at least 3: with fewer, each kind might make a line in a cell, and deal() might not end.
    MatchThree(int cols, int rows, int kindCount, stage::Random& random, Listener& listener);

    // Deals a new board without a line.
    void deal();
    const PieceGrid& pieces() const { return _pieces; }
    bool makesLine(Cell cell, int kind) const { return !linesWith(cell, kind).empty(); }
    // The cells that would vanish with a piece of that kind in that cell; empty if it makes no line.
    std::vector<Cell> linesWith(Cell cell, int kind) const;
    bool isQuiet() const { return _steps.empty(); }

    // Each of these begins a move if it makes a line; otherwise it changes nothing and returns false.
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
    std::vector<Step> _steps; // sorted by time, then in the order they were planned
};

} // namespace composition

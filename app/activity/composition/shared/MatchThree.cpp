/*
 * Runs the rules of a board as a queue of timed steps. A move that makes a line changes the grid
 * at once and schedules a removal; each removal schedules a fall and a refill, and each refill
 * schedules new checks for lines. advance() runs the steps that are due, and the move is over when
 * a step leaves the queue empty.
 */
#include "app/activity/composition/shared/MatchThree.h"

namespace composition
{

namespace
{

constexpr Cell ALONG_ROW = {1, 0}, ALONG_COLUMN = {0, 1};
constexpr std::size_t MIN_LINE_LENGTH = 3;

} // namespace

MatchThree::MatchThree(int cols, int rows, int kindCount, stage::Random& random, Listener& listener)
    : _pieces(cols, rows), _listener(listener)
{
    // Rounds up, so that the pool holds at least three boards of pieces: 64 cells and 5 kinds give
    // (192 + 4) / 5 = 39 of each kind, 195 in all.
    const int piecesPerKind = (3 * _pieces.size() + kindCount - 1) / kindCount;
    _pool = Ring(shuffledKinds(piecesPerKind * kindCount, kindCount, random));
}

void MatchThree::deal()
{
    _steps.clear();
    _pieces.clear();
    for (int index = 0; index < _pieces.size(); ++index)
    {
        const Cell cell = _pieces.cellOf(index);
        int kind = _pool.next();
        while (makesLine(cell, kind))
            kind = _pool.next();
        _pieces.put(cell, kind);
    }
}

std::vector<Cell> MatchThree::linesWith(Cell cell, int kind) const
{
    PieceGrid changedPieces = _pieces;
    changedPieces.put(cell, kind);
    std::vector<Cell> cells;
    // Skipping the first cell of the second line relies on lineThrough() returning `cell` first. A
    // row of 3 crossing a column of 4 gives 6 cells.
    for (const Cell axis : {ALONG_ROW, ALONG_COLUMN})
        if (const auto line = changedPieces.lineThrough(cell, axis); line.size() >= MIN_LINE_LENGTH)
            cells.insert(cells.end(), line.begin() + !cells.empty(), line.end()); // adds `cell` only once
    return cells;
}

bool MatchThree::exchange(Cell cell, Cell other)
{
    const int kind = _pieces.at(cell), otherKind = _pieces.at(other);
    const auto put = [this, cell, other](int newKind, int newOtherKind)
    {
        _pieces.put(cell, newKind);
        _pieces.put(other, newOtherKind);
    };
    // The swap is made on the board first because each check must see both pieces in their new
    // cells. It is undone if neither makes a line.
    put(otherKind, kind);
    if (linesThrough(cell).empty() && linesThrough(other).empty())
    {
        put(kind, otherKind);
        return false;
    }
    // Both steps have the same time and run in this order. If the first removal breaks the other
    // line, the second finds nothing to do.
    for (const Cell movedCell : {cell, other})
        after(REPLACE_TIME + INTERVAL_TIME, [this, movedCell] { removeLines(movedCell); });
    return true;
}

bool MatchThree::replace(Cell cell, int kind)
{
    if (!makesLine(cell, kind))
        return false;
    _pieces.put(cell, kind);
    after(INTERVAL_TIME, [this, cell] { removeLines(cell); });
    return true;
}

void MatchThree::after(double seconds, std::function<void()> run)
{
    const double time = _time + seconds;
    const auto laterStep = std::ranges::upper_bound(_steps, time, {}, &Step::time);
    _steps.insert(laterStep, {time, std::move(run)});
}

void MatchThree::advance(double seconds)
{
    const double endTime = _time + seconds;
    while (!_steps.empty() && _steps.front().time <= endTime)
    {
        // The step leaves the queue before it runs, since run() may insert new steps and isQuiet()
        // mustn't count this one.
        const Step step = std::move(_steps.front());
        _steps.erase(_steps.begin());
        // after() counts from the time the step was due, not from the end of the frame, so one
        // long advance() keeps the same schedule as many short ones.
        _time = step.time;
        step.run();
        if (isQuiet())
            _listener.onMoveEnd();
    }
    _time = endTime;
}

// Removes the lines through a cell, if any are left: another removal may have taken some of their pieces.
void MatchThree::removeLines(Cell cell)
{
    if (const auto cells = linesThrough(cell); !cells.empty())
        remove(cells);
}

void MatchThree::remove(const std::vector<Cell>& cells)
{
    for (const Cell cell : cells)
        _pieces.take(cell);
    after(DISAPPEAR_TIME + INTERVAL_TIME, [this] { letFall(); });
    after(DISAPPEAR_TIME + FALLING_TIME + 2 * INTERVAL_TIME, [this] { refill(); });
    _listener.onVanish(cells);
}

void MatchThree::letFall()
{
    for (const auto& [from, to] : _pieces.letFall())
        _listener.onFall(from, to);
}

void MatchThree::refill()
{
    _listener.onRefill();
    double delay = 0;
    for (const Cell cell : _pieces.gaps())
    {
        // Unlike deal(), this takes whatever kind comes next, so new lines can arise.
        _pieces.put(cell, _pool.next());
        _listener.onDropIn(cell, _pieces.at(cell), delay);
        delay += DELAY_TIME;
        // `delay` already includes the next piece's interval: the third piece drops in after 0.1
        // s, and its line goes at 0.3 + 0.15 + 0.05 = 0.5 s.
        if (!linesThrough(cell).empty())
            after(FALLING_TIME + delay + DELAY_TIME, [this, cell] { removeLines(cell); });
    }
    // Scheduled even if no line was made, so the queue isn't empty before this last check.
    after(FALLING_TIME + delay + DELAY_TIME + INTERVAL_TIME, [this] { removeAllLines(); });
}

void MatchThree::removeAllLines()
{
    // Collects all cells before taking any, so that crossing lines vanish together.
    std::vector<Cell> cells;
    for (int index = _pieces.size() - 1; index >= 0; --index)
        if (const Cell cell = _pieces.cellOf(index); !linesThrough(cell).empty())
            cells.push_back(cell);
    if (!cells.empty())
        remove(cells);
}

} // namespace composition

#include "app/activity/composition/frogbounce/Pond.h"

#include <algorithm>

namespace frogbounce
{

Pond::Pond(stage::Random& random, composition::MatchThree::Listener& listener)
    : _match(COLS, ROWS, KIND_COUNT, random, listener),
      _pool(shuffledKinds(3 * COLS * ROWS, KIND_COUNT, random))
{
}

void Pond::deal()
{
    do
    {
        _match.deal();
        for (int& kind : _queue)
            kind = _pool.next();
        _queue.back() = matchableKind();
    } while (!hasMove());
}

bool Pond::hasMove() const
{
    const GridSize grid{COLS, ROWS};
    for (int index = 0; index < grid.size(); ++index)
        if (const Cell cell = grid.cellOf(index); _match.makesLine(cell, _queue[cell.row]))
            return true;
    return false;
}

bool Pond::jump(Cell cell)
{
    return _match.replace(cell, _queue[cell.row]);
}

void Pond::advanceQueue(int row)
{
    std::shift_left(_queue.begin() + row, _queue.end(), 1);
    _queue.back() = matchableKind();
}

// Returns the kind of two like frogs in the lowest row, side by side or with one frog between them. If there
// are none, the kind of two like frogs one above the other in the lowest three rows; otherwise, any kind.
int Pond::matchableKind() const
{
    constexpr int LOWEST_ROW = ROWS - 1, ROW_ABOVE_LOWEST = ROWS - 2;
    const auto hasLikeAt = [this](Cell cell, const auto&... steps)
    { return ((at(cell + steps) == at(cell)) || ...); };
    for (int col = 0; col < COLS; ++col)
        if (hasLikeAt({col, LOWEST_ROW}, Cell{-2, 0}, Cell{-1, 0}, Cell{1, 0}, Cell{2, 0}))
            return at({col, LOWEST_ROW});
    for (int col = 0; col < COLS; ++col)
        if (hasLikeAt({col, ROW_ABOVE_LOWEST}, Cell{0, -1}, Cell{0, 1}))
            return at({col, ROW_ABOVE_LOWEST});
    return at({COLS - 1, ROW_ABOVE_LOWEST});
}

} // namespace frogbounce

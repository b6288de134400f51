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
    const GridSize pond{COLS, ROWS};
    for (int index = 0; index < pond.size(); ++index)
        if (const Cell cell = pond.cellOf(index); _match.makesLine(cell, _queue[cell.row]))
            return true;
    return false;
}

bool Pond::jump(Cell cell)
{
    return _match.replace(cell, _queue[cell.row]);
}

void Pond::closeUp(int row)
{
    std::shift_left(_queue.begin() + row, _queue.end(), 1);
    _queue.back() = matchableKind();
}

// The kind of a pair in the lowest row, adjacent or one apart; else of a vertical pair in the lowest three
// rows; else any.
int Pond::matchableKind() const
{
    constexpr int LOWEST = ROWS - 1, ABOVE_LOWEST = ROWS - 2;
    const auto isLike = [this](Cell cell, const auto&... steps)
    { return ((at(cell + steps) == at(cell)) || ...); };
    for (int col = 0; col < COLS; ++col)
        if (isLike({col, LOWEST}, Cell{-2, 0}, Cell{-1, 0}, Cell{1, 0}, Cell{2, 0}))
            return at({col, LOWEST});
    for (int col = 0; col < COLS; ++col)
        if (isLike({col, ABOVE_LOWEST}, Cell{0, -1}, Cell{0, 1}))
            return at({col, ABOVE_LOWEST});
    return at({COLS - 1, ABOVE_LOWEST});
}

} // namespace frogbounce

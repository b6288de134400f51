#include "app/activity/imagination/snake/Field.h"

#include <algorithm>

namespace snake
{

namespace
{

constexpr int START_LENGTH = 3;
constexpr int GROWTH_PER_APPLE = 3;

bool contains(const auto& cells, Cell cell)
{
    return std::ranges::find(cells, cell) != cells.end();
}

std::vector<Cell> shuffledCells(stage::Random& random)
{
    constexpr int MARGIN = 2;
    std::vector<Cell> cells;
    for (int row = MARGIN; row < Field::GRID.rows - MARGIN; ++row)
        for (int col = MARGIN; col < Field::GRID.cols - MARGIN; ++col)
            cells.push_back({col, row});
    random.shuffle(cells);
    return cells;
}

} // namespace

Field::Field(stage::Random& random) : _random(random), _shuffledCells(shuffledCells(random))
{
    restart();
}

void Field::restart()
{
    _direction = DIRECTIONS[_random.below(4)];
    _growth = 0;
    _snake = {{GRID.cols / 2, GRID.rows / 2}};
    while (_snake.size() < START_LENGTH)
        _snake.push_back(_snake.back() - stepTo(_direction));
    _stones.clear();
    placeItems();
}

Field::StepResult Field::step()
{
    const Cell next = _snake.front() + stepTo(_direction);
    const bool isEating = next == _apple;
    if (isEating)
        _growth = GROWTH_PER_APPLE;
    // The head may enter the tail's last cell: the tail leaves it in the same step, unless the snake grows.
    const auto end = _snake.end() - (_growth > 0 ? 0 : 1);
    if (!GRID.contains(next) || contains(_stones, next) || std::find(_snake.begin(), end, next) != end)
        return StepResult::DIED;

    _snake.push_front(next);
    if (_growth > 0)
        --_growth;
    else
        _snake.pop_back();
    if (!isEating)
        return StepResult::MOVED;
    placeItems();
    return StepResult::ATE;
}

void Field::turnTowards(stage::Point offset)
{
    if (stepTo(_direction).row == 0)
        _direction = offset.y < 0 ? Direction::UP : Direction::DOWN;
    else
        _direction = offset.x < 0 ? Direction::LEFT : Direction::RIGHT;
}

void Field::placeItems()
{
    _apple = findFreeCell();
    _stones.push_back(findFreeCell());
}

// Returns a free cell. There always is one, since a minute is too short for a snake to fill the field.
Cell Field::findFreeCell()
{
    constexpr int MIN_DISTANCE = 5; // from the head
    const auto isFree = [this](Cell cell)
    {
        const Cell offset = cell - _snake.front();
        return std::abs(offset.col) + std::abs(offset.row) >= MIN_DISTANCE && cell != _apple
            && !contains(_stones, cell) && !contains(_snake, cell);
    };
    Cell cell = _shuffledCells.next();
    while (!isFree(cell))
        cell = _shuffledCells.next();
    return cell;
}

} // namespace snake

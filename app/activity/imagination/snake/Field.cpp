#include "app/activity/imagination/snake/Field.h"

#include <algorithm>

namespace snake
{

namespace
{

constexpr int START_LENGTH = 3;
constexpr int GROWTH = 3; // per apple

bool contains(const auto& cells, Cell cell)
{
    return std::ranges::find(cells, cell) != cells.end();
}

std::vector<Cell> shuffledPlaces(stage::Random& random)
{
    constexpr int MARGIN = 2;
    std::vector<Cell> places;
    for (int row = MARGIN; row < Field::GRID.rows - MARGIN; ++row)
        for (int col = MARGIN; col < Field::GRID.cols - MARGIN; ++col)
            places.push_back({col, row});
    random.shuffle(places);
    return places;
}

} // namespace

Field::Field(stage::Random& random) : _random(random), _places(shuffledPlaces(random))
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

Field::Step Field::step()
{
    const Cell next = _snake.front() + stepTo(_direction);
    const bool isEating = next == _apple;
    if (isEating)
        _growth = GROWTH;
    // The head may enter the tail's last cell: the tail leaves it in the same step, unless the snake grows.
    const auto end = _snake.end() - (_growth > 0 ? 0 : 1);
    if (!GRID.contains(next) || contains(_stones, next) || std::find(_snake.begin(), end, next) != end)
        return Step::DIED;

    _snake.push_front(next);
    if (_growth > 0)
        --_growth;
    else
        _snake.pop_back();
    if (!isEating)
        return Step::WENT;
    placeItems();
    return Step::ATE;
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
    _apple = findPlace();
    _stones.push_back(findPlace());
}

// Returns a free cell. A minute is too short for a snake to fill the field.
Cell Field::findPlace()
{
    constexpr int MIN_DISTANCE = 5; // from the head
    const auto isFree = [this](Cell cell)
    {
        const Cell offset = cell - _snake.front();
        return std::abs(offset.col) + std::abs(offset.row) >= MIN_DISTANCE && cell != _apple
            && !contains(_stones, cell) && !contains(_snake, cell);
    };
    Cell cell = _places.next();
    while (!isFree(cell))
        cell = _places.next();
    return cell;
}

} // namespace snake

#include "app/activity/imagination/freejelly/Course.h"

#include <algorithm>
#include <string_view>

using namespace stage;

namespace freejelly
{

namespace
{

constexpr float HERO_LENGTH = 96;

// A type of tube: its first cell, and the directions into this cell, into each further cell, and out of the
// last.
struct Shape
{
    Cell start;
    std::string_view directions;

    Direction operator[](std::size_t i) const
    {
        constexpr std::string_view LETTERS = "RDLU"; // in Direction's order
        return static_cast<Direction>(LETTERS.find(directions[i]));
    }
};
constexpr Shape SHAPES[] = {{{0, 1}, "UURR"},   {{0, 0}, "RRDD"},   {{1, 0}, "DDLL"},   {{0, 0}, "DDRR"},
                            {{0, 1}, "UURRDD"}, {{0, 0}, "DDRRUU"}, {{1, 0}, "LLDDRR"}, {{0, 0}, "RRDDLL"}};

Cell cellOf(const Json& place)
{
    return {place[1].integer(), place[0].integer()};
}

Direction directionOf(const Json& number)
{
    return turned(Direction::UP, number.integer());
}

} // namespace

std::vector<Cell> Course::Tube::cells() const
{
    const Shape& shape = SHAPES[type];
    std::vector<Cell> cells = {cell + shape.start};
    for (std::size_t i = 1; i + 1 < shape.directions.size(); ++i)
        cells.push_back(cells.back() + stepTo(shape[i]));
    return cells;
}

std::optional<Direction> Course::Tube::directionAfter(Cell entered, Direction entryDirection) const
{
    const auto tubeCells = cells();
    const auto i = static_cast<std::size_t>(std::ranges::find(tubeCells, entered) - tubeCells.begin());
    const Direction forwardEntry = SHAPES[type][i], forwardExit = SHAPES[type][i + 1];
    if (entryDirection == forwardEntry)
        return forwardExit;
    if (entryDirection == opposite(forwardExit))
        return opposite(forwardEntry);
    return {};
}

Course::Course(const Json& level, int levelNumber)
    : _size{level["cols"].integer(), level["rows"].integer()}, _tiles(_size.size(), Tile::EMPTY)
{
    const auto lay = [this](const Json& place, Tile tile) { _tiles[_size.indexOf(cellOf(place))] = tile; };
    for (const Json& block : level["blocks"].items())
        lay(block, Tile::BLOCK);
    for (const Json& star : level["stars"].items())
        lay(star, Tile::STAR);
    lay(level["exit"], Tile::EXIT);
    for (const Json& spring : level["springs"].items())
    {
        lay(spring, Tile::SPRING);
        _springs.push_back({cellOf(spring), directionOf(spring[2])});
    }
    _isExitLocked = level.has("key");
    if (_isExitLocked)
        lay(level["key"], Tile::KEY);
    for (const Json& tube : level["tubes"].items())
        _tubes.push_back({cellOf(tube), tube[2].integer()});

    constexpr int SPEED = 12, MORE_PER_LEVEL = 2, MAX_SPEED = 24;
    _speed = static_cast<float>(std::min(SPEED + MORE_PER_LEVEL * (levelNumber - 1), MAX_SPEED));
    const Cell start = cellOf(level["hero"]);
    _hero = {start, directionOf(level["hero"][2]), grid().middleOf(start)};
}

Course::Tile Course::at(Cell cell) const
{
    return _size.contains(cell) ? _tiles[_size.indexOf(cell)] : Tile::BLOCK;
}

std::optional<int> Course::tubeAt(Cell cell) const
{
    for (int i = 0; i < static_cast<int>(_tubes.size()); ++i)
        if (const auto cells = _tubes[i].cells(); std::ranges::find(cells, cell) != cells.end())
            return i;
    return {};
}

void Course::moveTube(int tube, Cell cell)
{
    if (tube != _tubeOfHero && fits(tube, cell))
        _tubes[tube].cell = cell;
}

bool Course::fits(int tube, Cell cell) const
{
    constexpr float HALF_LENGTH = HERO_LENGTH / 2;
    const Rect hero = {_hero.position.x - HALF_LENGTH, _hero.position.y - HALF_LENGTH, HERO_LENGTH,
                       HERO_LENGTH};
    return std::ranges::all_of(Tube{cell, _tubes[tube].type}.cells(),
                               [&](Cell covered)
                               {
                                   return at(covered) == Tile::EMPTY && tubeAt(covered).value_or(tube) == tube
                                       && !grid().boxOf(covered).intersects(hero);
                               });
}

Course::Event Course::step()
{
    const float toEdge = TILE_SIZE / 2;
    if (const Tile tile = at(_hero.cell); tile == Tile::STAR || tile == Tile::KEY)
    {
        if (pastMiddle() + _speed <= -toEdge)
            return advance();
        _tiles[_size.indexOf(_hero.cell)] = Tile::EMPTY;
        if (tile == Tile::STAR)
            return Event::STAR;
        _isExitLocked = false;
        return Event::KEY;
    }
    if (_tubeOfHero && _nextDirection != _hero.direction)
    {
        if (pastMiddle() < -_speed / 2)
            return advance();
        _hero.position = grid().middleOf(_hero.cell);
        _hero.direction = _nextDirection;
        return Event::NONE;
    }
    if (pastMiddle() + _speed + HERO_LENGTH / 2 > toEdge)
        return enter(_hero.cell + stepTo(_hero.direction));
    return advance();
}

Course::Event Course::enter(Cell next)
{
    if (const auto tube = tubeAt(next))
    {
        const auto nextDirection = _tubes[*tube].directionAfter(next, _hero.direction);
        if (!nextDirection)
            return Event::DIED;
        _nextDirection = *nextDirection;
        _tubeOfHero = tube;
    }
    else
    {
        const Tile tile = at(next);
        if (tile == Tile::EXIT && !_isExitLocked)
            return Event::ESCAPED;
        // A jelly that leaves a tube dies if a spring or a key lies in the next cell.
        if (tile == Tile::SPRING && !_tubeOfHero
            && std::ranges::find(_springs, next, &Spring::cell)->side == opposite(_hero.direction))
        {
            _hero.direction = opposite(_hero.direction);
            return Event::BOUNCED;
        }
        if (tile != Tile::EMPTY && tile != Tile::STAR && (tile != Tile::KEY || _tubeOfHero))
            return Event::DIED;
        _tubeOfHero.reset();
    }
    _hero.cell = next;
    return advance();
}

Course::Event Course::advance()
{
    const Cell forwardStep = stepTo(_hero.direction);
    _hero.position = _hero.position
        + Point{static_cast<float>(forwardStep.col), static_cast<float>(forwardStep.row)} * _speed;
    return Event::NONE;
}

// How far the jelly has run beyond the middle of its cell.
float Course::pastMiddle() const
{
    const Point offset = _hero.position - grid().middleOf(_hero.cell);
    const Cell forwardStep = stepTo(_hero.direction);
    return offset.x * static_cast<float>(forwardStep.col) + offset.y * static_cast<float>(forwardStep.row);
}

} // namespace freejelly

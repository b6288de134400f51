/*
 * Moves a jelly over a lawn in steps of fixed length and returns an event for what happened.
 * step() deals first with a star or key in the jelly's cell, then with a bend in a tube, and calls
 * enter() when the front is about to cross into the next cell; advance() does the moving. Tiles
 * and tubes are stored apart, so at() knows nothing of tubes and enter() has to look for a tube
 * first. There is no clock here: the caller decides when to step.
 */
#include "app/activity/imagination/freejelly/Course.h"

#include <algorithm>
#include <string_view>

using namespace stage;

namespace freejelly
{

namespace
{

constexpr float HERO_LENGTH = 96;

// The shape of a type of tube: its first cell, and the directions in which the jelly runs into this cell,
// into each further one, and out of the last.
struct TubeShape
{
    Cell firstCell;
    // One letter more than the tube has cells: UURR from {0, 1} covers {0, 1}, {0, 0} and {1, 0},
    // and its last R leads out.
    std::string_view directions;

    Direction operator[](std::size_t i) const
    {
        constexpr std::string_view LETTERS = "RDLU"; // in Direction's order
        return static_cast<Direction>(LETTERS.find(directions[i]));
    }
};
constexpr TubeShape TUBE_SHAPES[] = {{{0, 1}, "UURR"},   {{0, 0}, "RRDD"},   {{1, 0}, "DDLL"},
                                     {{0, 0}, "DDRR"},   {{0, 1}, "UURRDD"}, {{0, 0}, "DDRRUU"},
                                     {{1, 0}, "LLDDRR"}, {{0, 0}, "RRDDLL"}};

Cell cellOf(const Json& place)
{
    // The level gives the row first, a Cell takes the column first.
    return {place[1].integer(), place[0].integer()};
}

Direction directionOf(const Json& number)
{
    return turned(Direction::UP, number.integer());
}

} // namespace

std::vector<Cell> Course::Tube::cells() const
{
    const TubeShape& shape = TUBE_SHAPES[type];
    std::vector<Cell> cells = {cell + shape.firstCell};
    // The first direction leads into the first cell and the last one out of the tube, so neither
    // adds a cell.
    for (std::size_t i = 1; i + 1 < shape.directions.size(); ++i)
        cells.push_back(cells.back() + stepTo(shape[i]));
    return cells;
}

// The cell must belong to the tube, or the index runs past the directions. Backwards, entry and
// exit change places and are reversed: in the second cell of UURR, a jelly going up leaves to the
// right, and one going left leaves downwards.
std::optional<Direction> Course::Tube::directionAfter(Cell enteredCell, Direction entryDirection) const
{
    const auto tubeCells = cells();
    const auto i = static_cast<std::size_t>(std::ranges::find(tubeCells, enteredCell) - tubeCells.begin());
    const Direction forwardEntry = TUBE_SHAPES[type][i], forwardExit = TUBE_SHAPES[type][i + 1];
    if (entryDirection == forwardEntry)
        return forwardExit;
    if (entryDirection == opposite(forwardExit))
        return opposite(forwardEntry);
    return {};
}

Course::Course(const Json& level, int levelNumber)
    : _size{level["cols"].integer(), level["rows"].integer()}, _tiles(_size.size(), Tile::EMPTY)
{
    // A thing laid later replaces an earlier one in the same cell.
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

    constexpr int FIRST_SPEED = 12, SPEED_GAIN_PER_LEVEL = 2, MAX_SPEED = 24;
    // Level 1 runs at 12 and level 2 at 14; from level 7 on the speed stays at 24.
    _speed = static_cast<float>(std::min(FIRST_SPEED + SPEED_GAIN_PER_LEVEL * (levelNumber - 1), MAX_SPEED));
    const Cell start = cellOf(level["hero"]);
    _hero = {start, directionOf(level["hero"][2]), grid().middleOf(start)};
}

Course::Tile Course::at(Cell cell) const
{
    // Beyond the edge counts as a block, which kills a jelly that runs out and keeps tubes on the
    // lawn.
    return _size.contains(cell) ? _tiles[_size.indexOf(cell)] : Tile::BLOCK;
}

std::optional<int> Course::tubeIndexAt(Cell cell) const
{
    for (int i = 0; i < static_cast<int>(_tubes.size()); ++i)
        if (const auto cells = _tubes[i].cells(); std::ranges::find(cells, cell) != cells.end())
            return i;
    return {};
}

void Course::moveTube(int tubeIndex, Cell cell)
{
    // A refused move leaves the tube where it is without a report; the caller has to read the cell
    // back.
    if (tubeIndex != _heroTubeIndex && fits(tubeIndex, cell))
        _tubes[tubeIndex].cell = cell;
}

bool Course::fits(int tubeIndex, Cell cell) const
{
    constexpr float HALF_LENGTH = HERO_LENGTH / 2;
    const Rect hero = {_hero.position.x - HALF_LENGTH, _hero.position.y - HALF_LENGTH, HERO_LENGTH,
                       HERO_LENGTH};
    return std::ranges::all_of(Tube{cell, _tubes[tubeIndex].type}.cells(),
                               [&](Cell coveredCell)
                               {
                                   // The tube's own present cells count as free, so that it can
                                   // shift by a single cell. The jelly is tested by its box, since
                                   // it may straddle two cells.
                                   return at(coveredCell) == Tile::EMPTY
                                       && tubeIndexAt(coveredCell).value_or(tubeIndex) == tubeIndex
                                       && !grid().boxOf(coveredCell).intersects(hero);
                               });
}

Course::Event Course::step()
{
    const float halfTile = TILE_SIZE / 2;
    if (const Tile tile = at(_hero.cell); tile == Tile::STAR || tile == Tile::KEY)
    {
        // Waits until the next step would carry the jelly's middle over the edge of this cell. The
        // step that takes the thing doesn't move the jelly.
        if (distancePastMiddle() + _speed <= -halfTile)
            return advance();
        _tiles[_size.indexOf(_hero.cell)] = Tile::EMPTY;
        if (tile == Tile::STAR)
            return Event::STAR_TAKEN;
        _isExitLocked = false;
        return Event::KEY_TAKEN;
    }
    // Has to come before the test of the edge: at speed 24 and 7 short of the middle, -7 + 24 + 48
    // exceeds 64, and the jelly would run straight on instead of turning.
    if (_heroTubeIndex && _nextDirection != _hero.direction)
    {
        // Turns at the step nearest to the middle, so the jump onto it is at most half a step.
        if (distancePastMiddle() < -_speed / 2)
            return advance();
        _hero.position = grid().middleOf(_hero.cell);
        _hero.direction = _nextDirection;
        return Event::NONE;
    }
    if (distancePastMiddle() + _speed + HERO_LENGTH / 2 > halfTile)
        return enter(_hero.cell + stepTo(_hero.direction));
    return advance();
}

Course::Event Course::enter(Cell next)
{
    if (const auto tubeIndex = tubeIndexAt(next))
    {
        const auto nextDirection = _tubes[*tubeIndex].directionAfter(next, _hero.direction);
        if (!nextDirection)
            return Event::DIED;
        _nextDirection = *nextDirection;
        _heroTubeIndex = tubeIndex;
    }
    else
    {
        const Tile tile = at(next);
        // When the jelly escapes or dies, its cell stays the old one, and the exit or obstacle is
        // the cell ahead.
        if (tile == Tile::EXIT && !_isExitLocked)
            return Event::ESCAPED;
        // A jelly that leaves a tube dies if a spring or a key lies in the next cell.
        if (tile == Tile::SPRING && !_heroTubeIndex
            && std::ranges::find(_springs, next, &Spring::cell)->direction == opposite(_hero.direction))
        {
            _hero.direction = opposite(_hero.direction);
            return Event::BOUNCED;
        }
        // This also catches a locked exit, and a spring that isn't hit head-on.
        if (tile != Tile::EMPTY && tile != Tile::STAR && (tile != Tile::KEY || _heroTubeIndex))
            return Event::DIED;
        _heroTubeIndex.reset();
    }
    // The middle is still in the old cell, so the distance past the middle drops by a tile, say
    // from 12 to -116.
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
float Course::distancePastMiddle() const
{
    const Point offset = _hero.position - grid().middleOf(_hero.cell);
    const Cell forwardStep = stepTo(_hero.direction);
    // The step is zero on one axis, so the sum is the offset along the run, negative before the
    // middle.
    return offset.x * static_cast<float>(forwardStep.col) + offset.y * static_cast<float>(forwardStep.row);
}

} // namespace freejelly

/*
 * Keeps the state of one level and changes it by the rules, without drawing anything: which cells
 * are beds, which beds are green and which veggie lies where. The constructors read the map and
 * shuffle the beds into a ring that serves twice: the first beds drawn from it turn green, and
 * later drops go on from there. The methods that change the grid return the cells concerned, so
 * that the caller can show the change afterwards.
 */
#include "app/activity/imagination/veggirabbit/Garden.h"

#include "app/kit/Astar.h"
#include "stage/data/SplitList.h"

#include <iterator>
#include <sstream>

using namespace stage;

namespace veggirabbit
{

namespace
{

std::vector<std::string> rowsOf(const Xml& level)
{
    // The map is split at whitespace, so indentation and line breaks in the level's text don't
    // matter, but a row can't contain a blank.
    std::istringstream text(level.text());
    return {std::istream_iterator<std::string>(text), {}};
}

// Returns one group of veggies for each kind. The first number in the level's `pairs` says how many veggies
// of that kind the group has, the next numbers how many of the lowest other kinds.
std::vector<std::vector<int>> groupsOf(const Xml& level)
{
    std::vector<int> countsPerKind;
    constexpr std::size_t MAX_KINDS = 3; // in a group
    for (const std::string& count : splitList(level.attribute("pairs")))
        if (countsPerKind.size() < MAX_KINDS)
            countsPerKind.push_back(std::stoi(count));

    const int kindCount = level.integer("types");
    std::vector<std::vector<int>> groups(kindCount);
    for (int firstKind = 0; firstKind < kindCount; ++firstKind)
    {
        std::vector<int> kinds{firstKind};
        for (int kind = 0; kind < kindCount; ++kind)
            if (kind != firstKind)
                kinds.push_back(kind);
        // With the counts 3 and 2 and four kinds, the group of kind 2 is 2 2 2 0 0. A level needs
        // at least as many kinds as counts, because each count takes a kind of its own.
        for (std::size_t i = 0; i < countsPerKind.size(); ++i)
            groups[firstKind].insert(groups[firstKind].end(), countsPerKind[i], kinds[i]);
    }
    return groups;
}

} // namespace

Garden::Garden(const Xml& level, Random& random) : Garden(rowsOf(level), random)
{
    // The ring is shuffled, so the green beds are spread at random. They are all different as long
    // as `targets` is no larger than the number of beds.
    for (int i = level.integer("targets"); i > 0; --i)
        _isGreen[indexOf(_beds.next())] = true;
    _groups = Ring(groupsOf(level));
}

// The first row sets the width of the garden, so the map needs at least one row, and no later row
// may be shorter.
Garden::Garden(const std::vector<std::string>& map, Random& random)
    : PieceGrid(static_cast<int>(map.front().size()), static_cast<int>(map.size())), _isBed(size()),
      _isGreen(size())
{
    std::vector<Cell> beds;
    for (int i = 0; i < size(); ++i)
        if (const Cell cell = cellOf(i); map[cell.row][cell.col] == '#')
        {
            _isBed[i] = true;
            beds.push_back(cell);
        }
    _beds = Ring<Cell>::shuffled(std::move(beds), random);
}

int Garden::countFreeBeds() const
{
    int count = 0;
    for (int i = 0; i < size(); ++i)
        count += isFree(cellOf(i));
    return count;
}

bool Garden::hasVeggies() const
{
    return countFreeBeds() < std::ranges::count(_isBed, true);
}

bool Garden::hasGreenBeds() const
{
    return std::ranges::count(_isGreen, true) > 0;
}

std::vector<Cell> Garden::drop()
{
    // The ring moves on even if the group turns out not to fit.
    const std::vector<int>& group = _groups.next();
    if (countFreeBeds() < static_cast<int>(group.size()))
        return {};
    std::vector<Cell> cells;
    for (const int kind : group)
    {
        Cell cell = _beds.next();
        // The check above leaves a free bed for each veggie of the group. Without it, this loop
        // would not end in a full garden.
        while (!isFree(cell))
            cell = _beds.next();
        put(cell, kind);
        cells.push_back(cell);
    }
    return cells;
}

std::vector<Cell> Garden::move(Cell from, Cell to)
{
    constexpr double BLOCKED_COST = 10000; // more than any free path costs
    // Occupied cells are costly rather than closed. Five free steps cost 5, but with one veggie
    // among them 10004, which is refused below. The cost is that of the cell entered, so the
    // veggie on `from` doesn't count, while one on `to` does.
    const Astar pathFinder(*this, Astar::Shape::SQUARE,
                           [this](Cell, Cell next) { return isFree(next) ? 1 : BLOCKED_COST; });
    auto path = pathFinder.search(from, to);
    if (!path || path->cost >= BLOCKED_COST)
        return {};
    put(to, at(from));
    take(from);
    return std::move(path->cells);
}

std::vector<Cell> Garden::takeStreak(Cell cell)
{
    constexpr std::size_t MIN_LENGTH = 3;
    // A line of three and a line of four that cross in `cell` give 3 + 3 = 6 cells. Both are
    // measured before anything is taken, since a removed veggie would break the other line.
    std::vector<Cell> streak;
    // Each line begins with `cell`, which is added only once.
    for (const Cell step : {Cell{1, 0}, Cell{0, 1}})
        if (const auto line = lineThrough(cell, step); line.size() >= MIN_LENGTH)
            streak.insert(streak.end(), line.begin() + !streak.empty(), line.end());
    for (const Cell streakCell : streak)
    {
        take(streakCell);
        _isGreen[indexOf(streakCell)] = false;
    }
    return streak;
}

} // namespace veggirabbit

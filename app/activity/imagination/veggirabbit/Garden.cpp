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
    std::istringstream text(level.text());
    return {std::istream_iterator<std::string>(text), {}};
}

// The kinds of veggies in each group. Each kind comes first in one group; the other kinds follow in order.
std::vector<std::vector<int>> groupsOf(const Xml& level)
{
    std::vector<int> countsPerKind;
    constexpr std::size_t MAX_KINDS = 3; // in a group
    for (const std::string& count : splitList(level.attribute("pairs")))
        if (countsPerKind.size() < MAX_KINDS)
            countsPerKind.push_back(std::stoi(count));

    const int kindCount = level.integer("types");
    std::vector<std::vector<int>> groups(kindCount);
    for (int leader = 0; leader < kindCount; ++leader)
    {
        std::vector<int> kinds{leader};
        for (int kind = 0; kind < kindCount; ++kind)
            if (kind != leader)
                kinds.push_back(kind);
        for (std::size_t i = 0; i < countsPerKind.size(); ++i)
            groups[leader].insert(groups[leader].end(), countsPerKind[i], kinds[i]);
    }
    return groups;
}

} // namespace

Garden::Garden(const Xml& level, Random& random) : Garden(rowsOf(level), random)
{
    for (int i = level.integer("targets"); i > 0; --i)
        _isGreen[indexOf(_beds.next())] = true;
    _groups = Ring(groupsOf(level));
}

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

int Garden::countFree() const
{
    int count = 0;
    for (int i = 0; i < size(); ++i)
        count += isFree(cellOf(i));
    return count;
}

bool Garden::hasVeggies() const
{
    return countFree() < std::ranges::count(_isBed, true);
}

bool Garden::hasGreens() const
{
    return std::ranges::count(_isGreen, true) > 0;
}

std::vector<Cell> Garden::drop()
{
    const std::vector<int>& group = _groups.next();
    if (countFree() < static_cast<int>(group.size()))
        return {};
    std::vector<Cell> places;
    for (const int kind : group)
    {
        Cell place = _beds.next();
        while (!isFree(place))
            place = _beds.next();
        put(place, kind);
        places.push_back(place);
    }
    return places;
}

std::vector<Cell> Garden::move(Cell from, Cell to)
{
    constexpr double BLOCKED_COST = 10000; // more than any free path costs
    const Astar search(*this, Astar::Shape::SQUARE,
                       [this](Cell, Cell next) { return isFree(next) ? 1 : BLOCKED_COST; });
    auto path = search.search(from, to);
    if (!path || path->cost >= BLOCKED_COST)
        return {};
    put(to, at(from));
    take(from);
    return std::move(path->cells);
}

std::vector<Cell> Garden::takeStreak(Cell cell)
{
    constexpr std::size_t MIN_LENGTH = 3;
    std::vector<Cell> streak;
    for (const Cell step : {Cell{1, 0}, Cell{0, 1}})
        if (const auto line = lineThrough(cell, step); line.size() >= MIN_LENGTH)
            streak.insert(streak.end(), line.begin() + !streak.empty(), line.end()); // `cell` only once
    for (const Cell gone : streak)
    {
        take(gone);
        _isGreen[indexOf(gone)] = false;
    }
    return streak;
}

} // namespace veggirabbit

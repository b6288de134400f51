/*
 * Keeps the tiles' cells and paths, and answers whether a raft can move and whether the king can
 * get home. slide() changes one tile's cell; wayHome() traces the path afresh on each call, so no
 * record of it has to be kept up to date.
 */
#include "app/activity/composition/puzzleball/Strait.h"

#include <algorithm>

using stage::Json;

namespace puzzleball
{

namespace
{

std::optional<Direction> readSide(const Json& number)
{
    // The level's numbers start with left, unlike Direction, so a table translates them.
    constexpr Direction SIDES[] = {Direction::LEFT, Direction::UP, Direction::RIGHT, Direction::DOWN};
    if (number.integer() < 0)
        return {};
    return SIDES[number.integer()];
}

} // namespace

Tile::Kind Tile::kind() const
{
    if (from && to)
        return Kind::PATH;
    if (from)
        return Kind::HOME;
    return to ? Kind::DEPARTURE : Kind::BLANK;
}

Strait::Strait(const Json& level)
{
    for (const Json& tile : level["blocks"].items())
        _tiles.push_back({.cell = {tile[0].integer() - 1, tile[1].integer() - 1},
                          .from = readSide(tile[2]),
                          .to = readSide(tile[3]),
                          .isRaft = tile[4].integer() != 0});
}

int Strait::tileIndexAt(Cell cell) const
{
    const auto tile = std::ranges::find(_tiles, cell, &Tile::cell);
    return tile == _tiles.end() ? -1 : static_cast<int>(tile - _tiles.begin());
}

bool Strait::slide(int tileIndex, Cell target)
{
    Cell& cell = _tiles[tileIndex].cell;
    const auto direction = directionOf(target - cell);
    if (!_tiles[tileIndex].isRaft || !direction)
        return false;
    // One cell per call: from {0, 0} towards {3, 0} the raft gets to {1, 0}, if no tile lies
    // there.
    const Cell next = cell + stepTo(*direction);
    if (!SIZE.contains(next) || tileIndexAt(next) >= 0)
        return false;
    cell = next;
    return true;
}

std::vector<int> Strait::wayHome() const
{
    const auto departure = std::ranges::find(_tiles, Tile::Kind::DEPARTURE, &Tile::kind);
    std::vector<int> wayHome = {static_cast<int>(departure - _tiles.begin())};
    // The home tile has no second side, so exit() returns none there and ends the loop.
    for (auto exit = departure->to; exit; exit = _tiles[wayHome.back()].exit(opposite(*exit)))
    {
        const int nextIndex = tileIndexAt(_tiles[wayHome.back()].cell + stepTo(*exit));
        // A cell beyond the edge holds no tile, so it counts as a gap too.
        if (nextIndex < 0 || !_tiles[nextIndex].leadsTo(opposite(*exit)))
            return {};
        wayHome.push_back(nextIndex);
    }
    return wayHome;
}

} // namespace puzzleball

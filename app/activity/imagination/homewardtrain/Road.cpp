/*
 * Builds the lanes from a JSON map and moves a trip over them. A tile's kind picks its pictures
 * and its bend from one table. A trip looks its tile up anew on each advance, so a switch may
 * still be turned under a car until the car reaches the middle. The trip keeps only a pointer to
 * the road, which must outlive it.
 */
#include "app/activity/imagination/homewardtrain/Road.h"

#include <algorithm>
#include <utility>

using stage::Json;

namespace homewardtrain
{

namespace
{

// The first two digits in a picture's name are the sides that its lane joins: 0 faces the previous column,
// 1 the previous row, 2 the next column, 3 the next row. Two more stand for the straight lane of a switch.
struct Kind
{
    const char* pictureName;
    const char* bentPictureName = nullptr;
    std::optional<Direction> bendDirection = {};
};
constexpr Kind KINDS[] = {{"road_02"},
                          {"road_13"},
                          {"road_02", "road_0302", Direction::DOWN},
                          {"road_13", "road_1213", Direction::RIGHT},
                          {"road_02", "road_0102", Direction::UP},
                          {"road_13", "road_2313", Direction::RIGHT}};

enum Mark
{
    NO_MARK = -1,
    START = 0,
    END = 1,
    SCHOOL = 3,
    HOME = 4
};

} // namespace

std::optional<Direction> Road::Tile::bendDirection() const
{
    return KINDS[kind].bendDirection;
}

const char* Road::Tile::pictureName() const
{
    return isBent ? KINDS[kind].bentPictureName : KINDS[kind].pictureName;
}

Road::Road(const Json& map)
{
    int homeCount = 0;
    for (const Json& entry : map["tiles"].items())
    {
        const Cell cell = {entry[0].integer(), entry[1].integer()};
        // An absent mark must not read as 0, which is START.
        const int mark = entry[3].integer(NO_MARK);
        if (mark == SCHOOL)
            _school = cell;
        else if (mark == HOME)
            _homes.push_back(cell);
        else
        {
            Tile& tile = _tiles.emplace_back(Tile{cell, entry[2].integer()});
            // Switches begin at their bend. Only a tile with a bend may have isBent set, since
            // pictureName() and advance() then use the bent entries of KINDS, which are empty for
            // kinds 0 and 1.
            tile.isBent = tile.isSwitch();
            if (mark == START)
                _start = cell;
            // Ends are numbered in map order, so the map must list the homes in that same order
            // for homeIndex to fit homes().
            if (mark == END)
                tile.homeIndex = homeCount++;
        }
    }
}

const Road::Tile& Road::at(Cell cell) const
{
    // `cell` must be on a lane, as the search result is used unchecked; switchAt() takes any cell.
    return *std::ranges::find(_tiles, cell, &Tile::cell);
}

Road::Tile* Road::switchAt(Cell cell)
{
    const auto tile = std::ranges::find(_tiles, cell, &Tile::cell);
    return tile != _tiles.end() && tile->isSwitch() ? &*tile : nullptr;
}

bool Trip::advance(float tiles)
{
    const Road::Tile& tile = _road->at(_cell);
    const float previousProgress = std::exchange(_progress, _progress + tiles);
    // Turns only in the call that crosses the middle: 0.45 to 0.55 turns the car, 0.55 to 0.65 no
    // longer does.
    if (previousProgress < 0.5f && _progress >= 0.5f && tile.isBent)
        _direction = *tile.bendDirection();
    if (_progress < 1)
        return true;
    if (tile.homeIndex)
        return false;
    // Carries the surplus over, so 1.25 goes on as 0.25. A step of half a tile or more could land
    // past the next middle and miss its bend.
    _progress -= 1;
    _cell = _cell + stepTo(_direction);
    return true;
}

} // namespace homewardtrain

#pragma once

#include "app/kit/Cell.h"
#include "stage/data/Json.h"

#include <optional>
#include <vector>

namespace homewardtrain
{

// The lanes from the school to the homes. A switch sends the cars round its bend or straight on.
class Road
{
public:
    struct Tile
    {
        Cell cell;
        int kind = 0;                      // the shape of the lane, as an index of KINDS
        std::optional<int> homeIndex = {}; // the home whose lane ends here
        bool isBent = false;               // a switch set to its bend

        bool isSwitch() const { return bendDirection().has_value(); }
        std::optional<Direction> bendDirection() const;
        const char* pictureName() const; // the picture shows how a switch is set
    };

    // `map` is {tiles: [[column, row, kind, mark], ...]}. Marks: 0 where the cars start, 1 the end of a lane,
    // 3 the school, 4 a home, listed after the end of its lane. Most tiles have no mark.
    explicit Road(const stage::Json& map);

    static constexpr Cell TURNTABLE_STEP = {1, 0}; // from a switch's tile to the one with its turntable

    const std::vector<Tile>& tiles() const { return _tiles; }
    const Tile& at(Cell cell) const;
    Tile* switchAt(Cell cell); // null where there is none

    Cell school() const { return _school; }
    Cell start() const { return _start; }
    const std::vector<Cell>& homes() const { return _homes; }

private:
    std::vector<Tile> _tiles;
    std::vector<Cell> _homes;
    Cell _school, _start;
};

// A car's way along the lanes, through the middles of the tiles.
class Trip
{
public:
    explicit Trip(const Road& road) : _road(&road), _cell(road.start()) {}

    // Advances by `tiles`, less than half a tile per call. Returns false when the car has left the last tile.
    bool advance(float tiles);

    Cell cell() const { return _cell; }
    Direction direction() const { return _direction; }
    float progress() const { return _progress; } // the fraction of the tile that the car has covered

private:
    const Road* _road;
    Cell _cell;
    Direction _direction = Direction::RIGHT;
    float _progress = 0;
};

} // namespace homewardtrain

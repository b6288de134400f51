#pragma once

#include "stage/base/Random.h"

#include <string>

namespace rarozuzi
{

// What stands on each tile of the row, counted from the one where the bunny starts. The row never ends: after
// a fixed opening come six patterns in random order, and then all of it again. From wherever the bunny can
// stand, at least one of its two hops is safe.
class Track
{
public:
    enum Tile : char
    {
        GAP = '.',
        PILLAR = '#',
        FOOD = 'o',
        FIRE = '*'
    };

    explicit Track(stage::Random& random);

    Tile operator[](int place) const { return static_cast<Tile>(_tiles[place % _tiles.size()]); }
    int length() const { return static_cast<int>(_tiles.size()); }

private:
    std::string _tiles;
};

} // namespace rarozuzi

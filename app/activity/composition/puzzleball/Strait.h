#pragma once

#include "app/kit/Grid.h"
#include "stage/data/Json.h"

#include <vector>

namespace puzzleball
{

// A raft or an island. If it has a path, that leads from one side to another; where the king sets out, and at
// his home, it leads to one side only.
struct Tile
{
    enum class Kind
    {
        BLANK,
        DEPARTURE,
        HOME,
        PATH
    };

    Kind kind() const;
    bool leadsTo(Direction side) const { return from == side || to == side; }
    // The side where the king leaves if he enters at `entry`; none where the path ends. Without `entry`, he
    // sets out here.
    std::optional<Direction> exit(std::optional<Direction> entry) const { return from == entry ? to : from; }

    Cell cell;
    std::optional<Direction> from, to; // sides of the path; HOME has only `from`, DEPARTURE only `to`
    bool isRaft = false;               // false for an island, which can't be moved
};

// A strait full of tiles, to be slid until a path leads the king home.
class Strait
{
public:
    static constexpr GridSize SIZE{4, 4};

    // {blocks: [[col, row, from, to, isRaft], ...]}. Columns and rows are counted from 1; sides are 0 for
    // left, 1 up, 2 right, 3 down, and -1 for none.
    explicit Strait(const stage::Json& level);

    const std::vector<Tile>& tiles() const { return _tiles; }
    // Slides a tile one cell along its row or column, towards another cell. False when it can't move.
    bool slide(int tile, Cell towards);
    // The king's way home, by the numbers of its tiles, his departure first. Empty while the path has a gap.
    std::vector<int> way() const;

private:
    int tileAt(Cell cell) const; // -1 where there is none

    std::vector<Tile> _tiles;
};

} // namespace puzzleball

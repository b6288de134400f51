#pragma once

#include "app/kit/Grid.h"
#include "stage/data/Json.h"

#include <vector>

namespace puzzleball
{

// A raft or an island. It may have a path from one side to another. On the tile where the king sets out, and
// on that of his home, the path leads to one side only.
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
    // Returns the side where the king leaves the tile if he enters it at `entry`, or none if he is at home.
    // Pass no `entry` for the tile where he sets out.
    std::optional<Direction> exit(std::optional<Direction> entry) const { return from == entry ? to : from; }

    Cell cell;
    std::optional<Direction> from, to; // ends of the path; HOME has only `from`, DEPARTURE only `to`
    bool isRaft = false;               // false for an island, which can't be moved
};

// A strait with islands, and with rafts that the player slides until a path leads the king home.
class Strait
{
public:
    static constexpr GridSize SIZE{4, 4};

    // `level` is {blocks: [[col, row, from, to, isRaft], ...]}. Columns and rows count from 1. `from` and
    // `to` are 0 for left, 1 up, 2 right, 3 down, and -1 for none.
    explicit Strait(const stage::Json& level);

    const std::vector<Tile>& tiles() const { return _tiles; }
    // Slides a tile one cell towards `target`, along its row or column. Returns false if it can't move.
    bool slide(int tileIndex, Cell target);
    // The indices of the tiles on the king's way home, from his departure on. Empty while the path has a gap.
    std::vector<int> wayHome() const;

private:
    int tileIndexAt(Cell cell) const; // -1 if the cell is empty

    std::vector<Tile> _tiles;
};

} // namespace puzzleball

/*
 * Turns a level's data into the field of a line puzzle, with the flower pairs as the ends to join.
 */
#include "app/activity/space/vezuvavo/Garden.h"

#include <algorithm>

using stage::Json;

namespace vezuvavo
{

PairLines::Field gardenOf(const LevelData& level)
{
    // The data give the row first, a Cell the column: [2, 5] becomes column 5, row 2.
    const auto cellOf = [](const Json& place) { return Cell{place[1].integer(), place[0].integer()}; };
    PairLines::Field field{.grid = {level["cols"].integer(), level["rows"].integer(), TILE_SIZE},
                           .joinsWithoutPieces = true};
    for (const Json& pair : level["flowers"].items())
        field.pairs.push_back({cellOf(pair[0]), cellOf(pair[1])});

    std::vector<Cell> tiles;
    for (const Json& tile : level["tiles"].items())
        tiles.push_back(cellOf(tile));
    // The data list the cells that exist, but the field wants the missing ones.
    for (int index = 0; index < field.grid.size(); ++index)
        if (const Cell cell = field.grid.cellOf(index); !std::ranges::count(tiles, cell))
            field.holes.push_back(cell);
    return field;
}

} // namespace vezuvavo

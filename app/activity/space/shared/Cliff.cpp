/*
 * Lays out the rock of a screen-sized valley, picks the wall picture for a cell from its eight
 * neighbours, and turns an obstacle's row into a place.
 */
#include "app/activity/space/shared/Cliff.h"

#include "stage/Stage.h"

#include <cmath>

using namespace stage;

namespace space
{

int Cliff::rowCount()
{
    // Rounded up, so that a partial row at the bottom is covered too: a height of 1000 gives 16
    // rows.
    return static_cast<int>(std::ceil(Stage::get().height() / TILE_SIZE));
}

Cliff::Cliff(Cell piggy, Cell home) : Cliff(static_cast<int>(Stage::WIDTH / TILE_SIZE), rowCount())
{
    this->piggy = piggy;
    this->home = home;
    for (int row = 0; row < rows; ++row)
    {
        addRock({0, row});
        addRock({cols - 1, row});
    }
    addRock(piggy + Cell{0, 1});
    addRock(home + Cell{0, 1});
    addRock(home + Cell{-1, 1});
}

int Cliff::getWallType(Cell cell) const
{
    constexpr int SURROUNDED = 15, LEDGE_TO_THE_RIGHT = 16, LEDGE_TO_THE_LEFT = 17;
    const auto rockAt = [&](int col, int row) { return countsAsRock(cell + Cell{col, row}) ? 1 : 0; };
    // Rock on the left and below gives 1 + 8 = 9.
    const int type = rockAt(-1, 0) + 2 * rockAt(0, -1) + 4 * rockAt(1, 0) + 8 * rockAt(0, 1);
    if (type != SURROUNDED)
        return type;
    if (!rockAt(1, -1) && !rockAt(1, 1))
        return LEDGE_TO_THE_RIGHT;
    return !rockAt(-1, -1) && !rockAt(-1, 1) ? LEDGE_TO_THE_LEFT : SURROUNDED;
}

void Cliff::addObstacle(const std::string& name, Size size, float middleX, int row, bool hangs)
{
    constexpr float HOOK_LENGTH = 5;
    const float top = static_cast<float>(row) * TILE_SIZE;
    // In row 3, an obstacle 50 high stands with its top at 192 - 50 = 142, or hangs with it at 192
    // + 64 + 5 = 261.
    _obstacles.push_back(
        {name,
         {middleX - std::floor(size.width / 2), hangs ? top + TILE_SIZE + HOOK_LENGTH : top - size.height}});
}

} // namespace space

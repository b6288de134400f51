#pragma once

#include "app/kit/Grid.h"
#include "app/view/base/GameNode.h"

namespace didezidez
{

// A thick wooden board with lines cut into it, for stones that start where two lines cross.
class Board : public GameNode
{
public:
    static constexpr float TILE_SIZE = 50;

    Board(stage::Ref<GameContent> content, int cols, int rows);

    // The point where two lines cross. Lines are counted from 1; 0 is the edge of the board.
    static stage::Point crossing(Cell cell)
    {
        return {static_cast<float>(cell.col) * TILE_SIZE, static_cast<float>(cell.row) * TILE_SIZE};
    }

private:
    void layBlock(stage::Point lowerRight);
    void cutLines(stage::Point lastCrossing);
};

} // namespace didezidez

#pragma once

#include "app/activity/reasoning/didezidez/Board.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

namespace didezidez
{

// A strip of the board, with the white stone before a row of black ones.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        const float ground = stage::Stage::get().height() / 4;
        constexpr int BEYOND = 5; // columns on both sides of the stage, for long phones
        const int cols = static_cast<int>(stage::Stage::WIDTH / Board::TILE_SIZE) + 2 * BEYOND;
        const auto board = _scenery->add<Board>(content(), cols, 12);
        // A crossing lies in the middle of what is seen.
        board->setPosition(-BEYOND * Board::TILE_SIZE, ground / 2 - 5 * Board::TILE_SIZE);
        const auto addStone = [&](const char* picture, Cell cell)
        {
            const auto stone = board->add<stage::Image>(texture(picture));
            stone->alignPivot();
            stone->setPosition(Board::crossing(cell));
        };
        addStone("dol_white", {9, 5});
        for (const Cell cell : {Cell{15, 5}, {18, 4}, {21, 6}, {24, 5}, {27, 4}})
            addStone("dol_black", cell);
    }
};

} // namespace didezidez

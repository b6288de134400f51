#pragma once

#include "app/activity/reasoning/didezidez/Board.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

namespace didezidez
{

// A strip of the board, with the white stone at the left of some black ones.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        const float stripHeight = stage::Stage::get().height() / 4;
        constexpr int COLS_BESIDE_STAGE = static_cast<int>(stage::Stage::OUT_OF_SIGHT / Board::TILE_SIZE);
        const int cols = static_cast<int>(stage::Stage::WIDTH / Board::TILE_SIZE) + 2 * COLS_BESIDE_STAGE;
        const auto board = _scenery->add<Board>(content(), cols, 12);
        // The fifth line from the top runs through the middle of the strip.
        board->setPosition(-COLS_BESIDE_STAGE * Board::TILE_SIZE, stripHeight / 2 - 5 * Board::TILE_SIZE);
        const auto addStone = [&](const char* pictureName, Cell cell)
        {
            const auto stone = board->add<stage::Image>(texture(pictureName));
            stone->alignPivot();
            stone->setPosition(Board::crossing(cell + Cell{COLS_BESIDE_STAGE, 0}));
        };
        addStone("dol_white", {4, 5});
        for (const Cell cell : {Cell{10, 5}, {13, 4}, {16, 6}, {19, 5}, {22, 4}})
            addStone("dol_black", cell);
    }
};

} // namespace didezidez

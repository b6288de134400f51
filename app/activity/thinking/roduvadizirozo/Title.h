/*
 * Fills the top quarter of the stage with a board on which each cell holds a piece of a random
 * side. The pieces come from Game::makePieceFor(), so they look as they do in play.
 */
#pragma once

#include "app/activity/thinking/roduvadizirozo/Game.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

namespace roduvadizirozo
{

// A strip of the board, full of pieces.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        const float height = stage::Stage::get().height() / 4;
        const float margin = stage::Stage::OUT_OF_SIGHT;
        const int cols = static_cast<int>((stage::Stage::WIDTH + 2 * margin) / Game::CELL_SIZE);
        // Rows are rounded up so that no gap is left, and the surplus goes above the upper edge: a
        // height of 200 needs 4 rows, 256 high, and puts the strip at -56.
        const Grid strip{{cols, static_cast<int>(std::ceil(height / Game::CELL_SIZE))}, Game::CELL_SIZE};
        _scenery->setPosition(-margin, height - strip.height());
        _scenery->add<stage::TiledImage>(texture("tile_board"), strip.width(), strip.height());
        for (int i = 0; i < strip.size(); ++i)
        {
            const bool isOwn = stage::Stage::get().random().next() > 0.5;
            const auto piece =
                _scenery->add(Game::makePieceFor(*this, isOwn ? Side::PLAYER : Side::COMPUTER));
            piece->setPosition(strip.middleOf(strip.cellOf(i)));
        }
    }
};

} // namespace roduvadizirozo

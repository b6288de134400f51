#pragma once

#include "app/activity/composition/sweetymahjong/Board.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Canvas.h"
#include "stage/display/Image.h"

namespace sweetymahjong
{

// Shows a heap that is larger than those in the game.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr int LEVEL = 4;
        constexpr float SIDE_GAP = 100, TOP_GAP = 4;
        addBackground(0);
        const auto layer = stage::make<stage::Node>();
        const auto board = layer->add<Board>(content());
        board->deal(LEVEL);
        // Draws the heap into one picture, so that its many tiles needn't be drawn for every frame.
        const auto canvas =
            stage::make<stage::Canvas>(stage::Stage::WIDTH - 2 * SIDE_GAP, stage::Stage::get().height() / 2);
        board->setScale(canvas->width() / board->width());
        const stage::Rect boardBounds = board->bounds();
        board->moveBy(-boardBounds.x, TOP_GAP - boardBounds.y);
        canvas->draw(*layer);
        _scenery->add<stage::Image>(canvas)->setX(SIDE_GAP);
    }
};

} // namespace sweetymahjong

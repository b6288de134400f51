#pragma once

#include "app/activity/composition/sweetymahjong/Board.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Canvas.h"
#include "stage/display/Image.h"

namespace sweetymahjong
{

// A heap larger than any that is played.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr int LEVEL = 4;
        const auto heap = stage::make<stage::Node>();
        heap->add<stage::Image>(texture("bg"));
        const auto board = heap->add<Board>(content());
        board->deal(LEVEL);
        board->setScale(stage::Stage::WIDTH / board->width());
        const stage::Point middle = board->bounds().center();
        const float seen = stage::Stage::get().height() / 2;
        board->moveBy(stage::Stage::WIDTH / 2 - middle.x, seen / 2 - middle.y);
        // As one picture: floor upon floor would be painted each time.
        const auto still = stage::make<stage::Canvas>(stage::Stage::WIDTH, seen);
        still->draw(*heap);
        _scenery->add<stage::Image>(still);
    }
};

} // namespace sweetymahjong

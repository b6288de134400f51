#pragma once

#include "app/activity/composition/sweetymahjong/Board.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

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
        _scenery->add<stage::Image>(texture("bg"));
        const auto board = _scenery->add<Board>(content());
        board->setTouchable(false);
        board->deal(LEVEL);
        board->setScale(stage::Stage::WIDTH / board->width());
        const stage::Point middle = board->bounds().center();
        board->moveBy(stage::Stage::WIDTH / 2 - middle.x, stage::Stage::get().height() / 4 - middle.y);
    }
};

} // namespace sweetymahjong

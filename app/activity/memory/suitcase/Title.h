#pragma once

#include "app/activity/memory/suitcase/PlayGround.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace suitcase
{

// An open suitcase with a few things.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        addBackground();
        _screenshot->add<PlayGround>(content(), GridSize{4, 2}, 5);
        _screenshot->setX(stage::Stage::WIDTH / 2);
    }
};

} // namespace suitcase

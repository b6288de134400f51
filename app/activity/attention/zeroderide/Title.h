#pragma once

#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

namespace zeroderide
{

// The balloon in the child's room.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        addBackground(-232); // so that the shelf is in view
        const auto balloon = _screenshot->add<stage::Image>(texture("balloon_yellow"));
        balloon->alignPivot(0.5f, 1);
        balloon->setPosition(stage::Stage::WIDTH / 2, stage::Stage::get().height() / 4 - 14);
    }
};

} // namespace zeroderide

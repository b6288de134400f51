/*
 * Sets three pictures side by side for the title, their lower edges on one line a quarter of the
 * way down the stage.
 */
#pragma once

#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

namespace snake
{

// The snake, a wall and an apple.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float PICTURE_DISTANCE = 260;
        // The second picture lands in the centre, the others 260 to its left and right.
        float x = stage::Stage::WIDTH / 2 - PICTURE_DISTANCE;
        for (const char* picture : {"icon_snake", "icon_wall", "icon_apple"})
        {
            const auto image = _screenshot->add<stage::Image>(texture(picture));
            image->alignPivot(0.5f, 1);
            image->setPosition(x, stage::Stage::get().height() / 4);
            x += PICTURE_DISTANCE;
        }
    }
};

} // namespace snake

/*
 * Sets up the title screen with a stretch of road across the full width and half the stage's
 * height, and the two riders at double size, 144 to the left and right of the middle.
 */
#pragma once

#include "app/activity/imagination/doubledelivery/Rider.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

namespace doubledelivery
{

// The two riders side by side.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float WIDTH = stage::Stage::WIDTH;
        _scenery->add<stage::TiledImage>(texture("tile_road"), WIDTH, stage::Stage::get().height() / 2);
        for (const int number : {1, 2})
        {
            const auto rider = _screenshot->add<Rider>(content(), number);
            rider->setScale(2);
            rider->setPosition(WIDTH / 2 + (number == 1 ? -144.f : 144.f), 0);
        }
    }
};

} // namespace doubledelivery

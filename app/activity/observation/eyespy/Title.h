/*
 * Fills the title screen with the things of the document, row upon row from the ground upwards,
 * each drawn by `ItemBlock`.
 */
#pragma once

#include "app/activity/observation/eyespy/ItemBlock.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace eyespy
{

// Rows of things, as wide as the screen.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr int ITEMS_PER_ROW = 13;
        constexpr float STEP = stage::Stage::WIDTH / ITEMS_PER_ROW;
        const float groundY = stage::Stage::get().height() / 4;
        addBackground();
        stage::Point place = {STEP / 2, groundY - STEP / 2};
        for (const auto& item : ItemBlock::itemsOf(document()))
        {
            _scenery->add<ItemBlock>(content(), item)->setPosition(place);
            place.x += STEP;
            // The 13th thing sits at 12.5 steps. The next x, 13.5 steps, lies past the right edge,
            // so a new row starts above.
            if (place.x > stage::Stage::WIDTH)
                place = {STEP / 2, place.y - STEP};
        }
    }
};

} // namespace eyespy

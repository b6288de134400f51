#pragma once

#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Filter.h"
#include "stage/display/Image.h"

namespace dovuziviv
{

// The knife, and what waits for it.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float STEP = 384;
        float x = stage::Stage::WIDTH / 2 - STEP;
        for (const char* picture : {"knife", "food_pizza2", "food_cheese2"})
        {
            const auto image = _screenshot->add<stage::Image>(texture(picture));
            image->alignPivot();
            image->setPosition(x, stage::Stage::get().height() / 4);
            x += STEP;
        }
        _screenshot->setFilter(stage::Filter::shadow({.distance = 7, .color = stage::SHADE, .blur = 5}));
    }
};

} // namespace dovuziviv

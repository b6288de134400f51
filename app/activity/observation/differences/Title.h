/*
 * Shows two pairs of pictures side by side on the title, with no listener for taps.
 */
#pragma once

#include "app/activity/observation/differences/Pair.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace differences
{

// Two pairs of pictures at half size, cut to a strip that is full of things.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float SCALE = 0.5f, STRIP_BOTTOM = 666, MARGIN = 16;
        const float groundY = stage::Stage::get().height() / 4;
        addBackground(0);
        float x = 0;
        for (const char* const scene : {"farm", "pond"})
        {
            constexpr int DIFFERENCE_COUNT = 6;
            const auto pair = _screenshot->add<Pair>(content(), scene, DIFFERENCE_COUNT);
            pair->setScale(SCALE);
            // The frame is in unscaled units, so stage lengths are divided by SCALE. With groundY
            // at 180 it runs from 666 - 360 + 32 = 338 to 666; at half size that leaves 8 free
            // above and below.
            pair->frame(STRIP_BOTTOM - groundY / SCALE + 2 * MARGIN, STRIP_BOTTOM);
            pair->setPosition(x, groundY - SCALE * (STRIP_BOTTOM + MARGIN));
            x += SCALE * 2 * PictureBoard::WIDTH;
        }
    }
};

} // namespace differences

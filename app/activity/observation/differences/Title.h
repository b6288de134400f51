#pragma once

#include "app/activity/observation/differences/Pair.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace differences
{

// Two pairs at half size, cut to a lively strip.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float SCALE = 0.5f, STRIP_END = 666, AIR = 16;
        const float ground = stage::Stage::get().height() / 4;
        addBackground(0);
        float x = 0;
        for (const char* const scene : {"farm", "pond"})
        {
            constexpr int DIFFERENCE_COUNT = 6;
            const auto pair = _screenshot->add<Pair>(content(), scene, DIFFERENCE_COUNT);
            pair->setScale(SCALE);
            pair->frame(STRIP_END - ground / SCALE + 2 * AIR, STRIP_END);
            pair->setPosition(x, ground - SCALE * (STRIP_END + AIR));
            x += SCALE * 2 * PictureBoard::WIDTH;
        }
    }
};

} // namespace differences

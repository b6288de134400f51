/*
 * Draws the title picture as a strip: ten pieces of ground side by side, with one flower standing
 * in the middle of each.
 */
#pragma once

#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

namespace vezuvavo
{

// A bed with two flowers of each kind.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr int FLOWER_COUNT = 10;
        addBackground();
        constexpr float FLOWER_DISTANCE = stage::Stage::WIDTH / FLOWER_COUNT;
        const auto ground = texture("tile_ground");
        const auto flowers = textures("flower_");
        const float bottom = stage::Stage::get().height() / 4;
        for (int i = 0; i < FLOWER_COUNT; ++i)
        {
            const float x = FLOWER_DISTANCE * static_cast<float>(i);
            _screenshot->add<stage::Image>(ground)->setPosition(x, bottom - ground->height());
            // The flower pictures take turns by index. With five of them, flower 7 shows picture 7
            // % 5 = 2, the same as flower 2.
            const auto flower = _screenshot->add<stage::Image>(flowers[i % flowers.size()]);
            flower->alignPivot(0.5f, 1);
            flower->setPosition(x + FLOWER_DISTANCE / 2, bottom - 13);
        }
    }
};

} // namespace vezuvavo

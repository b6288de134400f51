/*
 * Composes a still title picture: a strip of mountains across the stage, with the rocks and the
 * truck standing on one ground line at a quarter of the stage's height.
 */
#pragma once

#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

namespace zuzirudedirid
{

// The truck and the rocks that wait for it.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        const float groundY = stage::Stage::get().height() / 4;
        const auto mountain = texture("mountain");
        _scenery->add<stage::TiledImage>(mountain, stage::Stage::WIDTH, mountain->height(), 0xE7831F)
            ->setY(groundY - mountain->height());
        const auto addPicture = [&](const stage::Ref<stage::Texture>& picture, float x)
        {
            const auto image = _screenshot->add<stage::Image>(picture);
            image->alignPivot(0.5f, 1);
            image->setPosition(x, groundY);
        };
        float x = 0;
        // x grows by the rock's own width before the rock is placed by its middle, so rocks of 80
        // and 100 would stand at 80 and 180.
        for (const auto& rock : textures("obstacle_"))
            addPicture(rock, x += rock->width());
        addPicture(texture("truck_1"), 960);
    }
};

} // namespace zuzirudedirid

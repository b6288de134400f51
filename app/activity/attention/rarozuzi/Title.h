#pragma once

#include "app/activity/attention/rarozuzi/Bunny.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

namespace rarozuzi
{

// The bunny at the edge of the wood.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        const float ground = stage::Stage::get().height() / 4;
        const auto addStrip = [this](const char* picture, stage::Color tint)
        {
            const auto strip = texture(picture);
            return _screenshot->add<stage::TiledImage>(strip, stage::Stage::WIDTH, strip->height(), tint);
        };
        const auto wood = addStrip("bg_forest1", 0x57B6E7);
        wood->setY(ground - wood->height());
        addStrip("bg_grass1", 0x009AD9)->setY(ground);
        add<Bunny>(content())->setPosition(stage::Stage::WIDTH / 4, ground);
    }
};

} // namespace rarozuzi

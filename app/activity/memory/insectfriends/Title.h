/*
 * Spreads a strip of cloth over the screen's width and sets the insects on it in a zigzag. The
 * pictures are the ones the game shares and shuffles, so their order here can change after a run.
 */
#pragma once

#include "app/activity/memory/insectfriends/Game.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Filter.h"
#include "stage/display/TiledImage.h"

namespace insectfriends
{

// All insects, in two rows along a cloth.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float INSECT_DISTANCE = 140;
        const float height = stage::Stage::get().height() / 4;
        _scenery->add<stage::TiledImage>(texture("table_0"), stage::Stage::WIDTH, height);
        const auto& insects = shared<PicnicPictures>().insects;
        for (int i = 0; i < static_cast<int>(insects.size()); ++i)
        {
            const auto insect = _scenery->add<stage::Image>(insects[i]);
            insect->setFilter(stage::Filter::shadow({.distance = 6, .color = stage::SHADE, .blur = 3}));
            insect->alignPivot();
            insect->setScale(0.88f);
            // Even indices go to the upper row and odd ones to the lower, half a distance further
            // on: x is 42, 112, 182 for the first three. Within a row the insects are 140 apart.
            insect->setPosition(INSECT_DISTANCE * (static_cast<float>(i) / 2 + 0.3f),
                                height * (i % 2 == 0 ? 0.28f : 0.72f));
            // Up to half a radian either way, about 29 degrees.
            insect->setRotation(static_cast<float>(stage::Stage::get().random().between(-0.5, 0.5)));
        }
    }
};

} // namespace insectfriends

#pragma once

#include "app/activity/space/shared/Ledges.h"
#include "app/activity/space/shared/Sky.h"
#include "app/view/base/BaseTitle.h"

namespace physicstest
{

// The piggy at the beginning of a line that leads over a box to its home.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float TILE = space::Cliff::TILE_SIZE, ROCK_SEEN = 44, BOX = 60;
        const float ground = stage::Stage::get().height() / 4, top = ground - ROCK_SEEN;
        _scenery->add<space::Sky>(ground);
        _scenery->add<space::Ledges>(content(), 9)->setY(top - TILE);

        const auto stand = [&](const char* picture, float col)
        {
            const auto thing = _scenery->add<stage::Image>(texture(picture));
            thing->alignPivot(0.5f, 1);
            thing->setPosition(col * TILE, top);
        };
        stand("obstacle_box", 10);
        stand("icon_exit", 18.4f);
        stand("icon_home", 19.3f);
        stand("piggy", 1.2f);
        _scenery->add<stage::Shape>()->polyline(
            {{2 * TILE, top}, {9.5f * TILE, top - BOX}, {10.5f * TILE, top - BOX}, {18 * TILE, top}},
            {.thickness = 8});
    }
};

} // namespace physicstest

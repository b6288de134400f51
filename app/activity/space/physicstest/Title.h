/*
 * Builds the still picture for the title: sky and rock first, then the things on the ground, then
 * the drawn line. Everything is placed from one ground height, and columns are counted in cliff
 * tiles, so the line and the box it crosses stay in register.
 */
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
        constexpr float TILE_SIZE = space::Cliff::TILE_SIZE, VISIBLE_ROCK_HEIGHT = 44, BOX_HEIGHT = 60;
        const float bottom = stage::Stage::get().height() / 4, groundY = bottom - VISIBLE_ROCK_HEIGHT;
        _scenery->add<space::Sky>(bottom);
        _scenery->add<space::Ledges>(content(), 9)->setY(groundY - TILE_SIZE);

        // The pivot is the middle of the bottom edge, so pictures of different heights all stand
        // on the ground and `col` means the middle of the thing.
        const auto placeOnGround = [&](const char* pictureName, float col)
        {
            const auto thing = _scenery->add<stage::Image>(texture(pictureName));
            thing->alignPivot(0.5f, 1);
            thing->setPosition(col * TILE_SIZE, groundY);
        };
        placeOnGround("obstacle_box", 10);
        placeOnGround("icon_exit", 18.4f);
        placeOnGround("icon_home", 19.3f);
        placeOnGround("piggy", 1.2f);
        // The box is centred on column 10, so the flat part runs from 9.5 to 10.5, BOX_HEIGHT
        // above the ground. Moving the box means moving these points too.
        _scenery->add<stage::Shape>()->polyline({{2 * TILE_SIZE, groundY},
                                                 {9.5f * TILE_SIZE, groundY - BOX_HEIGHT},
                                                 {10.5f * TILE_SIZE, groundY - BOX_HEIGHT},
                                                 {18 * TILE_SIZE, groundY}},
                                                {.thickness = 8});
    }
};

} // namespace physicstest

/*
 * Composes the title picture in two layers: sky and ledges go into the scenery, the piggy, the
 * tree and the two icons into the screenshot. Both use the same ground line, so a change of
 * groundY moves the ledges and the things on them together.
 */
#pragma once

#include "app/activity/space/shared/Ledges.h"
#include "app/activity/space/shared/Sky.h"
#include "app/view/base/BaseTitle.h"
#include "stage/display/Clip.h"

namespace zeredodazadarad
{

// The piggy on its ledge, its home on another, and a tree between them.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float TILE_SIZE = space::Cliff::TILE_SIZE, VISIBLE_ROCK_HEIGHT = 44;
        const float bottom = stage::Stage::get().height() / 4, groundY = bottom - VISIBLE_ROCK_HEIGHT;
        _scenery->add<space::Sky>(bottom);
        _scenery->add<space::Ledges>(content(), 10)->setY(groundY - TILE_SIZE);

        const auto placeOnGround = [&](stage::Ref<stage::Image> thing, float col)
        {
            // With the pivot at the middle of the lower edge, `col` says where a thing's foot is,
            // in tiles: 1.5 is the middle of the second tile.
            thing->alignPivot(0.5f, 1);
            thing->setPosition(col * TILE_SIZE, groundY);
            _screenshot->add(thing);
        };
        placeOnGround(stage::make<stage::Clip>(textures("piggy_idle_"), 24.f), 1.5f);
        placeOnGround(stage::make<stage::Image>(texture("obstacle_tree2")), 11);
        placeOnGround(stage::make<stage::Image>(texture("icon_exit")), 18.4f);
        placeOnGround(stage::make<stage::Image>(texture("icon_home")), 19.3f);
    }
};

} // namespace zeredodazadarad

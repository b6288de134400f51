#pragma once

#include "app/activity/space/shared/Rock.h"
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
        constexpr float TILE_SIZE = space::Cliff::TILE_SIZE, ROCK_SEEN = 44;
        const float ground = stage::Stage::get().height() / 4, top = ground - ROCK_SEEN;
        _scenery->add<space::Sky>(ground);
        constexpr int COLS_BESIDE = static_cast<int>(stage::Stage::BESIDE / TILE_SIZE); // columns
        space::Cliff ledges(static_cast<int>(stage::Stage::WIDTH / TILE_SIZE) + 2 * COLS_BESIDE, 3);
        for (int col = -COLS_BESIDE; col < ledges.cols - COLS_BESIDE; ++col)
            if (col < 2 || col == 10 || col == 11 || col >= 18) // the outer ones go on beside the stage
                ledges.addRock({col + COLS_BESIDE, 1});
        _scenery->add<space::Rock>(content(), ledges)->setPosition(-COLS_BESIDE * TILE_SIZE, top - TILE_SIZE);

        const auto stand = [&](stage::Ref<stage::Image> thing, float col)
        {
            thing->alignPivot(0.5f, 1);
            thing->setPosition(col * TILE_SIZE, top);
            _screenshot->add(thing);
        };
        stand(stage::make<stage::Clip>(textures("piggy_idle_"), 24.f), 1.5f);
        stand(stage::make<stage::Image>(texture("obstacle_tree2")), 11);
        stand(stage::make<stage::Image>(texture("icon_exit")), 18.4f);
        stand(stage::make<stage::Image>(texture("icon_home")), 19.3f);
    }
};

} // namespace zeredodazadarad

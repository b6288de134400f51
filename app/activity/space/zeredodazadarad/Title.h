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
        constexpr float TILE_SIZE = space::Cliff::TILE_SIZE, ROCK_SEEN = 44;
        const float ground = stage::Stage::get().height() / 4, top = ground - ROCK_SEEN;
        _scenery->add<space::Sky>(ground);
        _scenery->add<space::Ledges>(content(), 10)->setY(top - TILE_SIZE);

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

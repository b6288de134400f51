/*
 * Composes the title from the game's own houses, bridge and acrobat, but with a fixed row of roofs
 * in place of a random street. The bridge is laid down at once, since nothing has to move here.
 */
#pragma once

#include "app/activity/space/rizuzaviridezo/Bridge.h"
#include "app/activity/space/rizuzaviridezo/House.h"
#include "app/kit/Actor.h"
#include "app/view/base/BaseTitle.h"

namespace rizuzaviridezo
{

// The acrobat on his way from one roof to the next.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float TILE_SIZE = Street::TILE_SIZE,
                        CROP_TOP = 430; // of the background, to show the old town
        addBackground(-CROP_TOP);
        const auto street = _scenery->add<stage::Node>();
        street->setY(stage::Stage::get().height() / 4 - TILE_SIZE);
        // Index, column and width of each roof. The first begins left of the picture, and the gap
        // from column 7 to 14 is the one that the bridge spans.
        constexpr Street::Roof ROOFS[] = {{0, -3, 3}, {1, 4, 3}, {2, 14, 2}, {3, 17, 3}, {4, 21, 3}};
        for (const Street::Roof& roof : ROOFS)
            street->add<House>(content(), roof);
        const auto bridge = street->add<Bridge>(content());
        bridge->setX(TILE_SIZE * static_cast<float>(ROOFS[1].end()));
        // From column 7 it reaches 14.4, a little way onto the roof at 14. Its 473.6 units stay
        // just below the bridge's limit of 480.
        bridge->setLength(7.4f * TILE_SIZE);
        bridge->lowerAtOnce();
        const auto hero =
            street->add<Actor>(content()->assets, "hero_run_", Actor::Style{.anchor = {0.5f, 1}});
        // His y stays 0, the height of the roofs and of the lowered bridge.
        hero->setX(stage::Stage::WIDTH / 2);
        hero->setScale(0.85f);
    }
};

} // namespace rizuzaviridezo

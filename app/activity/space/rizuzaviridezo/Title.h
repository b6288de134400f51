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
        constexpr float SIZE = Street::TILE_SIZE, SKYLINE = 430; // of the town, at the upper edge
        addGround(-SKYLINE);
        constexpr Street::Roof ROOFS[] = {{0, -4, 1}, {1, -1, 2}, {2, 4, 2}, {3, 10, 2},
                                          {4, 15, 1}, {5, 18, 2}, {6, 23, 1}};
        for (const Street::Roof& roof : ROOFS)
            _screenshot->add<House>(content(), roof);
        const auto bridge = _screenshot->add<Bridge>(content());
        bridge->setX(SIZE * static_cast<float>(ROOFS[2].end()));
        bridge->setLength(5 * SIZE);
        bridge->lay();
        _screenshot->add<Actor>(content()->assets, "hero_run_", Actor::Stance{.anchor = {0.5f, 1}})
            ->setX(bridge->x() + 2 * SIZE);
    }
};

} // namespace rizuzaviridezo

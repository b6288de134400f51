/*
 * Shows the planet of the first level under the same night sky as in the game, but without keys,
 * so that it is only scenery.
 */
#pragma once

#include "app/activity/memory/bontewinter/Night.h"
#include "app/activity/memory/bontewinter/Planet.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace bontewinter
{

// The top of the planet, above the game's name.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float WIDTH = stage::Stage::WIDTH, VISIBLE_PLANET_HEIGHT = 25;
        const float height = stage::Stage::get().height();
        _scenery->add<Night>(content());
        const auto planet = _scenery->add<Planet>(content(), document().level(1).json);
        // The planet's position is its centre. At a height of 800 it lies at 200 + 180 - 25 = 355,
        // and the top of the rim at 175.
        planet->setPosition(WIDTH / 2, height / 4 + Planet::RADIUS - VISIBLE_PLANET_HEIGHT);
    }
};

} // namespace bontewinter

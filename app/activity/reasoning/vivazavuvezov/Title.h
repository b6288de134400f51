/*
 * Shows the ship and a planet at the same height, using the classes of the game itself. The planet
 * turns its comets without further calls, while the trail has to be started here, as the ship
 * doesn't do so itself.
 */
#pragma once

#include "app/activity/reasoning/vivazavuvezov/Planet.h"
#include "app/activity/reasoning/vivazavuvezov/SpaceShip.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace vivazavuvezov
{

// The spaceship on its way to a planet with comets around it.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        // Selects a pattern with three rings: two groups of three small comets, then three single
        // ones, then two larger ones.
        constexpr int LEVEL = 12;
        const float middleY = stage::Stage::get().height() / 8;
        addBackground(0);
        const auto planet = _scenery->add<Planet>(content(), ringsOf(LEVEL));
        planet->setPosition(0.7f * stage::Stage::WIDTH, middleY);
        const auto ship = _scenery->add<SpaceShip>(content());
        ship->setPosition(0.25f * stage::Stage::WIDTH, middleY);
        ship->setScale(1.6f);
        ship->trail->start();
    }
};

} // namespace vivazavuvezov

/*
 * Arranges the game's own cannon, fuel cell and ships into a still picture in the top quarter of
 * the stage, with a rod in flight between cannon and ships. groundY plays the part that the
 * screen's lower edge has in the game.
 */
#pragma once

#include "app/activity/attention/vozezoruze/Cannon.h"
#include "app/activity/attention/vozezoruze/FuelCell.h"
#include "app/activity/attention/vozezoruze/SpaceShip.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

namespace vozezoruze
{

// The cannon shows 3 and the rightmost ship 7: together they make the target, 10.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        using namespace stage;
        constexpr float MOON_Y = 760; // where the moon's surface is in the background's picture
        const float groundY = Stage::get().height() / 4;
        // Shifts the picture so that the moon's surface lies at groundY.
        addBackground(groundY - MOON_Y);

        const auto ground = texture("tile_ground");
        _scenery->add<TiledImage>(ground, Stage::WIDTH, ground->height())->setY(groundY - ground->height());

        const auto fuelCell = _screenshot->add<FuelCell>(content(), 10);
        fuelCell->setPosition(130, groundY - fuelCell->height());
        const auto cannon = _screenshot->add<Cannon>(content(), 3);
        cannon->setPosition(400, groundY - 90);
        // A quarter turn from straight up points the barrel to the right, towards the ships.
        cannon->aim(PI / 2);
        _screenshot->add<Image>(texture("fuel_rod"))->setPosition(560, groundY - 118);
        float x = Stage::WIDTH - 150;
        // Goes from right to left, so the 7 comes first. `i` only picks each ship's pilot and
        // colour.
        for (int i = 0; const int value : {7, 8, 1})
        {
            const auto ship = _screenshot->add<SpaceShip>(content(), value, i++);
            ship->setPosition(x, groundY - 46);
            x -= ship->width() + 24;
        }
    }
};

} // namespace vozezoruze

/*
 * Builds the title picture of the car game from a strip of ground tiles and a fixed crowd of cars,
 * centred across the stage.
 */
#pragma once

#include "app/activity/imagination/parkinglot/Car.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

namespace parkinglot
{

// The pink car in a crowd.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float WIDTH = stage::Stage::WIDTH;
        _scenery->add<stage::TiledImage>(texture("tile_ground"), WIDTH, stage::Stage::get().height() / 4);
        // Each entry holds {col, row}, the length and the direction, which is RIGHT if left out.
        // No two cars may share a cell.
        const Lot::Car cars[] = {
            {{3, 1}, 2}, {{0, 0}, 3}, {{0, 1}, 2}, {{3, 0}, 2}, {{5, 0}, 2, Direction::DOWN},
            {{6, 0}, 5}, {{6, 1}, 2}, {{8, 1}, 4}};
        int carIndex = 0;
        for (const Lot::Car& car : cars)
            _screenshot->add<Car>(content(), car, carIndex++);
        // The width is read only now that the cars are in place.
        _screenshot->setX((WIDTH - _screenshot->width()) / 2);
    }
};

} // namespace parkinglot

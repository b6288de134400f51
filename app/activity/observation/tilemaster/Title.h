/*
 * Draws the title picture: a band of water a quarter of the stage high, and over it two rows of
 * sixteen umbrellas, each turning at its own random speed.
 */
#pragma once

#include "app/activity/observation/tilemaster/Umbrella.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace tilemaster
{

// Umbrellas that turn in the wind.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr int COLS = 16, ROWS = 2;
        constexpr double MAX_SPIN = 1.5; // radians a second
        const auto water = _scenery->add<stage::Quad>(stage::Stage::WIDTH, stage::Stage::get().height() / 4);
        water->setColors({0xC2DCED, 0xE1EEF9, 0x7DCEF1, 0x43C5E4});
        const int kindCount = static_cast<int>(textures("umbrella_").size());
        for (int i = 0; i < COLS * ROWS; ++i)
        {
            const auto spin = static_cast<float>(stage::Stage::get().random().between(0, MAX_SPIN));
            // The index runs row by row: i = 17 lands in column 1 of row 1, at (128, 128). The
            // kinds repeat in turn, so there must be at least one umbrella texture.
            _screenshot->add<Umbrella>(content(), i % kindCount, spin)
                ->setPosition(Umbrella::TILE_SIZE * static_cast<float>(i % COLS),
                              Umbrella::TILE_SIZE * static_cast<float>(i / COLS));
        }
        _screenshot->setX((stage::Stage::WIDTH - _screenshot->width()) / 2);
    }
};

} // namespace tilemaster

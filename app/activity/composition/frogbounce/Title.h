/*
 * Builds the title picture: lotus leaves tiled across the stage's width, then frogs of
 * Pond::KIND_COUNT kinds. Taking the tile size and foot point from Game keeps the frogs spaced and
 * seated as on the game's leaves.
 */
#pragma once

#include "app/activity/composition/frogbounce/Game.h"
#include "app/activity/composition/shared/MosaicTitle.h"
#include "stage/display/TiledImage.h"

namespace frogbounce
{

// A pond full of frogs.
class Title : public composition::MosaicTitle
{
public:
    using MosaicTitle::MosaicTitle;

protected:
    void initScreenShot() override
    {
        addBackground(0);
        _scenery->add<stage::TiledImage>(texture("lotus_leaf"), stage::Stage::WIDTH,
                                         stage::Stage::get().height() / 2);
        fill(Game::TILE_SIZE, Game::FOOT_IN_TILE, Pond::KIND_COUNT,
             [this](int kind) { return stage::make<Frog>(content(), kind); });
    }
};

} // namespace frogbounce

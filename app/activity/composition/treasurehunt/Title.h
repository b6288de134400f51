/*
 * Covers the title picture with the game's own gem images, at the tile size used in play.
 */
#pragma once

#include "app/activity/composition/shared/MosaicTitle.h"
#include "app/activity/composition/treasurehunt/Game.h"

namespace treasurehunt
{

// Rows of gems.
class Title : public composition::MosaicTitle
{
public:
    using MosaicTitle::MosaicTitle;

protected:
    void initScreenShot() override { fill(Game::TILE_SIZE, textures("item_")); }
};

} // namespace treasurehunt

#pragma once

#include "app/activity/composition/collapse/Game.h"
#include "app/activity/composition/shared/MosaicTitle.h"

namespace collapse
{

// Rows of gifts in front of the wallpaper.
class Title : public composition::MosaicTitle
{
public:
    using MosaicTitle::MosaicTitle;

protected:
    void initScreenShot() override
    {
        constexpr float WALL_Y = 340; // y in the background's picture, below the pennants
        addBackground(-WALL_Y);
        fill(Game::TILE_SIZE, textures("item_"));
    }
};

} // namespace collapse

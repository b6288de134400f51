/*
 * Shows one block of each kind in a centred row on a tiled strip, scaled to the strip's height.
 */
#pragma once

#include "app/activity/composition/pipering/Block.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

namespace pipering
{

// All kinds of blocks, side by side.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float BLOCK_DISTANCE = 230, MARGIN = 16;
        const float height = stage::Stage::get().height() / 4;
        _scenery->add<stage::TiledImage>(texture("tile_green"), stage::Stage::WIDTH, height);
        for (int kind = 0; kind < KIND_COUNT; ++kind)
        {
            const auto block = _screenshot->add<Block>(content(), static_cast<Kind>(kind));
            // Three tiles, the length of the upright bar, fill the strip between its margins.
            block->setScale((height - 2 * MARGIN) / (3 * TILE_SIZE));
            const stage::Point middle = block->bounds().center();
            // A block's cells don't lie evenly about its origin, so its middle is aligned instead.
            // The offsets run from -460 to 460.
            block->moveBy(stage::Stage::WIDTH / 2 + BLOCK_DISTANCE * static_cast<float>(kind - KIND_COUNT / 2)
                              - middle.x,
                          height / 2 - middle.y);
        }
    }
};

} // namespace pipering

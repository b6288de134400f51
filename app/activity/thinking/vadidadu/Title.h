/*
 * Builds the title picture from plain images: three staggered rows of tiles first, then a row of
 * dogs added after them. All of it goes into the scenery node, and nothing here moves or keeps
 * state.
 */
#pragma once

#include "app/activity/thinking/vadidadu/Dog.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace vadidadu
{

// A strip of meadow with eight dogs, each facing another way than the one before.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr int DOG_COUNT = 8, ROW_COUNT = 3;
        constexpr int TILES_BESIDE_STAGE = static_cast<int>(stage::Stage::OUT_OF_SIGHT / TILE_WIDTH);
        constexpr float HALF_TILE = TILE_WIDTH / 2;
        // Four quarter tiles make one TILE_WIDTH, so the first row starts that far above a quarter
        // of the stage's height.
        const float top = stage::Stage::get().height() / 4 - (ROW_COUNT + 1) * HALF_TILE / 2;
        // Even rows are shifted half a tile to the left and rows lie a quarter tile apart, so that
        // the tiles interlock.
        for (int row = 0; row < ROW_COUNT; ++row)
            for (int i = -TILES_BESIDE_STAGE; i <= DOG_COUNT + TILES_BESIDE_STAGE; ++i)
                _scenery->add<stage::Image>(texture("meadow_tile"))
                    ->setPosition(TILE_WIDTH * static_cast<float>(i) - (row % 2 ? 0 : HALF_TILE),
                                  top + HALF_TILE / 2 * static_cast<float>(row));
        for (int i = 0; i < DOG_COUNT; ++i)
            _scenery->add<Dog>(content()->assets, DIRECTIONS[i % 4])
                ->setPosition(TILE_WIDTH * static_cast<float>(i) + HALF_TILE, top + HALF_TILE);
    }
};

} // namespace vadidadu

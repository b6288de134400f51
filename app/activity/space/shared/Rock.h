/*
 * Turns a finished cliff into pictures, one for each rock cell, and continues its outer walls into
 * the margins. The cliff is read only during construction, so rock added to it later doesn't
 * appear.
 */
#pragma once

#include "app/activity/space/shared/Cliff.h"
#include "app/view/base/GameNode.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/TiledImage.h"

namespace space
{

// The tiles of a cliff.
class Rock : public GameNode
{
public:
    Rock(stage::Ref<GameContent> content, const Cliff& cliff) : GameNode(std::move(content))
    {
        for (int index = 0; index < cliff.size(); ++index)
            if (const Cell cell = cliff.cellOf(index); cliff.isRock(cell))
            {
                const stage::Rect box = cliff.boxOf(cell);
                add<stage::Image>(texture("wall_" + std::to_string(cliff.getWallType(cell))))
                    ->setPosition(box.x, box.y);
            }
        // Walls also fill the side margins.
        constexpr float OUT_OF_SIGHT = stage::Stage::OUT_OF_SIGHT;
        // The top cell decides for the whole column. A cliff whose top row is empty, such as that
        // of Ledges, therefore gets no strips.
        for (const int col : {0, cliff.cols - 1})
            if (cliff.isRock({col, 0}))
                add<stage::TiledImage>(texture("wall_15"), OUT_OF_SIGHT, cliff.height())
                    ->setX(col == 0 ? -OUT_OF_SIGHT : cliff.width());
    }
};

} // namespace space

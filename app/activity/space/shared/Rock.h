#pragma once

#include "app/activity/space/shared/Cliff.h"
#include "app/view/base/GameNode.h"
#include "stage/Stage.h"
#include "stage/display/Canvas.h"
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
        // Walls go on beside the stage. As one picture they are ground there.
        constexpr float BESIDE = stage::Stage::BESIDE;
        const auto picture = stage::make<stage::Canvas>(BESIDE, cliff.height());
        picture->draw(*stage::make<stage::TiledImage>(texture("wall_15"), BESIDE, cliff.height()));
        if (cliff.isRock({0, 0}))
            add<stage::Image>(picture)->setX(-BESIDE);
        if (cliff.isRock({cliff.cols - 1, 0}))
            add<stage::Image>(picture)->setX(cliff.width());
    }
};

} // namespace space

#pragma once

#include "app/activity/composition/treasurehunt/Game.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace treasurehunt
{

// More gems than one can count.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        const float height = stage::Stage::get().height() / 2;
        const Grid grid{{static_cast<int>(stage::Stage::WIDTH / Game::TILE_SIZE),
                         static_cast<int>(std::ceil(height / Game::TILE_SIZE))},
                        Game::TILE_SIZE};
        const auto gems = textures("item_");
        const auto kinds =
            shuffledKinds(grid.size(), static_cast<int>(gems.size()), stage::Stage::get().random());
        for (int index = 0; index < grid.size(); ++index)
        {
            const stage::Rect box = grid.boxOf(grid.cellOf(index));
            _scenery->add<stage::Image>(gems[kinds[index]])->setPosition(box.x, box.y);
        }
        _scenery->setClip(stage::Rect{0, 0, stage::Stage::WIDTH, height});
    }
};

} // namespace treasurehunt

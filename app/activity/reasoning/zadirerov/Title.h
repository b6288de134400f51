/*
 * Draws the title picture from the game's own tile size and pictures: eighteen hollows with a
 * seashell on each, and the crab to the right of them.
 */
#pragma once

#include "app/activity/reasoning/zadirerov/Game.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

namespace zadirerov
{

// The crab beside two rows of seashells, each in its hollow.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr Grid HOLLOW_GRID = {{9, 2}, Game::TILE_SIZE};
        _scenery->add<stage::TiledImage>(texture("house"), stage::Stage::WIDTH,
                                         stage::Stage::get().height() / 4);
        const auto addImage = [this](const stage::Ref<stage::Texture>& picture, stage::Point place)
        {
            const auto image = _screenshot->add<stage::Image>(picture);
            image->alignPivot();
            image->setPosition(place);
            return image;
        };
        const auto seashells = textures("seashell_");
        for (int i = 0; i < HOLLOW_GRID.size(); ++i)
        {
            const stage::Point place = HOLLOW_GRID.middleOf(HOLLOW_GRID.cellOf(i));
            // The hollow is added before the shell, so that the shell lies on top of it.
            addImage(texture("ware"), place)->setTint(0xFFFF00);
            // The remainder starts the shell pictures over when there are fewer of them than
            // hollows.
            addImage(seashells[i % seashells.size()], place);
        }
        const auto crab = _screenshot->add<Actor>(content()->assets, "crab_idle_");
        // One tile to the right of the grid, halfway down its two rows: nine columns of 100 units
        // put the crab at x = 1000, y = 100.
        crab->setPosition(HOLLOW_GRID.width() + Game::TILE_SIZE, HOLLOW_GRID.height() / 2);
        crab->setScale(1.8f);
        // Comes last, since the width depends on all that has been added.
        _screenshot->setX((stage::Stage::WIDTH - _screenshot->width()) / 2);
    }
};

} // namespace zadirerov

/*
 * Lays out a still picture of the game from its own blocks, cover and clock. The photo's second
 * row forms the strip, its last block lies under a cover with the clock on it, and three loose
 * blocks stand to the right.
 */
#pragma once

#include "app/activity/imagination/missingblock/Block.h"
#include "app/view/base/BaseTitle.h"
#include "stage/display/Clip.h"

namespace missingblock
{

// A strip of a photo that lacks a block, and blocks to choose from.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr int FIRST_BLOCK = 4, MISSING_COL = 3; // of the second row
        constexpr float TOP = 15, STRIP_X = 60, CHOICE_X = 740, BLOCK_DISTANCE = BLOCK_SIZE + 20;
        const auto photo = photoOf(texture("holiday_toys"));
        for (int i = 0; i < GRID.cols; ++i)
            _screenshot->add<Block>(photo, FIRST_BLOCK + i)
                ->setPosition(STRIP_X + BLOCK_SIZE * static_cast<float>(i), TOP);
        // Cover 3 belongs to the first row, so its own corner is (450, 0). Moving it by the
        // strip's origin gives (510, 15), exactly over the strip's fourth block.
        const auto cover = _screenshot->add<Cover>(MISSING_COL);
        cover->moveBy(STRIP_X, TOP);
        const auto clock = _screenshot->add<stage::Clip>(textures("timer_"));
        clock->stop();
        clock->setFrame(3);
        clock->alignPivot();
        clock->setPosition(cover->bounds().center());

        float x = CHOICE_X;
        // Block 7 is the missing one, between two that don't fit.
        for (const int number : {12, FIRST_BLOCK + MISSING_COL, 1})
        {
            _screenshot->add<Block>(photo, number)->setPosition(x, TOP);
            x += BLOCK_DISTANCE;
        }
        // Blocks are buttons, but here they are only a picture.
        _screenshot->setTouchable(false);
    }
};

} // namespace missingblock

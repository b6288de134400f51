/*
 * Composes the title picture from real Block stones, with numbers from floorBeneath(), so that the
 * sums hold as in the game.
 */
#pragma once

#include "app/activity/thinking/raduziriridid/Block.h"
#include "app/activity/thinking/raduziriridid/Numbers.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace raduziriridid
{

// The two lowest floors of a pyramid in the desert, partly filled in.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        const float bottom = stage::Stage::get().height() / 4;
        addBackground(bottom - 640);
        _scenery->setClip(stage::Rect{0, 0, stage::Stage::WIDTH, bottom});

        // Makes the lower floor 7, 5, 0, 8, 13, -4.
        const Numbers upperFloor = {12, 5, 8, 21, 9}, lowerFloor = floorBeneath(upperFloor, 7);
        for (const Numbers& floor : {upperFloor, lowerFloor})
            for (std::size_t i = 0; i < floor.size(); ++i)
            {
                const auto block = _screenshot->add<Block>(content(), floor[i], floor.size());
                // The loop runs over copies in the list, so the floor is told by its size: six
                // against five.
                const bool isLower = floor.size() == lowerFloor.size();
                block->setPosition((i + (isLower ? 0 : 0.5f)) * Block::WIDTH, isLower ? Block::HEIGHT : 0);
                // Shows the whole upper floor, and 5 and 13 below.
                if (!isLower || i % 3 == 1)
                    block->reveal();
            }
        _screenshot->setX((stage::Stage::WIDTH - _screenshot->width()) / 2);
    }
};

} // namespace raduziriridid

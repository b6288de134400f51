/*
 * Lines up eight ghosts at half size. The faces come from the ring that the board uses too, so
 * drawing the title moves that ring on by four.
 */
#pragma once

#include "app/activity/observation/lonelyghost/Faces.h"
#include "app/activity/observation/lonelyghost/Ghost.h"
#include "app/view/base/BaseTitle.h"

namespace lonelyghost
{

// Three groups of ghosts and a lonely one, in a row above the woods.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float SCALE = 0.5f, STEP = 155, FIRST_X = 80, HORIZON_Y = 528;
        const float groundY = stage::Stage::get().height() / 4;
        addBackground(groundY - HORIZON_Y);
        float x = FIRST_X;
        for (const int groupSize : {3, 2, 2, 1})
        {
            const auto face = shared<Faces>().next();
            // `x` runs on from group to group, so the groups stand without extra gaps, with
            // centres from 80 to 1165.
            for (int i = 0; i < groupSize; ++i, x += STEP)
            {
                const auto ghost = _screenshot->add<Ghost>(face);
                ghost->setScale(SCALE);
                ghost->setPosition(x, groundY / 2);
            }
        }
    }
};

} // namespace lonelyghost

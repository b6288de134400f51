#pragma once

#include "app/activity/reasoning/dizarezuzerivava/Bomb.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace dizarezuzerivava
{

// Bombs above the roofs.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float DISTANCE = 200, Y_OFFSETS[] = {0, 14, 4, 18, 8};
        const float groundY = stage::Stage::get().height() / 4;
        addBackground();
        _scenery->setY(-groundY);
        float x = stage::Stage::WIDTH / 2 - 2 * DISTANCE;
        for (int i = 0; const int number : {47, 63, 29, 7, 52})
        {
            _screenshot->add<Bomb>(content(), number)->setPosition(x, groundY - 40 + Y_OFFSETS[i++]);
            x += DISTANCE;
        }
    }
};

} // namespace dizarezuzerivava

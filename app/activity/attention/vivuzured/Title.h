#pragma once

#include "app/activity/attention/vivuzured/Piggy.h"
#include "app/view/base/BaseTitle.h"

namespace vivuzured
{

// Three sleeping piggies between two that are awake.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float PIGGY_DISTANCE = 140,
                        HIDDEN_HEIGHT = 170; // height of the wallpaper that is cut off above the window
        addBackground(-HIDDEN_HEIGHT);
        constexpr Sty::Tile ROW[] = {Sty::JUMP_TILE, Sty::SLEEP_TILE, Sty::SLEEP_TILE, Sty::SLEEP_TILE,
                                     Sty::JUMP_TILE};
        for (int i = 0; i < static_cast<int>(std::size(ROW)); ++i)
        {
            const auto piggy = _screenshot->add<Piggy>(content()->assets, ROW[i]);
            piggy->setScale(1.4f);
            piggy->setPosition(stage::Stage::WIDTH / 2 + PIGGY_DISTANCE * static_cast<float>(i - 2),
                               stage::Stage::get().height() / 4 - piggy->height() / 2);
        }
    }
};

} // namespace vivuzured

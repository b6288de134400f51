/*
 * Arranges a bridge, the goat and three drums around the height y = 0 as a still picture.
 */
#pragma once

#include "app/activity/memory/memoryartist/Bridge.h"
#include "app/activity/memory/memoryartist/Drum.h"
#include "app/view/base/BaseTitle.h"
#include "stage/display/Clip.h"

namespace memoryartist
{

// The goat on its first bridge, beside three of the drums.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float BRIDGE_X = 192, FIRST_DRUM_X = 512, DRUM_DISTANCE = 320;
        addBackground();
        const auto bridge = _screenshot->add<Bridge>(content(), 0);
        // The bridge hangs from its upper edge, so this centres it on y = 0. With a height of 100
        // it reaches from -50 to 50, and the drums, placed by their feet at 50, stand level with
        // its lower edge.
        bridge->setPosition(BRIDGE_X, -bridge->height() / 2);
        const auto goat = _screenshot->add<stage::Clip>(textures("goat_"));
        goat->alignPivot(0.5f, 1);
        goat->setPosition(BRIDGE_X, bridge->y() + 8);
        goat->setScale(0.7f); // to fit above the game's name
        for (int i = 0; i < 3; ++i)
            _screenshot->add<Drum>(content(), i)
                ->setPosition(FIRST_DRUM_X + DRUM_DISTANCE * static_cast<float>(i), bridge->height() / 2);
        // The drums contain buttons, which mustn't react here.
        _screenshot->setTouchable(false);
    }
};

} // namespace memoryartist

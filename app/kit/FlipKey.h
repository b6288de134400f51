#pragma once

#include "stage/controls/Button.h"
#include "stage/display/Card.h"

#include <functional>

// A key with two sides that turns: a tile, a playing card. Positioned by its centre.
//     const auto card = add<FlipKey>(texture("card_3"), texture("card_back"));
//     card->onTriggered([this, &card = *card] { card.flip(FlipKey::Side::BACK); });
class FlipKey : public stage::Button
{
public:
    static constexpr double FLIP_TIME = 0.5;
    enum class Side
    {
        FRONT, // shown at first
        BACK
    };

    FlipKey(stage::Ref<stage::Texture> front, stage::Ref<stage::Texture> back);

    // Turns the key until `upperSide` is up, and then calls `then`.
    void flip(Side upperSide, std::function<void()> then = {});
    stage::Node& side(Side side) const { return side == Side::FRONT ? card().front() : card().back(); }
    // The side that is up, or will be once the key has turned.
    Side upperSide() const { return _upperSide; }

private:
    stage::Card& card() const { return static_cast<stage::Card&>(face()); }

    Side _upperSide = Side::FRONT;
};

#pragma once

#include "app/activity/attention/vozezoruze/Number.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

#include <array>

namespace vozezoruze
{

// A pilot in a ship that shows how much fuel it has. Positioned by the middle of its lower edge.
// `placeInRow` decides who flies it, and in which colour.
class SpaceShip : public GameNode
{
public:
    SpaceShip(stage::Ref<GameContent> content, int value, int placeInRow)
        : GameNode(std::move(content)), _value(value)
    {
        constexpr std::array<stage::Color, 10> COLORS = {0xF9C506, 0xF5821F, 0xEA5329, 0xC6401C, 0x832E15,
                                                         0xD9E254, 0xC3D82D, 0xA1B426, 0x89941D, 0x595000};
        const auto pilot = add<stage::Image>(textures("pal_")[placeInRow]);
        const auto hull = add<stage::Image>(texture("spaceship"));
        hull->setTint(COLORS[placeInRow]);
        pilot->setX((hull->width() - pilot->width()) / 2);
        add<Number>(value)->setPosition(60, 94);
        setPivot(hull->width() / 2, hull->height());
    }

    int value() const { return _value; }

    void flyOff(double seconds)
    {
        const auto flame = add<stage::Image>(texture("ship_flame"));
        flame->setPosition(pivot().x - flame->width() / 2, pivot().y - 4);
        flame->toBack();
        tween(seconds, {.y = -flame->height(), .ease = stage::Ease::QUAD_IN});
    }

private:
    int _value;
};

} // namespace vozezoruze

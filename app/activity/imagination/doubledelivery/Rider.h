#pragma once

#include "app/activity/imagination/doubledelivery/Streets.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Clip.h"

#include <cmath>

namespace doubledelivery
{

inline constexpr float TILE_SIZE = 96;

// Returns the rotation at which a picture that was drawn facing up faces `direction`.
inline float rotationTo(Direction direction)
{
    return rotationOf(turned(direction, 1));
}

// Turns a picture the shorter way round until it faces `direction`, also from the middle of an earlier turn.
// At rotation 0 the picture faces up.
inline void turnTo(stage::Node& picture, Direction direction, double seconds)
{
    picture.tween(seconds,
                  {.spin = std::remainder(rotationTo(direction) - picture.rotation(), 2 * stage::PI)});
}

// One of the two riders, from above. Positioned by its centre.
class Rider : public GameNode
{
public:
    Rider(stage::Ref<GameContent> content, int number) : GameNode(std::move(content)) // `number` is 1 or 2
    {
        add<stage::Image>(texture("motor_shadow"))->alignPivot();
        const auto scooter = add<stage::Clip>(textures("motor" + std::to_string(number) + "_"), 15.f);
        scooter->alignPivot();
        scooter->setScale(0.5f);
    }

    static stage::Point middleOf(Cell cell) { return Grid{{}, TILE_SIZE}.middleOf(cell); }

    void putAt(const Streets::Rider& target)
    {
        setPosition(middleOf(target.cell));
        setRotation(rotationTo(target.direction));
    }

    void rideTo(const Streets::Rider& target, double seconds)
    {
        const stage::Point place = middleOf(target.cell);
        turnTo(*this, target.direction, 0.2);
        if (place != position())
        {
            tween(seconds, {.x = place.x, .y = place.y});
            return;
        }
        // The rider bumps against what is in the way.
        const Cell step = stepTo(target.direction);
        constexpr float PUSH_DISTANCE = 9;
        timeline()
            .move(*this, 0.15,
                  {.dx = PUSH_DISTANCE * static_cast<float>(step.col),
                   .dy = PUSH_DISTANCE * static_cast<float>(step.row)})
            .move(*this, 0.25, {.x = place.x, .y = place.y});
    }
};

} // namespace doubledelivery

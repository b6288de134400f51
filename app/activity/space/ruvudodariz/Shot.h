#pragma once

#include "stage/base/Geometry.h"

#include <cmath>
#include <optional>

namespace ruvudodariz
{

// A shot as the finger aims it: the ball flies toward the finger, the faster the farther away the finger is.
struct Shot
{
    static constexpr float GRAVITY = 600; // units per second squared

    stage::Point velocity;

    // Returns no shot while the finger is straight above or below the ball.
    static std::optional<Shot> aim(stage::Point ball, stage::Point finger)
    {
        constexpr float MIN_DISTANCE_X = 10, LIFT_FACTOR = 2;
        const stage::Point way = finger - ball;
        if (std::abs(way.x) < MIN_DISTANCE_X)
            return {};
        return Shot{{way.x, LIFT_FACTOR * way.y}};
    }

    // Returns how far the ball flies in that time if nothing is in its way.
    stage::Point offsetAfter(float seconds) const
    {
        return velocity * seconds + stage::Point{0, GRAVITY * seconds * seconds / 2};
    }
};

} // namespace ruvudodariz

#pragma once

#include "stage/base/Geometry.h"

#include <cmath>
#include <optional>

namespace ruvudodariz
{

// A shot as the finger aims it: the ball flies toward the finger, the faster the farther away that is.
struct Shot
{
    static constexpr float GRAVITY = 600; // units per second squared

    stage::Point velocity;

    // None while the finger is still on the ball, nor straight up or down from it.
    static std::optional<Shot> aim(stage::Point ball, float ballRadius, stage::Point finger)
    {
        constexpr float LEAST_WIDTH = 10, LIFT = 2;
        const stage::Point way = finger - ball;
        if (way.length() < ballRadius || std::abs(way.x) < LEAST_WIDTH)
            return {};
        return Shot{{way.x, LIFT * way.y}};
    }

    // How far it takes the ball in that time if nothing is in its way.
    stage::Point flight(float seconds) const
    {
        return velocity * seconds + stage::Point{0, GRAVITY * seconds * seconds / 2};
    }
};

} // namespace ruvudodariz

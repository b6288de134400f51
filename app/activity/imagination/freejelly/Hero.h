/*
 * Shows the jelly with one animation per direction. The current direction is remembered, so
 * turnTo() may be called after each step of the course and changes the animation just when the
 * jelly really turns.
 */
#pragma once

#include "app/kit/Actor.h"
#include "app/kit/Cell.h"
#include "app/view/base/GameContent.h"

namespace freejelly
{

// The running jelly. Positioned by its centre.
class Hero : public Actor
{
public:
    Hero(const GameContent& content, Direction direction)
        : Actor(content.assets, animationOf(direction), Style{.framesPerSecond = 15}), _direction(direction)
    {
    }

    void turnTo(Direction direction)
    {
        if (direction != _direction)
            act(animationOf(direction));
        _direction = direction;
    }

private:
    static const char* animationOf(Direction direction)
    {
        // Must keep the order of Direction, whose value is the index.
        constexpr const char* ANIMATIONS[] = {"hero_right_", "hero_down_", "hero_left_", "hero_up_"};
        return ANIMATIONS[static_cast<int>(direction)];
    }

    Direction _direction;
};

} // namespace freejelly

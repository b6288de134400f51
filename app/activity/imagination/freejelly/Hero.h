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
        : Actor(content.assets, filmOf(direction), Stance{.framesPerSecond = 15}), _direction(direction)
    {
    }

    void change(Direction direction)
    {
        if (direction != _direction)
            act(filmOf(direction));
        _direction = direction;
    }

private:
    static const char* filmOf(Direction direction)
    {
        constexpr const char* FILMS[] = {"hero_right_", "hero_down_", "hero_left_", "hero_up_"};
        return FILMS[static_cast<int>(direction)];
    }

    Direction _direction;
};

} // namespace freejelly

#pragma once

#include "app/activity/attention/shared/SwipeBoard.h"
#include "app/kit/Actor.h"
#include "stage/Stage.h"

namespace vazidarida
{

enum Kind
{
    SQUID,
    GOLDFISH,
    SHARK
};

// One animal of a school, positioned by its centre.
class Animal : public Actor
{
public:
    explicit Animal(stage::Ref<stage::Assets> assets) : Actor(std::move(assets), ANIMATIONS[SQUID]) {}

    void become(Kind kind, Direction facing)
    {
        act(ANIMATIONS[kind]);
        setFrame(stage::Stage::get().random().below(frameCount())); // so that they don't swim in step
        attention::turnTowards(*this, facing);
    }

private:
    static constexpr const char* ANIMATIONS[] = {"fish_", "hero_", "shark_"};
};

} // namespace vazidarida

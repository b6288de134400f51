#pragma once

#include "app/activity/attention/vivuzured/Sty.h"
#include "app/kit/Actor.h"
#include "stage/Stage.h"

namespace vivuzured
{

// A piggy of one of five kinds, positioned by its centre.
class Piggy : public Actor
{
public:
    Piggy(stage::Ref<stage::Assets> assets, Sty::Tile kind)
        : Actor(std::move(assets), animationOf(kind), Style{.framesPerSecond = 12})
    {
        setFrame(stage::Stage::get().random().below(frameCount())); // so that they don't breathe in step
    }

    void become(Sty::Tile kind) { act(animationOf(kind)); }

private:
    static const char* animationOf(Sty::Tile kind)
    {
        static constexpr const char* ANIMATIONS[] = {"piggy_idle_", "piggy_sleep_", "piggy_onemove_idle_",
                                                     "piggy_onemove_sleep_", "piggy_jump_idle_"};
        return ANIMATIONS[kind - Sty::JUMP_TILE];
    }
};

} // namespace vivuzured

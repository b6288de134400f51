#pragma once

#include "app/activity/thinking/vadidadu/Meadow.h"
#include "app/kit/Actor.h"
#include "app/kit/SlantedGrid.h"

#include <string>

namespace vadidadu
{

constexpr float TILE_WIDTH = 156;

// Returns the prefix of the picture names of something that faces `way`, such as "arrow_down_left_".
inline std::string animationOf(const char* name, Direction way)
{
    constexpr const char* SUFFIXES[] = {"_down_right_", "_down_left_", "_up_left_", "_up_right_"};
    return std::string(name) + SUFFIXES[static_cast<int>(way)];
}

// Returns the prefix of the picture names of an arrow or an escalator.
inline std::string animationOf(Tile tile)
{
    return animationOf(tile.kind == Tile::ARROW ? "arrow" : "escalator", tile.way);
}

// A dog that stands and wags its tail, or walks. Positioned by its feet.
class Dog : public Actor
{
public:
    Dog(stage::Ref<stage::Assets> assets, Direction way)
        : Actor(std::move(assets), animationOf(WAITING, way),
                {.framesPerSecond = 15, .anchor = {0.5f, 0.86f}})
    {
    }

    void wait(Direction way) { show(animationOf(WAITING, way)); }
    void walk(Direction way) { show(animationOf("doggy", way)); }

private:
    static constexpr const char* WAITING = "doggy_waiting";

    // Starts that animation, unless it is playing already.
    void show(const std::string& animation)
    {
        if (!pictureName().starts_with(animation))
            act(animation);
    }
};

} // namespace vadidadu

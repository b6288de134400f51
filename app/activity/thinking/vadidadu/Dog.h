#pragma once

#include "app/activity/thinking/vadidadu/Meadow.h"
#include "app/kit/Actor.h"
#include "app/kit/SlantedGrid.h"

#include <string>

namespace vadidadu
{

constexpr float TILE_WIDTH = 156;

// What the names of the pictures begin with that show something looking that way: "arrow_down_left_"
inline std::string filmOf(const char* name, Direction way)
{
    constexpr const char* SIDES[] = {"_down_right_", "_down_left_", "_up_left_", "_up_right_"};
    return std::string(name) + SIDES[static_cast<int>(way)];
}

// Of an arrow or an escalator.
inline std::string filmOf(Tile tile)
{
    return filmOf(tile.kind == Tile::ARROW ? "arrow" : "escalator", tile.way);
}

// It stands on its place, looks where it goes and wags its tail.
class Dog : public Actor
{
public:
    Dog(stage::Ref<stage::Assets> assets, Direction way)
        : Actor(std::move(assets), filmOf("doggy", way), {.framesPerSecond = 15, .anchor = {0.5f, 0.86f}}),
          _way(way)
    {
    }

    void face(Direction way)
    {
        if (std::exchange(_way, way) != way)
            act(filmOf("doggy", way));
    }

private:
    Direction _way;
};

} // namespace vadidadu

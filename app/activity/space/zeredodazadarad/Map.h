#pragma once

#include "app/activity/space/shared/Cliff.h"
#include "stage/data/Json.h"

#include <vector>

namespace zeredodazadarad
{

constexpr float TILE_SIZE = space::Cliff::TILE_SIZE;

extern const space::Obstacles OBSTACLES;

// The layout of a level, as the data document says it.
struct Map
{
    explicit Map(const stage::Json& data);

    space::Cliff cliff;
    float spin;                        // of the piggy, radians a second
    std::vector<stage::Rect> canvases; // where lines can be drawn
};

} // namespace zeredodazadarad

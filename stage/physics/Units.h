#pragma once

#include "stage/base/Geometry.h"

#include <box2d/box2d.h>

namespace stage
{

// The physics library counts in metres and works best with things between 0.1 and 10 metres large.
constexpr float UNITS_PER_METRE = 50;
constexpr float STEP_TIME = 1.f / 240; // seconds

inline b2Vec2 toMetres(Point units)
{
    return {units.x / UNITS_PER_METRE, units.y / UNITS_PER_METRE};
}

inline Point toUnits(b2Vec2 metres)
{
    return {metres.x * UNITS_PER_METRE, metres.y * UNITS_PER_METRE};
}

} // namespace stage

#pragma once

#include "stage/base/Geometry.h"

#include <optional>
#include <vector>

namespace vivazavuvezov
{

struct Comet
{
    int kind;           // 0 to 3, from small to large
    stage::Point place; // from the planet's middle, before its ring turns
};

// The comets that circle a planet together.
struct CometRing
{
    float speed; // radians a second, clockwise
    std::vector<Comet> comets;
    float rotation = 0;
};

// Up to three rings, from the inside out, which turn in alternating directions. After level 15 the same
// rings come again, faster.
std::vector<CometRing> ringsOf(int level);

// Moves a point from `from` to `to` in `seconds`, while the rings turn. Returns after how many seconds it
// hits a comet, if it does. A comet counts as the box around its turned picture.
std::optional<double> timeOfHit(const std::vector<CometRing>& rings, stage::Point from, stage::Point to,
                                double seconds);

} // namespace vivazavuvezov

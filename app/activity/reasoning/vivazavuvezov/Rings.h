#pragma once

#include "stage/base/Geometry.h"

#include <optional>
#include <vector>

namespace vivazavuvezov
{

struct Comet
{
    int kind;           // 0 to 3, from small to large
    stage::Point place; // in its ring, from the planet's middle
};

// The comets that circle a planet together.
struct Ring
{
    float speed; // radians a second, clockwise
    std::vector<Comet> comets;
    float rotation = 0;
};

// Up to three rings, from the inside out, which turn in alternating directions. After level 15 the same
// rings come again, faster.
std::vector<Ring> ringsOf(int level);

// Returns after how many seconds a point that flies from `from` to `to` in `seconds` hits a comet of the
// turning rings, if it does. A comet counts as the box around its turned picture.
std::optional<double> timeOfHit(const std::vector<Ring>& rings, stage::Point from, stage::Point to,
                                double seconds);

} // namespace vivazavuvezov

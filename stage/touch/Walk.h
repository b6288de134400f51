#pragma once

#include "stage/base/Geometry.h"

#include <vector>

namespace stage
{

// Returns points on the line from `from` (excluded) to `to` (included), at most `step` apart. If `step` is 0,
// returns only `to`.
inline std::vector<Point> pointsOnLine(Point from, Point to, float step)
{
    const int count = step > 0 ? std::max(1, static_cast<int>(std::ceil((to - from).length() / step))) : 1;
    std::vector<Point> points;
    for (int i = 1; i < count; ++i)
        points.push_back(from + (to - from) * (static_cast<float>(i) / static_cast<float>(count)));
    points.push_back(to);
    return points;
}

} // namespace stage

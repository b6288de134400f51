#pragma once

#include "stage/base/Geometry.h"

#include <functional>
#include <vector>

namespace stage
{

class Node;

// The one finger (or the mouse). The object touched when it came down keeps the touch to the end, wherever
// the finger goes; that object and its parents hear of it. "Moved" comes at most once per rendered frame.
struct Touch
{
    enum class Phase
    {
        BEGAN,
        MOVED,
        ENDED,
        CANCELLED // taken away: undo, decide nothing
    };

    Phase phase = Phase::BEGAN;
    Point position; // in stage units
    Point previous; // where it was at the phase before
    Node* target = nullptr;
    std::vector<Point> way; // all points since `previous`, up to `position`

    bool began() const { return phase == Phase::BEGAN; }
    bool moved() const { return phase == Phase::MOVED; }
    bool ended() const { return phase == Phase::ENDED; }
    bool cancelled() const { return phase == Phase::CANCELLED; }

    // `position` and `previous` in an object's own coordinates.
    Point in(const Node& space) const;
    Point previousIn(const Node& space) const;
    // The way in an object's own coordinates, for drawing a line or walking over cells. Quick strokes leave
    // wide gaps between its points; `step` fills them, as the largest distance from one to the next:
    //     for (const Point p : touch.wayIn(*this, CELL / 4))  visit(grid.cellAt(p));
    std::vector<Point> wayIn(const Node& space, float step = 0) const;
};

enum class Swipe
{
    RIGHT,
    LEFT,
    UP,
    DOWN
};

using TouchListener = std::function<void(const Touch&)>;
using SwipeListener = std::function<void(Swipe)>;

} // namespace stage

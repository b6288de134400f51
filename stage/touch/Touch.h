#pragma once

#include "stage/base/Geometry.h"

#include <functional>
#include <vector>

namespace stage
{

class Node;

// A phase of a touch by finger or mouse. The object on which the touch began hears all phases wherever the
// finger goes, unless another object takes the touch over; the object's parents hear them, too. All moves
// between two rendered frames come as one.
struct Touch
{
    enum class Phase
    {
        BEGAN,
        MOVED,
        ENDED,
        CANCELLED // the touch counts for nothing: undo what it has begun
    };

    Phase phase = Phase::BEGAN;
    Point position; // in stage units
    Point previous; // `position` at the phase before this one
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
    // wide gaps; a `step` adds points, so that neighbours are at most `step` apart:
    //     for (const Point p : touch.wayIn(*this, CELL_SIZE / 4))  visit(grid.cellAt(p));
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

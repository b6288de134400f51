#pragma once

#include "stage/base/Geometry.h"

#include <functional>

namespace stage
{

class Node;

// The one finger (or the mouse). The object touched when it came down keeps the touch to the end, wherever
// the finger goes; that object and its parents hear of it. "Moved" comes at most once a frame event.
struct Touch
{
    enum class Phase
    {
        BEGAN,
        MOVED,
        ENDED,
        CANCELLED // the app took the touch away: undo, decide nothing
    };

    Phase phase = Phase::BEGAN;
    Point position; // in stage units
    Point previous; // where it was at the last phase heard
    Node* target = nullptr;

    bool began() const { return phase == Phase::BEGAN; }
    bool moved() const { return phase == Phase::MOVED; }
    bool ended() const { return phase == Phase::ENDED; }
    bool cancelled() const { return phase == Phase::CANCELLED; }

    // The same points in an object's own coordinates.
    Point in(const Node& space) const;
    Point previousIn(const Node& space) const;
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

#pragma once

#include "stage/base/Geometry.h"

#include <functional>
#include <optional>

namespace stage
{

enum class Ease
{
    QUAD_OUT, // the default
    QUAD_IN,
    LINEAR,
    CUBIC_IN,
    CUBIC_OUT,
    QUINT_IN,
    QUINT_OUT,
    ELASTIC_IN,
    ELASTIC_OUT,
};

// Returns the progress of a motion at `time`, where 0 is its start and 1 its end.
float eased(Ease ease, float time);

// A way along a circle. `from` and `to` are angles in radians, clockwise from the right.
struct Arc
{
    Point center;
    float radius = 0;
    float from = 0;
    float to = 0;
};

// Where a display object shall go, from wherever it is when the motion starts. Name only what changes:
//     bunny->tween(0.5, {.y = 800, .alpha = 0, .then = [this] { moveOn(); }});
struct Motion
{
    std::optional<float> x, y;
    std::optional<float> dx, dy; // relative to where the object is at the start
    std::optional<float> alpha;
    std::optional<float> scale, scaleX, scaleY;
    std::optional<float> rotation;
    std::optional<float> spin; // relative rotation
    std::optional<float> width, height;
    std::optional<float> turn; // about the vertical axis, see Node::setTurn
    std::optional<Arc> arc;
    Ease ease = Ease::QUAD_OUT;
    double delay = 0;
    std::function<void()> onStart;
    std::function<void()> onUpdate;
    std::function<void()> then; // called when the object has arrived
};

} // namespace stage

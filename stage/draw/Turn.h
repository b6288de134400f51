#pragma once

#include "stage/draw/Drawing.h"

#include <optional>

namespace stage
{

// How a flat drawing looks once it has turned about a vertical line, in perspective. The line and what is
// vertical follow the object that turns.
class Turn
{
public:
    Turn(const Matrix& toScreen, Point pivot, float angle);

    void bend(Vertex& vertex) const;
    Point bend(Point flat) const;
    // Where a point that is seen there lies flat; nowhere, when the viewer looks at the edge.
    std::optional<Point> unbend(Point seen) const;
    // The box around a bent rectangle.
    Rect bend(const Rect& area) const;

private:
    Point _hinge;
    Point _axis; // the object's x axis, one pixel long
    float _sine, _cosine;
    float _far; // from the viewer to the hinge, in pixels
};

} // namespace stage

#pragma once

#include "stage/draw/Drawing.h"

#include <optional>

namespace stage
{

// Projects in perspective a flat drawing that is turned about an axis through `pivot`: the object's own
// vertical axis, even if the object is rotated.
class Turn
{
public:
    Turn(const Matrix& toScreen, Point pivot, float angle);

    void project(Vertex& vertex) const;
    Point project(Point flatPoint) const;
    // The inverse of project(), or nothing where the viewer sees no point of the drawing.
    std::optional<Point> unproject(Point seenPoint) const;
    // The box around the projected rectangle.
    Rect project(const Rect& area) const;

private:
    Point _pivot;
    Point _xAxis; // the object's, one pixel long
    float _sine, _cosine;
    float _eyeDistance; // from the viewer to the pivot, in pixels
};

} // namespace stage

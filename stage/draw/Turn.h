#pragma once

#include "stage/draw/Drawing.h"

#include <optional>

namespace stage
{

// Projects a flat drawing that is turned about the vertical axis through `pivot`, in perspective. The axis
// rotates with the object.
class Turn
{
public:
    Turn(const Matrix& toScreen, Point pivot, float angle);

    void project(Vertex& vertex) const;
    Point project(Point flat) const;
    // The inverse of project(); nothing where the viewer sees no point of the drawing.
    std::optional<Point> unproject(Point seen) const;
    // The box around the projected rectangle.
    Rect project(const Rect& area) const;

private:
    Point _hinge;
    Point _axis; // the object's x axis, one pixel long
    float _sine, _cosine;
    float _eyeDistance; // from the viewer to the hinge, in pixels
};

} // namespace stage

#pragma once

#include "stage/draw/Drawing.h"

namespace stage
{

// How a flat drawing looks once it has turned about a vertical line, in perspective. The line and what is
// vertical follow the object that turns.
class Turn
{
public:
    Turn(const Matrix& toScreen, Point pivot, float angle);

    void bend(Vertex& vertex) const;
    // The box around a bent rectangle.
    Rect bend(const Rect& area) const;

private:
    Point _hinge;
    Point _axis; // the object's x axis, one pixel long
    float _sine, _cosine;
    float _far; // from the viewer to the hinge, in pixels
};

} // namespace stage

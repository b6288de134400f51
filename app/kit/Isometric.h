#pragma once

#include "stage/base/Geometry.h"

// The view from above onto a ground that is turned by 45 degrees: the columns follow each other to the lower
// right, the rows to the lower left. The ground cell (column, row) lies at x = column * cellSize and
// z = -row * cellSize.
class Isometric
{
public:
    struct GroundPoint
    {
        double x = 0, z = 0;
    };

    explicit Isometric(double declination = 30); // how steeply the view looks down, in degrees

    stage::Point mapToScreen(double x, double y, double z) const; // `y` points down, as on the screen
    GroundPoint mapToGround(double screenX, double screenY) const;
    // The side length on the ground of a square cell whose picture is `pictureWidth` wide.
    double cellSize(double pictureWidth) const { return mapToGround(pictureWidth, 0).x; }

private:
    double _sine;
    double _cosine;
};

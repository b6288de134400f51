#pragma once

#include "stage/base/Geometry.h"

// The view onto a ground that is turned by 45 degrees and seen from above: columns count to the lower right,
// rows to the lower left. The ground cell (column, row) lies at x = column * cellSize, z = -row * cellSize.
class Isometric
{
public:
    struct Ground
    {
        double x = 0, z = 0;
    };

    explicit Isometric(double declination = 30); // degrees

    stage::Point mapToScreen(double x, double y, double z) const; // `y` points down, as on the screen
    Ground mapToGround(double screenX, double screenY) const;
    // The side length on the ground of a square cell whose picture is that wide.
    double cellSize(double pictureWidth) const { return mapToGround(pictureWidth, 0).x; }

private:
    double _sine;
    double _cosine;
};

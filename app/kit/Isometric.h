#pragma once

#include "stage/base/Geometry.h"

#include <vector>

// The view onto a ground that is turned by 45 degrees and seen from above: columns run down to the right,
// rows down to the left. The ground cell (column, row) lies at x = column * cellSize, z = -row * cellSize.
class Isometric
{
public:
    struct Ground
    {
        double x = 0, z = 0;
    };

    explicit Isometric(double declination = 30); // degrees

    stage::Point mapToScreen(double x, double y, double z) const; // y points down
    Ground mapToGround(double screenX, double screenY) const;
    // Of a square cell whose picture is that wide.
    double cellSize(double pictureWidth) const { return mapToGround(pictureWidth, 0).x; }

private:
    double _sine;
    double _cosine;
};

// The ground cells that a standing piece covers.
struct Footprint
{
    int col = 0, row = 0;
    int cols = 1, rows = 1;

    bool isBehind(const Footprint& other) const
    {
        return col < other.col + other.cols && row < other.row + other.rows;
    }
};

// The pieces from the farthest to the nearest, as they have to be drawn. Those that don't cover each other
// keep their order.
template <class Piece, class FootprintOf>
std::vector<Piece> sortedByDepth(const std::vector<Piece>& pieces, FootprintOf footprintOf)
{
    std::vector<Piece> sorted;
    for (const Piece& piece : pieces)
    {
        auto place = sorted.begin();
        while (place != sorted.end() && !footprintOf(piece).isBehind(footprintOf(*place)))
            ++place;
        sorted.insert(place, piece);
    }
    return sorted;
}

#pragma once

#include "stage/assets/Texture.h"
#include "stage/display/Shape.h"

#include <vector>

namespace stage
{

// A part of a picture, cut out along any simple outline: a piece of a jigsaw, a slice of bread. It keeps the
// picture's coordinates, so parts put at the same position make up the picture. Glow and shadow follow the
// outline, and only what lies within it takes touches. As on any Shape, lines can be drawn on top:
//     const auto piece = layer->add<Cutout>(photo, outline);
//     piece->polyline(outline, {.thickness = 2}, true);
class Cutout : public Shape
{
public:
    Cutout(Ref<Texture> picture, std::vector<Point> outline);

    const std::vector<Point>& outline() const { return _outline; }

protected:
    bool isTouchedAt(Point ownPoint) const override;

private:
    std::vector<Point> _outline;
};

} // namespace stage

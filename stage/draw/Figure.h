#pragma once

#include "stage/assets/Texture.h"
#include "stage/base/Geometry.h"

#include <cstdint>
#include <optional>
#include <vector>

namespace stage
{

class Painter;

// Areas and lines as triangles with smooth edges: each edge has a rim one pixel wide, half inside, half
// outside, that fades to nothing. Made for one pixel size, in the object's own units; moving and turning it
// costs nothing new.
class Figure
{
public:
    explicit Figure(float pixelsPerUnit) : _rim(0.5f / pixelsPerUnit) {}

    struct Spot
    {
        Point place;
        std::uint32_t color; // as Painter's vertexColor gives it
    };
    // Any simple outline, with a colour for each point. With a middle, colours run from there to the outline,
    // which must then be seen whole from it.
    void fill(std::vector<Spot> outline, std::optional<Spot> middle = {});
    // What was filled last, in opaque colours, holds this area.
    void cover(const Rect& area);
    // With the part of a picture that lies within the outline, in the picture's own units.
    void fill(const std::vector<Point>& outline, Ref<Texture> picture);
    // Joints and open ends are round.
    void stroke(const std::vector<Point>& points, float thickness, std::uint32_t color, bool isClosed);
    // A band from point to point with another colour on each edge.
    void band(const std::vector<Point>& points, float thickness, std::uint32_t upper, std::uint32_t lower);

    void paint(Painter& painter, const Matrix& toScreen, float alpha) const;

private:
    // What has indices of its own.
    struct Piece
    {
        std::vector<Spot> spots;
        std::vector<std::uint16_t> indices;
        bool mayOverlap = false; // itself
        Ref<Texture> picture;    // or plain colours
        Rect solid;              // through which nothing shines
    };
    // A cut across a line.
    struct Section
    {
        Point center;
        Point normal;
        float half;
        float alpha = 1;
    };
    void join(const std::vector<Section>& sections, std::uint32_t left, std::uint32_t right, bool isClosed);

    float _rim;
    std::vector<Piece> _pieces;
};

} // namespace stage

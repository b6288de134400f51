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
// outside, that fades to nothing. Made in the object's own units for one scale; the object can move and
// rotate without a new figure.
class Figure
{
public:
    explicit Figure(float pixelsPerUnit) : _halfPixel(0.5f / pixelsPerUnit) {}

    struct Spot
    {
        Point place;
        std::uint32_t color; // as vertexColor() returns it
    };
    // Fills any simple outline, with a colour for each point. With a `middle`, colours blend from there to
    // the outline, which must be star-shaped around it.
    void fill(std::vector<Spot> outline, std::optional<Spot> middle = {});
    // Says that the last fill covers this whole area in opaque colours.
    void cover(const Rect& area);
    // Fills the outline, in the picture's own units, with the part of the picture that lies within it.
    void fill(const std::vector<Point>& outline, Ref<Texture> picture);
    // Joints and open ends are round.
    void stroke(const std::vector<Point>& points, float thickness, std::uint32_t color, bool isClosed);
    // A band along the points, with one colour on its upper edge and another on its lower one.
    void band(const std::vector<Point>& points, float thickness, std::uint32_t upperColor,
              std::uint32_t lowerColor);

    void paint(Painter& painter, const Matrix& toScreen, float alpha) const;

private:
    struct Mesh
    {
        std::vector<Spot> spots;
        std::vector<std::uint16_t> indices;
        bool mayCrossItself = false;
        Ref<Texture> picture; // null for plain colours
        Rect solid;           // an opaque area
    };
    // A cross-section of a line.
    struct Section
    {
        Point center;
        Point normal;
        float halfThickness;
        float alpha = 1;
    };
    void join(const std::vector<Section>& sections, std::uint32_t leftColor, std::uint32_t rightColor,
              bool isClosed);

    float _halfPixel; // in units
    std::vector<Mesh> _meshes;
};

} // namespace stage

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
// outside, that fades to nothing. Coordinates are in the object's own units. The object needs a new figure
// when its scale changes, but not when it moves or rotates.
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
    // Call this after a fill() that makes the whole area opaque, so that nothing is painted behind it.
    void markOpaque(const Rect& area);
    // Fills the outline, in the picture's own units, with the part of the picture that lies within it.
    void fill(const std::vector<Point>& outline, Ref<Texture> picture);
    // Draws a line along the points, with round joints. The ends of an open line are round, too.
    void stroke(const std::vector<Point>& points, float thickness, std::uint32_t color, bool isClosed);
    // A band along points from left to right, with one colour on its upper edge and another on its lower one.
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
        Rect opaqueArea;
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

    float _halfPixel; // in the object's units
    std::vector<Mesh> _meshes;
};

} // namespace stage

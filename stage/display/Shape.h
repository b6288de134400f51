#pragma once

#include "stage/display/Node.h"

#include <functional>
#include <memory>
#include <optional>
#include <vector>

namespace stage
{

class Figure;

// How an area is filled: one colour, or a gradient from top to bottom or from the middle outward.
struct Fill
{
    Color color = WHITE;
    float alpha = 1;
    std::optional<Color> toColor; // at the lower edge or, if isRadial, at the outline
    std::optional<float> toAlpha;
    bool isRadial = false;
};

struct Stroke
{
    float thickness = 1;
    Color color = WHITE;
    float alpha = 1;
};

struct Radii
{
    float topLeft = 0, topRight = 0, bottomRight = 0, bottomLeft = 0;

    static Radii all(float radius) { return {radius, radius, radius, radius}; }
};

// Lines and areas that are defined in code, not by a picture. Later ones are drawn above earlier ones. All
// can be cleared and redrawn at any time. Edges are smooth.
class Shape : public Node
{
public:
    Shape();
    ~Shape() override;

    Shape& clear();

    Shape& line(Point from, Point to, Stroke stroke);
    // Joints and ends are round. addPoint() makes the line longer, to follow a finger.
    Shape& polyline(std::vector<Point> points, Stroke stroke, bool isClosed = false);
    Shape& addPoint(Point point); // to the last polyline
    Shape& rect(Rect area, Fill fill, Radii radii = {});
    Shape& rectLine(Rect area, Stroke stroke, Radii radii = {});
    Shape& circle(Point center, float radius, Fill fill);
    Shape& ring(Point center, float radius, Stroke stroke);
    Shape& ellipse(Rect area, Fill fill);
    Shape& ellipseLine(Rect area, Stroke stroke);
    // A piece of a disc; the angles are radians, clockwise from the right.
    Shape& sector(Point center, float radius, float from, float to, Fill fill);
    // Any simple polygon, concave ones too.
    Shape& polygon(std::vector<Point> points, Fill fill);
    Shape& shadedPolygon(std::vector<Point> points, std::vector<Color> pointColors, float alpha = 1);
    // The area between a curve (points from left to right) and the level `baseY` below it.
    Shape& areaUnder(std::vector<Point> curve, float baseY, Fill fill);

protected:
    Rect ownBounds() const override;
    void paint(Painter& painter, const Matrix& toScreen, float alpha) override;
    Shape& add(Rect bounds, std::function<void(Figure& figure, float pixelsPerUnit)> addToFigure);

private:
    struct Content;

    std::unique_ptr<Content> _content;
};

} // namespace stage

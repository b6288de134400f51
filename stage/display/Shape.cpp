/*
 * Collects lines and areas as functions and turns them into geometry only when painted, because
 * the number of points in a curve depends on the scale on the screen. The drawing methods work out
 * bounds and pass them with such a function to add(), some by way of another drawing method.
 * paint() runs the functions in order to fill a Figure, which it keeps until the content changes
 * or the scale has moved too far. The helpers at the top make the outlines and their colours.
 */
#include "stage/display/Shape.h"

#include "stage/draw/Figure.h"
#include "stage/draw/Painter.h"

#include <functional>

namespace stage
{

namespace
{

// Returns how many straight segments an arc needs to stay within about 0.1 pixels of its true curve.
int segmentCountFor(float radius, float angle, float pixelsPerUnit)
{
    const float pixelRadius = std::max(radius * pixelsPerUnit, 1.f);
    // A chord over the angle a strays from an arc of radius r by r * (1 - cos(a / 2)); this is
    // solved for a with a deviation of 0.1 pixels. A full circle of 100 pixels radius gets about
    // 0.0894 radians per segment, hence 71 segments.
    const float segmentAngle = 2 * std::acos(1 - std::min(0.1f / pixelRadius, 0.5f));
    return std::clamp(static_cast<int>(std::ceil(std::abs(angle) / segmentAngle)), 2, 256);
}

// Appends both ends of the arc, so one point more than there are segments. Growing angles run
// clockwise on the screen, since y points down. For an ellipse the larger radius decides how fine
// the steps are.
void appendArc(std::vector<Point>& path, Point center, float radiusX, float radiusY, float from, float to,
               float pixelsPerUnit)
{
    const int segmentCount = segmentCountFor(std::max(radiusX, radiusY), to - from, pixelsPerUnit);
    for (int i = 0; i <= segmentCount; ++i)
    {
        const float angle = from + (to - from) * i / segmentCount;
        path.push_back({center.x + radiusX * std::cos(angle), center.y + radiusY * std::sin(angle)});
    }
}

std::vector<Point> roundedRect(const Rect& area, const Radii& radii, float pixelsPerUnit)
{
    // No radius may exceed half the shorter side, or neighbouring arcs would overlap. In an area
    // of 100 by 40, a radius of 30 becomes 20.
    const float largestRadius = std::min(area.width, area.height) / 2;
    std::vector<Point> path;
    const auto addCorner = [&](float radius, float signX, float signY, float from)
    {
        const float r = std::clamp(radius, 0.f, largestRadius);
        // The signs tell on which side of the area the corner lies; subtracting them times r leads
        // inward to the centre of the arc.
        const Point cornerPoint{signX < 0 ? area.x : area.right(), signY < 0 ? area.y : area.bottom()};
        // A sharp corner needs a single point; an arc of radius 0 would add several in the same
        // place.
        if (r == 0)
            path.push_back(cornerPoint);
        else
            appendArc(path, {cornerPoint.x - signX * r, cornerPoint.y - signY * r}, r, r, from, from + PI / 2,
                      pixelsPerUnit);
    };
    // The corners follow each other clockwise, and each arc starts where the edge from the
    // previous corner arrives: at the top left, from PI on the left side to 1.5 PI at the top.
    // Another order would make the outline cross itself.
    addCorner(radii.topLeft, -1, -1, PI);
    addCorner(radii.topRight, 1, -1, 1.5f * PI);
    addCorner(radii.bottomRight, 1, 1, 0);
    addCorner(radii.bottomLeft, -1, 1, PI / 2);
    return path;
}

std::vector<Point> ellipsePath(const Rect& area, float pixelsPerUnit)
{
    std::vector<Point> path;
    appendArc(path, area.center(), area.width / 2, area.height / 2, 0, 2 * PI, pixelsPerUnit);
    // The arc ends where it began, and the outline is closed by its users, so the repeated point
    // goes.
    path.pop_back();
    return path;
}

Color mixed(Color from, Color to, float fraction)
{
    const auto channel = [&](int shift)
    {
        const float a = from >> shift & 0xFF, b = to >> shift & 0xFF;
        return static_cast<Color>(a + (b - a) * fraction + 0.5f) << shift;
    };
    return channel(16) | channel(8) | channel(0);
}

// Gives each outline point its colour. The area is passed separately because the gradient may span
// more than the path, as it does for a sector.
void fillPath(Figure& figure, const std::vector<Point>& path, const Rect& area, const Fill& fill)
{
    const Color to = fill.toColor.value_or(fill.color);
    const float toAlpha = fill.toAlpha.value_or(fill.alpha);
    std::vector<Figure::Spot> outline;
    outline.reserve(path.size());
    for (const Point p : path)
    {
        // In a radial fill the whole outline has the end colour, and the start colour sits at the
        // centre spot added below. Otherwise the height decides: in an area from y 10 to 50, a
        // point at y 20 gets 0.25. An area without height takes the start colour instead of
        // dividing by zero.
        const float fraction = fill.isRadial ? 1
            : area.height > 0                ? std::clamp((p.y - area.y) / area.height, 0.f, 1.f)
                                             : 0;
        outline.push_back(
            {p,
             vertexColor(mixed(fill.color, to, fraction), fill.alpha + (toAlpha - fill.alpha) * fraction)});
    }
    if (fill.isRadial)
        figure.fill(std::move(outline), Figure::Spot{area.center(), vertexColor(fill.color, fill.alpha)});
    else
        figure.fill(std::move(outline));
}

} // namespace

// The recipe for the shape and the figure last made from it. Whatever changes the parts or their
// points must reset the figure, or paint() would go on showing the old one.
struct Shape::Content
{
    using AddToFigure = std::function<void(Figure& figure, float pixelsPerUnit)>;

    std::vector<AddToFigure> parts; // each adds one line or area
    // Shared with the function in parts that strokes this line, so a point added here shows up
    // when that function next runs.
    std::shared_ptr<std::vector<Point>> lastLine;
    float lastLineThickness = 0;
    Rect bounds;

    std::optional<Figure> figure;
    float figureScale = 0; // pixels per unit
};

Shape::Shape() : _content(std::make_unique<Content>()) {}

// Content is complete only in this file, and its unique_ptr needs the complete type to delete it.
Shape::~Shape() = default;

// The function runs later, during paint(), and again whenever the figure is rebuilt. It must
// therefore hold its own copies of the data it uses, not references to a caller's variables.
Shape& Shape::add(Rect bounds, std::function<void(Figure&, float)> addToFigure)
{
    _content->bounds = _content->bounds.united(bounds);
    _content->parts.push_back(std::move(addToFigure));
    _content->figure.reset();
    markChanged();
    return *this;
}

// Also forgets the last line, so addPoint() does nothing until another polyline is added.
Shape& Shape::clear()
{
    *_content = {};
    markChanged();
    return *this;
}

Shape& Shape::line(Point from, Point to, Stroke stroke)
{
    return polyline({from, to}, stroke);
}

Shape& Shape::polyline(std::vector<Point> points, Stroke stroke, bool isClosed)
{
    // Has to come before the points are moved away in the next statement.
    const Rect bounds = boundsOf(points, stroke.thickness / 2);
    const auto line = std::make_shared<std::vector<Point>>(std::move(points));
    _content->lastLine = line;
    _content->lastLineThickness = stroke.thickness;
    return add(bounds,
               [=](Figure& figure, float) {
                   figure.stroke(*line, stroke.thickness, vertexColor(stroke.color, stroke.alpha), isClosed);
               });
}

// Extends the most recent polyline even if other parts were added after it; the line keeps its
// place in the drawing order. Without a polyline the call has no effect.
Shape& Shape::addPoint(Point point)
{
    if (_content->lastLine)
    {
        const float thickness = _content->lastLineThickness;
        _content->lastLine->push_back(point);
        // Widens the bounds by a square as large as the line is thick: a point at (50, 20) with
        // thickness 4 adds the area from (48, 18) to (52, 22).
        _content->bounds =
            _content->bounds.united({point.x - thickness / 2, point.y - thickness / 2, thickness, thickness});
        _content->figure.reset();
        markChanged();
    }
    return *this;
}

Shape& Shape::rect(Rect area, Fill fill, Radii radii)
{
    return add(
        area,
        [=](Figure& figure, float pixelsPerUnit)
        {
            fillPath(figure, roundedRect(area, radii, pixelsPerUnit), area, fill);
            // The area reported as opaque leaves out the rounded corners.
            const float cornerInset = 0.3f
                * std::min(std::max({radii.topLeft, radii.topRight, radii.bottomLeft, radii.bottomRight}),
                           std::min(area.width, area.height) / 2);
            // A missing toAlpha means the fill keeps its alpha throughout, which is 1 by this
            // point of the test.
            if (fill.alpha == 1 && fill.toAlpha.value_or(1) == 1)
                figure.markOpaque({area.x + cornerInset, area.y + cornerInset, area.width - 2 * cornerInset,
                                   area.height - 2 * cornerInset});
        });
}

Shape& Shape::rectLine(Rect area, Stroke stroke, Radii radii)
{
    // Half of the line's thickness lies outside the area, so the bounds are larger than the area
    // by that much on each side.
    const float halfThickness = stroke.thickness / 2;
    return add({area.x - halfThickness, area.y - halfThickness, area.width + stroke.thickness,
                area.height + stroke.thickness},
               [=](Figure& figure, float pixelsPerUnit)
               {
                   figure.stroke(roundedRect(area, radii, pixelsPerUnit), stroke.thickness,
                                 vertexColor(stroke.color, stroke.alpha), true);
               });
}

Shape& Shape::circle(Point center, float radius, Fill fill)
{
    return ellipse({center.x - radius, center.y - radius, 2 * radius, 2 * radius}, fill);
}

Shape& Shape::ring(Point center, float radius, Stroke stroke)
{
    return ellipseLine({center.x - radius, center.y - radius, 2 * radius, 2 * radius}, stroke);
}

Shape& Shape::ellipse(Rect area, Fill fill)
{
    return add(area,
               [=](Figure& figure, float pixelsPerUnit)
               { fillPath(figure, ellipsePath(area, pixelsPerUnit), area, fill); });
}

Shape& Shape::ellipseLine(Rect area, Stroke stroke)
{
    const float halfThickness = stroke.thickness / 2;
    return add({area.x - halfThickness, area.y - halfThickness, area.width + stroke.thickness,
                area.height + stroke.thickness},
               [=](Figure& figure, float pixelsPerUnit)
               {
                   figure.stroke(ellipsePath(area, pixelsPerUnit), stroke.thickness,
                                 vertexColor(stroke.color, stroke.alpha), true);
               });
}

Shape& Shape::sector(Point center, float radius, float from, float to, Fill fill)
{
    // Bounds and gradient cover the whole disc, not just the piece. Sectors with the same centre,
    // radius and fill therefore share one continuous gradient.
    const Rect area{center.x - radius, center.y - radius, 2 * radius, 2 * radius};
    return add(area,
               [=](Figure& figure, float pixelsPerUnit)
               {
                   // Starting at the centre makes a wedge: the outline runs to the arc, along it
                   // and back.
                   std::vector<Point> path = {center};
                   appendArc(path, center, radius, radius, from, to, pixelsPerUnit);
                   Fill linearFill = fill;
                   // A radial fill would add a middle spot at the centre, which is already a
                   // corner of this outline.
                   linearFill.isRadial = false;
                   fillPath(figure, path, area, linearFill);
               });
}

Shape& Shape::polygon(std::vector<Point> points, Fill fill)
{
    const Rect area = boundsOf(points);
    return add(area,
               [=, points = std::move(points)](Figure& figure, float)
               { fillPath(figure, points, area, fill); });
}

Shape& Shape::shadedPolygon(std::vector<Point> points, std::vector<Color> pointColors, float alpha)
{
    const Rect area = boundsOf(points);
    return add(area,
               [=, points = std::move(points), colors = std::move(pointColors)](Figure& figure, float)
               {
                   std::vector<Figure::Spot> outline;
                   // Points and colours are paired up to the shorter list; surplus ones are not
                   // drawn, though surplus points still count in the bounds.
                   for (std::size_t i = 0; i < std::min(points.size(), colors.size()); ++i)
                       outline.push_back({points[i], vertexColor(colors[i], alpha)});
                   figure.fill(std::move(outline));
               });
}

Shape& Shape::areaUnder(std::vector<Point> curve, float baseY, Fill fill)
{
    // Fewer than two points enclose no area, so the shape stays as it is.
    if (curve.size() < 2)
        return *this;
    std::vector<Point> outline = curve;
    // Goes down from the curve's right end to the base and back to the left, so that the outline
    // doesn't cross itself. A curve from (0, 5) to (10, 3) with baseY 20 gets (10, 20) and then
    // (0, 20).
    outline.push_back({curve.back().x, baseY});
    outline.push_back({curve.front().x, baseY});
    return polygon(std::move(outline), fill);
}

Rect Shape::ownBounds() const
{
    return _content->bounds;
}

void Shape::paint(Painter& painter, const Matrix& toScreen, float alpha)
{
    const float pixelsPerUnit = toScreen.scale();
    // At scale zero nothing could be seen, and the ratio below would divide by zero.
    if (pixelsPerUnit <= 0)
        return;
    // Keeps the figure while the scale changes little, so that a pulsing shape isn't always recomputed.
    const float scaleRatio = _content->figureScale / pixelsPerUnit;
    // A figure made at 2 pixels per unit is kept at 2.1, where the ratio is 0.95, and rebuilt at
    // 2.3, where it is 0.87.
    if (!_content->figure || scaleRatio < 0.9f || scaleRatio > 1.1f)
    {
        _content->figure.emplace(pixelsPerUnit);
        _content->figureScale = pixelsPerUnit;
        for (const Content::AddToFigure& addTo : _content->parts)
            addTo(*_content->figure, pixelsPerUnit);
    }
    // The alpha is applied only here, so fading a shape doesn't rebuild its figure.
    _content->figure->paint(painter, toScreen, alpha);
}

} // namespace stage

/*
 * Turns flat points in space about an axis and projects them as an eye in front of the pivot sees
 * them. Each point is split into its distance along the object's x axis, which the turn shortens,
 * and its distance across, which it doesn't; both are then divided by `w`. unproject() solves the
 * same equations backwards.
 */
#include "stage/draw/Turn.h"

namespace stage
{

namespace
{

// How far the viewer's eye is from the turned object, in the object's units.
constexpr float EYE_DISTANCE = 1200;
// The least `w`, a point's distance from the eye divided by EYE_DISTANCE: no point may swing past the eye.
constexpr float MIN_W = 0.1f;

} // namespace

// The lower limit keeps the later divisions by the eye's distance valid at a scale of zero.
Turn::Turn(const Matrix& toScreen, Point pivot, float angle)
    : _pivot(toScreen.apply(pivot)), _sine(std::sin(angle)), _cosine(std::cos(angle)),
      _eyeDistance(std::max(EYE_DISTANCE * toScreen.scale(), 1e-3f))
{
    const Point xAxis{toScreen.a, toScreen.b};
    _xAxis = xAxis * (1 / std::max(xAxis.length(), 1e-6f));
}

void Turn::project(Vertex& v) const
{
    const float dx = v.x - _pivot.x, dy = v.y - _pivot.y;
    const float along = dx * _xAxis.x + dy * _xAxis.y, up = dy * _xAxis.x - dx * _xAxis.y;
    // With the eye 1200 away and a sine of 0.5, a point 480 along the axis gets w = 1.2, so 120
    // across is seen as 100.
    const float w = std::max(1 + along * _sine / _eyeDistance, MIN_W), narrowed = along * _cosine;
    v.x = _pivot.x + (narrowed * _xAxis.x - up * _xAxis.y) / w;
    v.y = _pivot.y + (narrowed * _xAxis.y + up * _xAxis.x) / w;
    // Raster divides its weights by this.
    v.w *= w;
}

Point Turn::project(Point flatPoint) const
{
    Vertex vertex{flatPoint.x, flatPoint.y, 1};
    project(vertex);
    return {vertex.x, vertex.y};
}

std::optional<Point> Turn::unproject(Point seenPoint) const
{
    const float dx = seenPoint.x - _pivot.x, dy = seenPoint.y - _pivot.y;
    const float seenAlong = dx * _xAxis.x + dy * _xAxis.y, up = dy * _xAxis.x - dx * _xAxis.y;
    // From seenAlong = along * cosine / w, with `w` itself depending on `along`, solved for
    // `along`.
    const float narrowing = _cosine - seenAlong * _sine / _eyeDistance;
    if (std::abs(narrowing) < 1e-4f)
        return std::nullopt;
    const float along = seenAlong / narrowing, w = 1 + along * _sine / _eyeDistance;
    // project() limits `w` here, so no inverse exists.
    if (w < MIN_W)
        return std::nullopt;
    return Point{_pivot.x + along * _xAxis.x - up * w * _xAxis.y,
                 _pivot.y + along * _xAxis.y + up * w * _xAxis.x};
}

Rect Turn::project(const Rect& area) const
{
    Vertex corners[] = {{area.x, area.y, 1},
                        {area.right(), area.y, 1},
                        {area.x, area.bottom(), 1},
                        {area.right(), area.bottom(), 1}};
    for (Vertex& corner : corners)
        project(corner);
    const auto [left, right] = std::minmax({corners[0].x, corners[1].x, corners[2].x, corners[3].x});
    const auto [top, bottom] = std::minmax({corners[0].y, corners[1].y, corners[2].y, corners[3].y});
    return {left, top, right - left, bottom - top};
}

} // namespace stage

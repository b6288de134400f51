#include "stage/draw/Turn.h"

namespace stage
{

namespace
{

// How far the viewer is from what turns, in units.
constexpr float EYE_DISTANCE = 1200;
// The least `w`, so that what swings past the viewer's eye stays in front of it.
constexpr float MIN_W = 0.1f;

} // namespace

Turn::Turn(const Matrix& toScreen, Point pivot, float angle)
    : _hinge(toScreen.apply(pivot)), _sine(std::sin(angle)), _cosine(std::cos(angle)),
      _eyeDistance(std::max(EYE_DISTANCE * toScreen.scale(), 1e-3f))
{
    const Point axis{toScreen.a, toScreen.b};
    _axis = axis * (1 / std::max(axis.length(), 1e-6f));
}

void Turn::project(Vertex& v) const
{
    const float dx = v.x - _hinge.x, dy = v.y - _hinge.y;
    const float along = dx * _axis.x + dy * _axis.y, up = dy * _axis.x - dx * _axis.y;
    const float w = std::max(1 + along * _sine / _eyeDistance, MIN_W), narrowed = along * _cosine;
    v.x = _hinge.x + (narrowed * _axis.x - up * _axis.y) / w;
    v.y = _hinge.y + (narrowed * _axis.y + up * _axis.x) / w;
    v.w *= w;
}

Point Turn::project(Point flat) const
{
    Vertex vertex{flat.x, flat.y, 1};
    project(vertex);
    return {vertex.x, vertex.y};
}

std::optional<Point> Turn::unproject(Point seen) const
{
    const float dx = seen.x - _hinge.x, dy = seen.y - _hinge.y;
    const float seenAlong = dx * _axis.x + dy * _axis.y, up = dy * _axis.x - dx * _axis.y;
    const float narrowing = _cosine - seenAlong * _sine / _eyeDistance;
    if (std::abs(narrowing) < 1e-4f)
        return std::nullopt;
    const float along = seenAlong / narrowing, w = 1 + along * _sine / _eyeDistance;
    if (w < MIN_W)
        return std::nullopt;
    return Point{_hinge.x + along * _axis.x - up * w * _axis.y,
                 _hinge.y + along * _axis.y + up * w * _axis.x};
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

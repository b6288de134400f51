#pragma once

#include <algorithm>
#include <cmath>
#include <numbers>
#include <vector>

namespace stage
{

constexpr float PI = std::numbers::pi_v<float>;

struct Point
{
    float x = 0;
    float y = 0;

    Point operator+(Point other) const { return {x + other.x, y + other.y}; }
    Point operator-(Point other) const { return {x - other.x, y - other.y}; }
    Point operator*(float factor) const { return {x * factor, y * factor}; }
    bool operator==(const Point&) const = default;
    float length() const { return std::hypot(x, y); }
};

struct Size
{
    float width = 0;
    float height = 0;

    bool operator==(const Size&) const = default;
};

struct Rect
{
    float x = 0;
    float y = 0;
    float width = 0;
    float height = 0;

    float left() const { return x; }
    float top() const { return y; }
    float right() const { return x + width; }
    float bottom() const { return y + height; }
    Point center() const { return {x + width / 2, y + height / 2}; }
    bool isEmpty() const { return width <= 0 || height <= 0; }
    bool operator==(const Rect&) const = default;

    // Left and top edge belong to the rectangle, right and bottom edge don't: neighbours share no point.
    bool contains(Point p) const { return p.x >= x && p.y >= y && p.x < right() && p.y < bottom(); }
    bool intersects(const Rect& other) const
    {
        return x < other.right() && other.x < right() && y < other.bottom() && other.y < bottom();
    }
    // Empty when the rectangles don't intersect.
    Rect intersection(const Rect& other) const
    {
        const float l = std::max(x, other.x), t = std::max(y, other.y);
        const float w = std::min(right(), other.right()) - l, h = std::min(bottom(), other.bottom()) - t;
        return w > 0 && h > 0 ? Rect{l, t, w, h} : Rect{};
    }
    // The smallest rectangle around this one and `other`; one without width and height is ignored.
    Rect united(const Rect& other) const
    {
        if (width <= 0 && height <= 0)
            return other;
        if (other.width <= 0 && other.height <= 0)
            return *this;
        const float l = std::min(x, other.x), t = std::min(y, other.y);
        return {l, t, std::max(right(), other.right()) - l, std::max(bottom(), other.bottom()) - t};
    }
};

// The box around the points, larger by `margin` on each side.
inline Rect boundsOf(const std::vector<Point>& points, float margin = 0)
{
    if (points.empty())
        return {};
    const auto [left, right] = std::ranges::minmax(points, {}, &Point::x);
    const auto [top, bottom] = std::ranges::minmax(points, {}, &Point::y);
    return {left.x - margin, top.y - margin, right.x - left.x + 2 * margin, bottom.y - top.y + 2 * margin};
}

// x' = a x + c y + tx,  y' = b x + d y + ty
struct Matrix
{
    float a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0;

    Point apply(Point p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }

    // Applies `inner` first, then this matrix.
    Matrix operator*(const Matrix& inner) const
    {
        return {a * inner.a + c * inner.b,        b * inner.a + d * inner.b,
                a * inner.c + c * inner.d,        b * inner.c + d * inner.d,
                a * inner.tx + c * inner.ty + tx, b * inner.tx + d * inner.ty + ty};
    }

    // The factor by which the matrix scales lengths: the geometric mean of those for width and height.
    float scale() const { return std::sqrt(std::abs(a * d - b * c)); }

    // A matrix that flattens everything (scale 0) has no inverse, so a display object flattened by it can't
    // be touched.
    bool isInvertible() const { return std::abs(a * d - b * c) > 1e-12f; }
    Matrix inverse() const
    {
        const float determinant = a * d - b * c;
        return {d / determinant,
                -b / determinant,
                -c / determinant,
                a / determinant,
                (c * ty - d * tx) / determinant,
                (b * tx - a * ty) / determinant};
    }

    // The box around a rectangle's transformed corners.
    Rect apply(const Rect& r) const
    {
        const Point corner = apply(Point{r.x, r.y});
        const float widthAlongX = a * r.width, heightAlongX = c * r.height, widthAlongY = b * r.width,
                    heightAlongY = d * r.height;
        return {corner.x + std::min(widthAlongX, 0.f) + std::min(heightAlongX, 0.f),
                corner.y + std::min(widthAlongY, 0.f) + std::min(heightAlongY, 0.f),
                std::abs(widthAlongX) + std::abs(heightAlongX),
                std::abs(widthAlongY) + std::abs(heightAlongY)};
    }
};

} // namespace stage

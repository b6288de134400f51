#include "stage/controls/Key.h"

#include "stage/controls/Look.h"

#include <algorithm>
#include <cmath>
#include <vector>

namespace stage
{

namespace
{

// The outline of the edge that shows below a plate's upper side. It doesn't go on under the upper side, since
// a disabled key is half transparent.
std::vector<Point> lowerEdge(const Rect& plate, float thickness, float radius)
{
    constexpr int STEP_COUNT = 8; // per corner
    std::vector<Point> arc;
    for (int i = 0; i <= 2 * STEP_COUNT + 1; ++i)
    {
        const bool isLeft = i > STEP_COUNT;
        const float angle = PI / 2 * static_cast<float>(i - isLeft) / STEP_COUNT;
        const Point arcCenter = {isLeft ? plate.left() + radius : plate.right() - radius,
                                 plate.bottom() - radius};
        arc.push_back(arcCenter + Point{std::cos(angle), std::sin(angle)} * radius);
    }
    std::vector<Point> edge = arc;
    for (auto point = arc.rbegin(); point != arc.rend(); ++point)
        edge.push_back(*point + Point{0, thickness});
    return edge;
}

} // namespace

Key::Key(float width, float height, Color color) : _size{width, height}, _color(color)
{
    redraw();
}

void Key::setSize(float width, float height)
{
    _size = {width, height};
    redraw();
}

void Key::setColor(Color color)
{
    _color = color;
    redraw();
}

Rect Key::upperSide() const
{
    return {0, 0, _size.width, _size.height - std::min(9.f, _size.height / 10)};
}

float Key::sink(float depth)
{
    constexpr float SUNK_PART = 0.75f; // of the edge's height, when the key is fully pressed
    _sunkDepth = depth * SUNK_PART * (_size.height - upperSide().height);
    redraw();
    return _sunkDepth;
}

void Key::redraw()
{
    using namespace look;
    const float radius = std::min({20.f, _size.width / 4, _size.height / 4});
    const Rect plate = upperSide();
    const Rect face = {2.5f, 2.5f, plate.width - 5, plate.height - 5};

    clear();
    drawShadow(*this, {0, 0, _size.width, _size.height - _sunkDepth}, radius);
    polygon(lowerEdge(plate, _size.height - plate.height - _sunkDepth, radius),
            {.color = mixed(_color, SHADE, 0.42f)});
    // The rim catches the light, most of all along the upper edge.
    rect(plate, {.color = mixed(_color, WHITE, 0.6f), .toColor = mixed(_color, WHITE, 0.06f)},
         Radii::all(radius));
    rect(face, {.color = mixed(_color, WHITE, 0.14f), .toColor = mixed(_color, SHADE, 0.12f)},
         Radii::all(radius - 2));
}

} // namespace stage

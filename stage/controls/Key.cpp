#include "stage/controls/Key.h"

#include "stage/controls/Look.h"

namespace stage
{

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

Rect Key::top() const
{
    return {0, 0, _size.width, _size.height - std::min(9.f, _size.height / 10)};
}

void Key::redraw()
{
    using namespace look;
    const float radius = std::min({20.f, _size.width / 4, _size.height / 4});
    const Rect plate = top();
    const Rect face = {2.5f, 2.5f, plate.width - 5, plate.height - 5};

    clear();
    drawShadow(*this, {0, 0, _size.width, _size.height}, radius);
    rect({0, plate.height / 2, _size.width, _size.height - plate.height / 2},
         {.color = mixed(_color, SHADE, 0.42f)}, {0, 0, radius, radius});
    // The rim catches the light, most of all along the upper edge.
    rect(plate, {.color = mixed(_color, WHITE, 0.6f), .toColor = mixed(_color, WHITE, 0.06f)},
         Radii::all(radius));
    rect(face, {.color = mixed(_color, WHITE, 0.14f), .toColor = mixed(_color, SHADE, 0.12f)},
         Radii::all(radius - 2));
}

} // namespace stage

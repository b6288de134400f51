/*
 * Gives the controls their common look: colours mixed channel by channel, and shadows and paper
 * sheets built from overlapping rounded rectangles.
 */
#include "stage/controls/Look.h"

#include <algorithm>
#include <cmath>

namespace stage::look
{

Color mixed(Color from, Color to, float fraction)
{
    Color result = 0;
    for (int shift = 0; shift < 24; shift += 8)
    {
        // Each 8-bit channel is mixed by itself: from 0x00 to 0xFF at 0.2 gives 51. A fraction
        // outside 0 to 1 could spill into the neighbouring channel.
        const auto a = static_cast<float>(from >> shift & 0xFF), b = static_cast<float>(to >> shift & 0xFF);
        result |= static_cast<Color>(std::lround(a + (b - a) * fraction)) << shift;
    }
    return result;
}

void drawShadow(Shape& shape, Rect area, float radius)
{
    // Layers that add up to a shadow with soft edges, about 40 % dark in the middle.
    struct Layer
    {
        float spread, alpha;
    };
    static constexpr Layer LAYERS[] = {{7, 0.02f},     {5.2f, 0.035f},  {3.6f, 0.05f},  {2, 0.065f},
                                       {0.4f, 0.075f}, {-1.2f, 0.075f}, {-2.8f, 0.07f}, {-4.4f, 0.06f}};
    // The shadow falls 3 units right and 5 down. A negative spread makes a layer smaller than the
    // area, with a smaller radius.
    for (const auto& [spread, alpha] : LAYERS)
        shape.rect(
            {area.x + 3 - spread, area.y + 5 - spread, area.width + 2 * spread, area.height + 2 * spread},
            {.color = SHADE, .alpha = alpha}, Radii::all(std::max(0.f, radius + spread)));
}

void drawSheet(Shape& shape, Rect area)
{
    constexpr float RADIUS = 20, LINE_WIDTH = 2;
    drawShadow(shape, area, RADIUS);
    shape.rect(area, {.color = WHITE, .toColor = mixed(LIGHT, SHADE, 0.2f)}, Radii::all(RADIUS));
    // Inset by the line width, so that the first rectangle stays visible as a rim.
    shape.rect(
        {area.x + LINE_WIDTH, area.y + LINE_WIDTH, area.width - 2 * LINE_WIDTH, area.height - 2 * LINE_WIDTH},
        {.color = LIGHT, .toColor = mixed(LIGHT, SHADE, 0.07f)}, Radii::all(RADIUS - LINE_WIDTH));
}

} // namespace stage::look

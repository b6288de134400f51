/*
 * Builds water from a still quad with a colour gradient and a waving ribbon along its upper edge,
 * both relative to the area's upper left corner.
 */
#pragma once

#include "stage/Stage.h"
#include "stage/display/Quad.h"
#include "stage/display/Ribbon.h"

namespace space
{

// Deep water whose surface ripples.
class Sea : public stage::Node
{
public:
    explicit Sea(stage::Rect area)
    {
        constexpr stage::Color UPPER_COLOR = 0x08ACFF, LOWER_COLOR = 0x0073AD, CREST_COLOR = 0x61CAFF;
        constexpr float CREST_HEIGHT = 5, CREST_THICKNESS = 20;
        constexpr float WAVELENGTH = 160, OUT_OF_SIGHT = stage::Stage::OUT_OF_SIGHT;
        setTouchable(false);
        setPosition(area.x, area.y);
        // The extra unit makes up for the shift upwards below, so that the lower edge stays at the
        // area's height.
        const auto water = add<stage::Quad>(area.width, area.height + 1);
        water->setColors({UPPER_COLOR, UPPER_COLOR, LOWER_COLOR, LOWER_COLOR});
        water->setY(-1); // closes the gap that would show under the highest crest
        // The ribbon's second colour is the quad's upper one, so that crest and water blend.
        add<stage::Ribbon>(std::vector<stage::Point>{{-OUT_OF_SIGHT, -CREST_HEIGHT},
                                                     {area.width + OUT_OF_SIGHT, -CREST_HEIGHT}},
                           CREST_THICKNESS, CREST_COLOR, UPPER_COLOR)
            ->setWave(5, WAVELENGTH, 1);
    }
};

} // namespace space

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
        constexpr stage::Color UPPER = 0x08ACFF, LOWER = 0x0073AD, CREST = 0x61CAFF;
        constexpr float CREST_HEIGHT = 5, CREST_THICKNESS = 20;
        constexpr float WAVELENGTH = 160, OUT_OF_SIGHT = stage::Stage::OUT_OF_SIGHT;
        setTouchable(false);
        setPosition(area.x, area.y);
        const auto water = add<stage::Quad>(area.width, area.height + 1);
        water->setColors({UPPER, UPPER, LOWER, LOWER});
        water->setY(-1); // or a gap would show under the highest crest
        add<stage::Ribbon>(std::vector<stage::Point>{{-OUT_OF_SIGHT, -CREST_HEIGHT},
                                                     {area.width + OUT_OF_SIGHT, -CREST_HEIGHT}},
                           CREST_THICKNESS, CREST, UPPER)
            ->setWave(5, WAVELENGTH, 1);
    }
};

} // namespace space

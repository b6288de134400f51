#pragma once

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
        setTouchable(false);
        setPosition(area.x, area.y);
        add<stage::Quad>(area.width, area.height)->setColors({UPPER, UPPER, LOWER, LOWER});
        add<stage::Ribbon>(std::vector<stage::Point>{{-1, -CREST_HEIGHT}, {area.width + 1, -CREST_HEIGHT}},
                           CREST_THICKNESS, CREST, UPPER)
            ->setWave(5, 160, 1);
    }
};

} // namespace space

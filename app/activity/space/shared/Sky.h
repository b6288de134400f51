#pragma once

#include "stage/Stage.h"
#include "stage/display/Quad.h"
#include "stage/display/Shape.h"

namespace space
{

// A clear sky as wide as the screen, with the sun at the upper left unless another place is given.
class Sky : public stage::Node
{
public:
    explicit Sky(float height) : Sky(height, {190, height / 4}) {}
    Sky(float height, stage::Point sun)
    {
        setTouchable(false);
        add<stage::Quad>(stage::Stage::WIDTH, height)->setColors({0x0071BC, 0x0071BC, 0x8DD7F7, 0x8DD7F7});
        const auto light = add<stage::Shape>();
        for (const float reach : {1.3f, 0.8f, 0.45f})
            light->circle(sun, height * reach,
                          {.color = stage::LIGHT, .alpha = 0.2f, .toAlpha = 0, .isRadial = true});
        light->circle(sun, height / 5,
                      {.color = stage::LIGHT, .alpha = 0.7f, .toAlpha = 0, .isRadial = true});
        light->circle(sun, height / 10,
                      {.color = stage::LIGHT, .alpha = 1, .toAlpha = 0.8f, .isRadial = true});
    }
};

} // namespace space

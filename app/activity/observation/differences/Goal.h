#pragma once

#include "stage/display/Shape.h"

namespace differences
{

// A row of rings, one for each difference. Each find fills the next ring. Positioned by its centre.
class Goal : public stage::Shape
{
public:
    void update(int foundCount, int differenceCount)
    {
        constexpr float STEP = 40, RADIUS = 12;
        const float width = STEP * static_cast<float>(differenceCount + 1);
        clear();
        rect({-width / 2, -STEP / 2, width, STEP}, {.color = stage::BLACK, .alpha = 0.5f},
             stage::Radii::all(STEP / 4));
        for (int i = 0; i < differenceCount; ++i)
        {
            const stage::Point middle{STEP * static_cast<float>(i + 1) - width / 2, 0};
            if (i < foundCount)
                circle(middle, RADIUS, {.color = 0xFFFF00});
            ring(middle, RADIUS, {.thickness = 2});
        }
    }
};

} // namespace differences

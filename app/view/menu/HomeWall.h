#pragma once

#include "app/view/base/Colors.h"
#include "stage/display/Node.h"

namespace menu
{

// The painted wooden wall behind the home screens, in afternoon light from the upper left.
class HomeWall : public stage::Node
{
public:
    // `light` should have the wall's own hue: cream light turns grey on blue.
    explicit HomeWall(stage::Color color = colors::WALL, stage::Color light = 0x7FE0FF);
};

} // namespace menu

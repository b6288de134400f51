#pragma once

#include "app/view/base/Colors.h"
#include "stage/display/Node.h"

namespace menu
{

// The painted wooden wall behind the home screens, in afternoon light from the upper left.
class HomeWall : public stage::Node
{
public:
    explicit HomeWall(stage::Color color = colors::WALL);
};

} // namespace menu

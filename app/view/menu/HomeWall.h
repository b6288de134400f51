#pragma once

#include "stage/display/Node.h"

namespace menu
{

// The painted wooden wall behind the home screens, in afternoon light from the upper left.
class HomeWall : public stage::Node
{
public:
    HomeWall();
};

} // namespace menu

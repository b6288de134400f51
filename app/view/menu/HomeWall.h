#pragma once

#include "stage/display/Node.h"

// The painted wooden wall behind the home screens, in afternoon light from the upper left.
class HomeWall : public stage::Node
{
public:
    HomeWall();
};

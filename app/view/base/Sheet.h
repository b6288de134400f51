#pragma once

#include "stage/display/Shape.h"

// A rounded sheet of paper that lies on the ground and throws its shadow there.
class Sheet : public stage::Node
{
public:
    Sheet(float width, float height, stage::Fill fill);
};

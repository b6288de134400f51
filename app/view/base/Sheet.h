#pragma once

#include "stage/display/Shape.h"

// A rounded sheet of paper with its shadow.
class Sheet : public stage::Node
{
public:
    Sheet(float width, float height, stage::Fill fill);
};

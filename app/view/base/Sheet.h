#pragma once

#include "stage/assets/Assets.h"
#include "stage/display/Shape.h"

// A rounded sheet of paper that lies on the ground and throws its shadow there.
class Sheet : public stage::Node
{
public:
    // `pictures`: where the paper and the light on it are found.
    Sheet(const stage::Assets& pictures, float width, float height, stage::Fill fill);

protected:
    stage::Size size() const override { return _size; }

private:
    stage::Size _size;
};

#pragma once

#include "stage/display/SlicedImage.h"

// The soft shadow around a sheet or tile. All shadows share one picture, and they add nothing to the bounds
// of their parents.
class SheetShadow : public stage::SlicedImage
{
public:
    explicit SheetShadow(stage::Rect sheet);

protected:
    stage::Rect ownBounds() const override { return {}; }
};

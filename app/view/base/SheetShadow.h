#pragma once

#include "stage/display/SlicedImage.h"

// The soft shadow that a sheet or tile throws on what it lies on. All share one picture, and it adds nothing
// to the bounds of whatever throws it.
class SheetShadow : public stage::SlicedImage
{
public:
    explicit SheetShadow(stage::Rect sheet);

protected:
    stage::Rect ownBounds() const override { return {}; }
};

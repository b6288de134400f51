#pragma once

#include "stage/display/AreaImage.h"

namespace stage
{

struct Insets
{
    float left = 0, top = 0, right = 0, bottom = 0;

    static Insets all(float inset) { return {inset, inset, inset, inset}; }
};

// A picture cut in nine, of which only the edges and the middle stretch to fill the area, not the corners.
class SlicedImage : public AreaImage
{
public:
    SlicedImage(Ref<Texture> texture, Insets insets, float width, float height, Color tint = WHITE);

protected:
    void paint(Painter& painter, const Matrix& toScreen, float alpha) override;

private:
    Insets _insets;
};

} // namespace stage

#pragma once

#include "stage/display/AreaImage.h"

namespace stage
{

// A picture repeated at its own size over an area, and cut off at the area's edges. An area exactly as wide
// as the stage also fills the side margins.
class TiledImage : public AreaImage
{
public:
    TiledImage(Ref<Texture> texture, float width, float height, Color tint = WHITE);

    // Sets where the upper left corner of one tile lies. Changing it makes the pattern drift.
    void setOffset(float x, float y);

protected:
    void paint(Painter& painter, const Matrix& toScreen, float alpha) override;

private:
    Point _offset;
};

} // namespace stage

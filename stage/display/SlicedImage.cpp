/*
 * Draws a picture in nine pieces, so that it can be stretched while its borders keep their
 * thickness. axisCuts() divides each axis into three strips, both in the texture page and in the
 * node's own units. paint() combines the columns with the rows and draws one quad for each piece
 * that has an area.
 */
#include "stage/display/SlicedImage.h"

#include "stage/draw/Painter.h"

#include <array>

namespace stage
{

namespace
{

// Four cuts bound three strips; the same index in both arrays means the same cut.
struct Cuts
{
    std::array<float, 4> pixels;
    std::array<float, 4> units;
};

// Returns the cuts along one axis. If the area is too small for both insets, they shrink in proportion.
Cuts axisCuts(float pixelStart, float pixelSize, float pictureSize, float startInset, float endInset,
              float areaSize)
{
    // Insets are given in units, and this converts them to pixels of the texture page.
    const float density = pixelSize / pictureSize;
    // With insets of 20 and 20 in an area of 30, the scale is 0.75: both borders become 15 and the
    // middle vanishes. Only the unit cuts shrink, so the borders are squeezed, not cropped. The
    // tiny minimum avoids dividing by zero without insets.
    const float insetScale = std::min(1.f, areaSize / std::max(startInset + endInset, 1e-6f));
    return {{pixelStart, pixelStart + startInset * density, pixelStart + pixelSize - endInset * density,
             pixelStart + pixelSize},
            {0, startInset * insetScale, areaSize - endInset * insetScale, areaSize}};
}

} // namespace

SlicedImage::SlicedImage(Ref<Texture> texture, Insets insets, float width, float height, Color tint)
    : AreaImage(std::move(texture), width, height, tint), _insets(insets)
{
}

void SlicedImage::paint(Painter& painter, const Matrix& toScreen, float alpha)
{
    const Rect pixels = _texture->pixelsInPage();
    const Cuts columnCuts =
        axisCuts(pixels.x, pixels.width, _texture->width(), _insets.left, _insets.right, _size.width);
    const Cuts rowCuts =
        axisCuts(pixels.y, pixels.height, _texture->height(), _insets.top, _insets.bottom, _size.height);
    for (int row = 0; row < 3; ++row)
        for (int column = 0; column < 3; ++column)
        {
            const Rect area{columnCuts.units[column], rowCuts.units[row],
                            columnCuts.units[column + 1] - columnCuts.units[column],
                            rowCuts.units[row + 1] - rowCuts.units[row]};
            // Strips have no size where an inset is zero or the borders fill the whole area.
            if (!area.isEmpty())
                painter.drawQuad(_texture->page(),
                                 {columnCuts.pixels[column], rowCuts.pixels[row],
                                  columnCuts.pixels[column + 1] - columnCuts.pixels[column],
                                  rowCuts.pixels[row + 1] - rowCuts.pixels[row]},
                                 area, toScreen, _tint, alpha);
        }
}

} // namespace stage

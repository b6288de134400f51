#include "stage/display/SlicedImage.h"

#include "stage/draw/Painter.h"

#include <array>

namespace stage
{

namespace
{

struct Cuts
{
    std::array<float, 4> pixels;
    std::array<float, 4> units;
};

// The cuts along one axis. An area too small for both insets shrinks them alike.
Cuts cut(float start, float pixels, float pictureUnits, float startInset, float endInset, float size)
{
    const float density = pixels / pictureUnits;
    const float squeeze = std::min(1.f, size / std::max(startInset + endInset, 1e-6f));
    return {{start, start + startInset * density, start + pixels - endInset * density, start + pixels},
            {0, startInset * squeeze, size - endInset * squeeze, size}};
}

} // namespace

SlicedImage::SlicedImage(Ref<Texture> texture, Insets insets, float width, float height, Color tint)
    : AreaImage(std::move(texture), width, height, tint), _insets(insets)
{
}

void SlicedImage::paint(Painter& painter, const Matrix& toScreen, float alpha)
{
    const Rect pixels = _texture->pixelsInPage();
    const Cuts across =
        cut(pixels.x, pixels.width, _texture->width(), _insets.left, _insets.right, _size.width);
    const Cuts down =
        cut(pixels.y, pixels.height, _texture->height(), _insets.top, _insets.bottom, _size.height);
    for (int row = 0; row < 3; ++row)
        for (int column = 0; column < 3; ++column)
        {
            const Rect area{across.units[column], down.units[row],
                            across.units[column + 1] - across.units[column],
                            down.units[row + 1] - down.units[row]};
            if (!area.isEmpty())
                painter.quad(_texture->page(),
                             {across.pixels[column], down.pixels[row],
                              across.pixels[column + 1] - across.pixels[column],
                              down.pixels[row + 1] - down.pixels[row]},
                             area, toScreen, _tint, alpha);
        }
}

} // namespace stage

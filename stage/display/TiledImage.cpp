#include "stage/display/TiledImage.h"

#include "stage/Stage.h"
#include "stage/draw/Painter.h"

namespace stage
{

TiledImage::TiledImage(Ref<Texture> texture, float width, float height, Color tint)
    : AreaImage(std::move(texture), width, height, tint)
{
}

void TiledImage::setOffset(float x, float y)
{
    _offset = {x, y};
    markChanged();
}

void TiledImage::paint(Painter& painter, const Matrix& toScreen, float alpha)
{
    const float width = _texture->width(), height = _texture->height();
    if (width <= 0 || height <= 0)
        return;
    // Unless the picture was packed for tiling, half a pixel is left out along its edges: there, colours
    // blend with what lies around the picture on its page.
    const float inset = _texture->repeatsEdge() ? 0 : 0.5f;
    const Rect wholePicture = _texture->pixelsInPage();
    const Rect pixels{wholePicture.x + inset, wholePicture.y + inset, wholePicture.width - 2 * inset,
                      wholePicture.height - 2 * inset};
    const float pixelsPerUnitX = pixels.width / width, pixelsPerUnitY = pixels.height / height;
    const Painter::VertexColors colors = Painter::sameColors(vertexColor(_tint, alpha));

    // Row and column 0 start at the offset. Neighbouring tiles compute their common edge alike: no gap opens.
    const Rect area = Stage::withSideMargins(ownBounds());
    const int firstColumn = static_cast<int>(std::floor((area.left() - _offset.x) / width));
    const int firstRow = static_cast<int>(std::floor(-_offset.y / height));
    int indexCount = 0;
    for (int row = firstRow; _offset.y + row * height < _size.height; ++row)
        for (int column = firstColumn; _offset.x + column * width < area.right(); ++column)
        {
            const float x = _offset.x + column * width, nextX = _offset.x + (column + 1) * width;
            const float y = _offset.y + row * height, nextY = _offset.y + (row + 1) * height;
            const float left = std::max(x, area.left()), right = std::min(nextX, area.right());
            const float top = std::max(y, 0.f), bottom = std::min(nextY, _size.height);
            if (right <= left || bottom <= top)
                continue;
            painter.drawQuad(_texture->page(),
                             {pixels.x + (left - x) * pixelsPerUnitX, pixels.y + (top - y) * pixelsPerUnitY,
                              (right - left) * pixelsPerUnitX, (bottom - top) * pixelsPerUnitY},
                             {left, top, right - left, bottom - top}, toScreen, colors);
            indexCount += 6;
        }
    if (!Painter::isOpaque(colors))
        return;
    const Rect& opaqueArea = _texture->opaqueArea();
    if (_texture->isSolid())
        painter.markOpaque(area, toScreen, indexCount);
    else if (indexCount == 6) // a single tile is visible, so there are no seams
        painter.markOpaque(area.intersection({_offset.x + firstColumn * width + opaqueArea.x,
                                              _offset.y + firstRow * height + opaqueArea.y, opaqueArea.width,
                                              opaqueArea.height}),
                           toScreen);
}

} // namespace stage

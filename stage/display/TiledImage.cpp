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
    // A picture that wasn't packed to be tiled loses half a texel all round, since other pictures of its page
    // lie beside it.
    const float inset = _texture->repeatsEdge() ? 0 : 0.5f;
    const Rect whole = _texture->pixelsInPage();
    const Rect pixels{whole.x + inset, whole.y + inset, whole.width - 2 * inset, whole.height - 2 * inset};
    const float perX = pixels.width / width, perY = pixels.height / height;
    const Painter::VertexColors colors = Painter::uniform(vertexColor(_tint, alpha));

    // Tiles count from the offset. Neighbouring tiles compute their common edge alike, so that no gap opens.
    const Rect area = Stage::withSides(ownBounds());
    const int firstX = static_cast<int>(std::floor((area.left() - _offset.x) / width));
    const int firstY = static_cast<int>(std::floor(-_offset.y / height));
    int indexCount = 0;
    for (int row = firstY; _offset.y + row * height < _size.height; ++row)
        for (int column = firstX; _offset.x + column * width < area.right(); ++column)
        {
            const float x = _offset.x + column * width, nextX = _offset.x + (column + 1) * width;
            const float y = _offset.y + row * height, nextY = _offset.y + (row + 1) * height;
            const float left = std::max(x, area.left()), right = std::min(nextX, area.right());
            const float top = std::max(y, 0.f), bottom = std::min(nextY, _size.height);
            if (right <= left || bottom <= top)
                continue;
            painter.quad(_texture->page(),
                         {pixels.x + (left - x) * perX, pixels.y + (top - y) * perY, (right - left) * perX,
                          (bottom - top) * perY},
                         {left, top, right - left, bottom - top}, toScreen, colors);
            indexCount += 6;
        }
    if (!Painter::isOpaque(colors))
        return;
    const Rect& solid = _texture->solid();
    if (_texture->isSolid())
        painter.cover(area, toScreen, indexCount);
    else if (indexCount == 6) // only one tile shows, and no seam
        painter.cover(area.intersection({_offset.x + firstX * width + solid.x,
                                         _offset.y + firstY * height + solid.y, solid.width, solid.height}),
                      toScreen);
}

} // namespace stage

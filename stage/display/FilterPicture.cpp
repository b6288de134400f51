#include "stage/display/FilterPicture.h"

#include "stage/draw/Painter.h"

namespace stage
{

namespace
{

constexpr float LARGEST_SIDE = 2048; // of a picture, in pixels

// Emptied drawings, whose memory the next drawings reuse. Nested filters need several at a time.
std::vector<Drawing> emptyDrawings;

Drawing takeEmptyDrawing()
{
    if (emptyDrawings.empty())
        return {};
    Drawing drawing = std::move(emptyDrawings.back());
    emptyDrawings.pop_back();
    return drawing;
}

void recycle(Drawing drawing)
{
    drawing.clear();
    emptyDrawings.push_back(std::move(drawing));
}

} // namespace

void FilterPicture::update(const DrawContent& draw, float pixelsPerUnit, float blur,
                           PaintedPage::Effects effects)
{
    // Keeps the resolution while the scale changes little, so that a pulsing object can reuse its picture.
    if (pixelsPerUnit < 0.8f * _pixelsPerUnit || pixelsPerUnit > 1.25f * _pixelsPerUnit)
        _pixelsPerUnit = pixelsPerUnit;

    Painter painter(takeEmptyDrawing());
    draw(painter, {_pixelsPerUnit, 0, 0, _pixelsPerUnit, 0, 0});
    Drawing drawing = painter.takeDrawing();
    const Rect drawnArea = drawing.bounds();
    if (drawnArea.isEmpty())
    {
        _page = nullptr;
        return recycle(std::move(drawing));
    }

    // Half the resolution is enough for a soft shadow.
    const bool isSoft = effects.isSilhouette && blur * _pixelsPerUnit > 1;
    const float pictureScale =
        std::min(isSoft ? 0.5f : 1, LARGEST_SIDE / std::max(drawnArea.width, drawnArea.height));
    const float density = _pixelsPerUnit * pictureScale;
    // The picture begins at a whole pixel, so that edges stay crisp, and has a margin for the blur.
    effects.blur = blur * density;
    const float margin = std::ceil(2.5f * effects.blur) + 2;
    const float left = std::floor(drawnArea.x * pictureScale) - margin,
                top = std::floor(drawnArea.y * pictureScale) - margin;
    const float width = std::ceil(drawnArea.right() * pictureScale) + margin - left;
    const float height = std::ceil(drawnArea.bottom() * pictureScale) + margin - top;
    _area = {left / density, top / density, width / density, height / density};
    drawing.scaleAndMove(pictureScale, {-left, -top});

    const std::uint64_t fingerprint = drawing.fingerprint();
    const bool pageFits =
        _page && _page->width() == width && _page->height() == height && _page->effects() == effects;
    if (pageFits && fingerprint == _fingerprint)
        return recycle(std::move(drawing));
    _fingerprint = fingerprint;
    if (!pageFits)
        _page = make<PaintedPage>(static_cast<int>(width), static_cast<int>(height), effects);
    _page->clear();
    _page->paint(std::move(drawing));
}

} // namespace stage

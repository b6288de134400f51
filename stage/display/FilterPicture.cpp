#include "stage/display/FilterPicture.h"

#include "stage/draw/Painter.h"

namespace stage
{

namespace
{

constexpr float LARGEST_SIDE = 2048;

// Empty drawings, whose memory the next drawings reuse. Nested filters need a drawing each.
std::vector<Drawing> emptyDrawings;

Drawing takeMemory()
{
    if (emptyDrawings.empty())
        return {};
    Drawing memory = std::move(emptyDrawings.back());
    emptyDrawings.pop_back();
    return memory;
}

void giveBack(Drawing drawing)
{
    drawing.clear();
    emptyDrawings.push_back(std::move(drawing));
}

} // namespace

void FilterPicture::update(const DrawContent& draw, float pixelsPerUnit, float blur,
                           PaintedPage::Finish finish)
{
    // While an object pulses a little, its picture keeps its resolution.
    if (pixelsPerUnit < 0.8f * _pixelsPerUnit || pixelsPerUnit > 1.25f * _pixelsPerUnit)
        _pixelsPerUnit = pixelsPerUnit;

    Painter painter(takeMemory());
    draw(painter, {_pixelsPerUnit, 0, 0, _pixelsPerUnit, 0, 0});
    Drawing drawing = painter.takeDrawing();
    const Rect drawn = drawing.bounds();
    if (drawn.isEmpty())
    {
        _page = nullptr;
        return giveBack(std::move(drawing));
    }

    // Half the resolution is enough for a soft shadow.
    const bool isSoft = finish.isSilhouette && blur * _pixelsPerUnit > 1;
    const float shrink = std::min(isSoft ? 0.5f : 1, LARGEST_SIDE / std::max(drawn.width, drawn.height));
    const float density = _pixelsPerUnit * shrink;
    // The picture begins at a whole pixel, so that edges stay crisp, and has a margin for the blur.
    finish.blur = blur * density;
    const float margin = std::ceil(2.5f * finish.blur) + 2;
    const float left = std::floor(drawn.x * shrink) - margin, top = std::floor(drawn.y * shrink) - margin;
    const float width = std::ceil(drawn.right() * shrink) + margin - left;
    const float height = std::ceil(drawn.bottom() * shrink) + margin - top;
    _area = {left / density, top / density, width / density, height / density};
    drawing.scaleAndMove(shrink, {-left, -top});

    const std::uint64_t fingerprint = drawing.fingerprint();
    const bool fits =
        _page && _page->width() == width && _page->height() == height && _page->finish() == finish;
    if (fits && fingerprint == _fingerprint)
        return giveBack(std::move(drawing));
    _fingerprint = fingerprint;
    if (!fits)
        _page = make<PaintedPage>(static_cast<int>(width), static_cast<int>(height), finish);
    _page->clear();
    _page->paint(std::move(drawing));
}

} // namespace stage

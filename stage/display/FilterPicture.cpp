#include "stage/display/FilterPicture.h"

#include "stage/draw/Painter.h"

namespace stage
{

namespace
{

constexpr float LARGEST_SIDE = 2048;

} // namespace

void FilterPicture::update(const Content& draw, float shown, float blur, PaintedPage::Finish finish)
{
    // A piece that pulses a little needs no other picture.
    if (shown < 0.8f * _shown || shown > 1.25f * _shown)
        _density = _shown = shown;

    Painter painter;
    draw(painter, {_density, 0, 0, _density, 0, 0});
    Drawing drawing = painter.takeDrawing();
    Rect drawn = drawing.bounds();
    if (const float side = std::max(drawn.width, drawn.height); side > LARGEST_SIDE)
    {
        _density *= LARGEST_SIDE / side;
        draw(painter, {_density, 0, 0, _density, 0, 0});
        drawing = painter.takeDrawing();
        drawn = drawing.bounds();
    }
    if (drawn.isEmpty())
    {
        _page = nullptr;
        return;
    }

    // Whole pixels, so that what stands straight stays crisp; room for the blur, and clear pixels all round.
    finish.blur = blur * _density;
    const float margin = std::ceil(2.5f * finish.blur) + 2;
    const float left = std::floor(drawn.x) - margin, top = std::floor(drawn.y) - margin;
    const float width = std::ceil(drawn.right()) + margin - left;
    const float height = std::ceil(drawn.bottom()) + margin - top;
    _area = {left / _density, top / _density, width / _density, height / _density};
    drawing.move({-left, -top});

    const std::uint64_t fingerprint = drawing.fingerprint();
    const bool fits =
        _page && _page->width() == width && _page->height() == height && _page->finish() == finish;
    if (fits && fingerprint == _fingerprint)
        return;
    _fingerprint = fingerprint;
    if (!fits)
        _page = make<PaintedPage>(static_cast<int>(width), static_cast<int>(height), finish);
    _page->clear();
    _page->paint(std::move(drawing));
}

} // namespace stage

#include "stage/display/FilterPicture.h"

#include "stage/display/Node.h"
#include "stage/draw/Painter.h"

namespace stage
{

namespace
{

constexpr float LARGEST_SIDE = 2048;

} // namespace

void FilterPicture::update(Node& object, float shown, float blur, PaintedPage::Finish finish)
{
    // Room for the blur, and clear pixels round everything.
    const float margin = 2.5f * blur + 2;
    const Rect content = object.contentUnder({});
    if (content.isEmpty() || shown <= 0)
    {
        _page = nullptr;
        return;
    }
    _area = {content.x - margin, content.y - margin, content.width + 2 * margin, content.height + 2 * margin};

    // A piece that pulses a little needs no other picture.
    if (const float change = shown / std::max(_density, 1e-6f); change < 0.8f || change > 1.25f)
        _density = std::min(shown, LARGEST_SIDE / std::max(_area.width, _area.height));

    Painter painter;
    object.drawContent(painter, {_density, 0, 0, _density, -_area.x * _density, -_area.y * _density}, 1);
    const std::uint64_t fingerprint = painter.drawing().fingerprint();
    const int width = static_cast<int>(std::ceil(_area.width * _density));
    const int height = static_cast<int>(std::ceil(_area.height * _density));
    const bool hasSameSize = _page && _page->width() == width && _page->height() == height;
    if (hasSameSize && fingerprint == _fingerprint)
        return;
    _fingerprint = fingerprint;
    if (!hasSameSize)
    {
        finish.blur = blur * _density;
        _page = make<PaintedPage>(width, height, finish);
    }
    _page->clear();
    _page->paint(painter.takeDrawing());
}

} // namespace stage

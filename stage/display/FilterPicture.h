#pragma once

#include "stage/base/Geometry.h"
#include "stage/draw/PaintedPage.h"

#include <functional>

namespace stage
{

class Painter;

// A subtree as one picture, to be blurred, cast as a shadow or masked by a circle. While the subtree keeps
// its look and scale, the picture is reused.
class FilterPicture
{
public:
    using DrawContent = std::function<void(Painter& painter, const Matrix& toPicture)>;
    // Redraws the picture if needed. `pixelsPerUnit` is the object's scale on the screen; `blur` is in units.
    void update(const DrawContent& draw, float pixelsPerUnit, float blur, PaintedPage::Effects effects);

    bool isEmpty() const { return !_page; }
    PaintedPage& page() const { return *_page; }
    // The area that the picture covers, in the object's units.
    const Rect& area() const { return _area; }
    Rect pixelsInPage() const
    {
        return {0, 0, static_cast<float>(_page->width()), static_cast<float>(_page->height())};
    }

private:
    Ref<PaintedPage> _page;
    Rect _area;
    float _pixelsPerUnit = 0; // the scale for which the picture's resolution was chosen
    std::uint64_t _fingerprint = 0;
};

} // namespace stage

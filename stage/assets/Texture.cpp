/*
 * Places a picture within a texture page and works out what to draw of it. fromPixels() builds a
 * page for a single picture; the constructor derives the drawn rectangle and the opaque area from
 * the picture's place in pixels and its size in units. part() shares the page and name and changes
 * the rectangle and size, while pixels() asks the page's source again and cuts the picture out.
 */
#include "stage/assets/Texture.h"

#include "stage/assets/TexturePage.h"

namespace stage
{

Ref<Texture> Texture::fromPixels(Pixels pixels, float density)
{
    const int width = pixels.width(), height = pixels.height();
    // The page holds the picture, a transparent texel around it, which smooths its edges, and some white
    // texels.
    const int whiteX = width + 8, whiteSide = 3; // too far away to bleed into the picture's mip levels
    // Rounds up to a multiple of 8, so that three mip levels halve exactly.
    const auto roundedUp = [](int side) { return (side + 7) / 8 * 8; };
    // A 10 x 10 picture has its white texels at x = 18 and gets a page of 24 x 16: 21 and 12,
    // rounded up.
    Pixels page(roundedUp(whiteX + whiteSide), roundedUp(height + 2));
    page.copy(pixels, 0, 0, width, height, 1, 1);
    page.copy(Pixels(whiteSide, whiteSide, 0xFFFFFFFF), 0, 0, whiteSide, whiteSide, whiteX, 0);

    // Read before the call below, as its arguments may be evaluated in any order and one moves the
    // page away.
    const int pageWidth = page.width(), pageHeight = page.height();
    return make<Texture>("",
                         make<TexturePage>(pageWidth, pageHeight, Point{whiteX + 1.5f, 1.5f},
                                           [page = std::move(page)] { return page; }),
                         Rect{1, 1, static_cast<float>(width), static_cast<float>(height)},
                         Size{width / density, height / density}, false);
}

Texture::Texture(std::string name, Ref<TexturePage> page, Rect pixelsInPage, Size size, bool repeatsEdge,
                 Rect opaqueArea)
    : _name(std::move(name)), _page(std::move(page)), _pixelsInPage(pixelsInPage), _size(size),
      _repeatsEdge(repeatsEdge)
{
    updateDrawn(!repeatsEdge);
    // Filtering blends each pixel of the screen from texels up to this far away.
    constexpr float FILTER_REACH = 1.5f;
    // A 10-pixel side keeps 7; one of 3 or less leaves nothing, and _opaqueArea stays empty.
    const Rect inner{opaqueArea.x + FILTER_REACH, opaqueArea.y + FILTER_REACH,
                     opaqueArea.width - 2 * FILTER_REACH, opaqueArea.height - 2 * FILTER_REACH};
    const bool isWhollySolid =
        !opaqueArea.isEmpty() && opaqueArea == Rect{0, 0, pixelsInPage.width, pixelsInPage.height};
    if (repeatsEdge && isWhollySolid)
        _opaqueArea = {0, 0, size.width, size.height};
    else if (!inner.isEmpty())
        _opaqueArea =
            Matrix{size.width / pixelsInPage.width, 0, 0, size.height / pixelsInPage.height}.apply(inner);
}

Texture::~Texture() = default;

Ref<Texture> Texture::part(Rect region) const
{
    // Pixels per unit: 100 pixels shown as 50 units give 2, so a region at x = 10 starts 20 pixels
    // in.
    const float scaleX = _pixelsInPage.width / _size.width, scaleY = _pixelsInPage.height / _size.height;
    auto part = make<Texture>(_name, _page,
                              Rect{_pixelsInPage.x + region.x * scaleX, _pixelsInPage.y + region.y * scaleY,
                                   region.width * scaleX, region.height * scaleY},
                              Size{region.width, region.height}, false);
    // The constructor has included a transparent edge, but around a part may lie texels of the
    // rest of the picture.
    part->updateDrawn(false);
    return part;
}

void Texture::updateDrawn(bool hasTransparentEdge)
{
    // With 2 pixels per unit, the edge texel adds 0.5 units on each side of the area.
    const float edgeTexels = hasTransparentEdge ? 1 : 0;
    const float edgeWidth = edgeTexels * _size.width / _pixelsInPage.width,
                edgeHeight = edgeTexels * _size.height / _pixelsInPage.height;
    const float inverseWidth = 1.f / _page->width(), inverseHeight = 1.f / _page->height();
    _drawn = {{(_pixelsInPage.x - edgeTexels) * inverseWidth, (_pixelsInPage.y - edgeTexels) * inverseHeight,
               (_pixelsInPage.width + 2 * edgeTexels) * inverseWidth,
               (_pixelsInPage.height + 2 * edgeTexels) * inverseHeight},
              {-edgeWidth, -edgeHeight, _size.width + 2 * edgeWidth, _size.height + 2 * edgeHeight}};
}

Pixels Texture::pixels() const
{
    const auto rounded = [](float value) { return static_cast<int>(std::lround(value)); };
    Pixels picture(rounded(_pixelsInPage.width), rounded(_pixelsInPage.height));
    picture.copy(_page->pixels(), rounded(_pixelsInPage.x), rounded(_pixelsInPage.y), picture.width(),
                 picture.height(), 0, 0);
    return picture;
}

} // namespace stage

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
    Pixels page(roundedUp(whiteX + whiteSide), roundedUp(height + 2));
    page.copy(pixels, 0, 0, width, height, 1, 1);
    page.copy(Pixels(whiteSide, whiteSide, 0xFFFFFFFF), 0, 0, whiteSide, whiteSide, whiteX, 0);

    const int pageWidth = page.width(), pageHeight = page.height();
    return make<Texture>("",
                         make<TexturePage>(pageWidth, pageHeight, Point{whiteX + 1.5f, 1.5f},
                                           [page = std::move(page)] { return page; }),
                         Rect{1, 1, static_cast<float>(width), static_cast<float>(height)},
                         Size{width / density, height / density}, false);
}

Texture::Texture(std::string name, Ref<TexturePage> page, Rect pixelsInPage, Size size, bool repeatsEdge,
                 Rect solid)
    : _name(std::move(name)), _page(std::move(page)), _pixelsInPage(pixelsInPage), _size(size),
      _repeatsEdge(repeatsEdge)
{
    updateDrawn(!repeatsEdge);
    // Filtering blends each pixel of the screen from texels up to this far away.
    constexpr float REACH = 1.5f;
    const Rect inner{solid.x + REACH, solid.y + REACH, solid.width - 2 * REACH, solid.height - 2 * REACH};
    const bool isWhole = !solid.isEmpty() && solid == Rect{0, 0, pixelsInPage.width, pixelsInPage.height};
    if (repeatsEdge && isWhole)
        _solid = {0, 0, size.width, size.height};
    else if (!inner.isEmpty())
        _solid =
            Matrix{size.width / pixelsInPage.width, 0, 0, size.height / pixelsInPage.height}.apply(inner);
}

Texture::~Texture() = default;

Ref<Texture> Texture::part(Rect region) const
{
    const float scaleX = _pixelsInPage.width / _size.width, scaleY = _pixelsInPage.height / _size.height;
    auto part = make<Texture>(_name, _page,
                              Rect{_pixelsInPage.x + region.x * scaleX, _pixelsInPage.y + region.y * scaleY,
                                   region.width * scaleX, region.height * scaleY},
                              Size{region.width, region.height}, false);
    part->updateDrawn(false);
    return part;
}

void Texture::updateDrawn(bool hasTransparentEdge)
{
    const float texel = hasTransparentEdge ? 1 : 0;
    const float texelWidth = texel * _size.width / _pixelsInPage.width,
                texelHeight = texel * _size.height / _pixelsInPage.height;
    const float perX = 1.f / _page->width(), perY = 1.f / _page->height();
    _drawn = {{(_pixelsInPage.x - texel) * perX, (_pixelsInPage.y - texel) * perY,
               (_pixelsInPage.width + 2 * texel) * perX, (_pixelsInPage.height + 2 * texel) * perY},
              {-texelWidth, -texelHeight, _size.width + 2 * texelWidth, _size.height + 2 * texelHeight}};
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

#include "stage/display/Image.h"

#include "stage/display/CornerColors.h"

namespace stage
{

Image::Image(Ref<Texture> texture) : _texture(std::move(texture)) {}

void Image::setTexture(Ref<Texture> texture)
{
    _texture = std::move(texture);
    touchUp();
}

void Image::setTint(Color tint)
{
    setTints({tint, tint, tint, tint});
}

void Image::setTints(CornerColors tints)
{
    _tints = tints;
    touchUp();
}

void Image::setCornerAlphas(Corners alphas)
{
    _alphas = alphas;
    touchUp();
}

void Image::paint(Painter& painter, const Matrix& toScreen, float alpha)
{
    const auto [pixels, area] = _texture->drawn();
    painter.quad(_texture->page(), pixels, area, toScreen, cornerColors(_tints, _alphas, alpha));
}

} // namespace stage

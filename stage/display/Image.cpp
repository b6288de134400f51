#include "stage/display/Image.h"

#include "stage/draw/Painter.h"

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
    const Color colors[] = {tints.topLeft, tints.topRight, tints.bottomLeft, tints.bottomRight};
    for (int i = 0; i < 4; ++i)
        _corners[i] = (_corners[i] & 0xFF000000) | (colors[i] & 0xFFFFFF);
    touchUp();
}

void Image::setCornerAlphas(Corners alphas)
{
    const float parts[] = {alphas.topLeft, alphas.topRight, alphas.bottomLeft, alphas.bottomRight};
    for (int i = 0; i < 4; ++i)
        _corners[i] = (_corners[i] & 0xFFFFFF)
            | static_cast<std::uint32_t>(std::clamp(parts[i], 0.f, 1.f) * 255 + 0.5f) << 24;
    touchUp();
}

void Image::paint(Painter& painter, const Matrix& toScreen, float alpha)
{
    const auto color = [alpha](std::uint32_t corner)
    { return vertexColor(corner, (corner >> 24) / 255.f * alpha); };
    const auto [a, b, c, d] = _corners;
    const Texture::Drawn& drawn = _texture->drawn();
    painter.texels(_texture->page(), drawn.part, drawn.area, toScreen,
                   a == b && a == c && a == d ? Painter::uniform(color(a))
                                              : Painter::Corners{color(a), color(b), color(c), color(d)});
}

} // namespace stage

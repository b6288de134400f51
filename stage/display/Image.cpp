/*
 * Draws the texture with one tint or, once `_corners` exists, with a tint and an alpha for each
 * corner.
 */
#include "stage/display/Image.h"

#include "stage/display/CornerColors.h"
#include "stage/draw/Painter.h"

namespace stage
{

Image::Image(Ref<Texture> texture) : _texture(std::move(texture)) {}

void Image::setTexture(Ref<Texture> texture)
{
    _texture = std::move(texture);
    markChanged();
}

void Image::setTints(CornerColors tints)
{
    cornerLook().tints = tints;
    markChanged();
}

void Image::setCornerAlphas(CornerAlphas alphas)
{
    cornerLook().alphas = alphas;
    markChanged();
}

// Starts all corners with the plain tint, so that setting only the alphas keeps the colour. From
// then on paint() reads the corners instead of `_tint`.
Image::CornerLook& Image::cornerLook()
{
    if (!_corners)
        _corners = std::make_unique<CornerLook>(CornerLook{{_tint, _tint, _tint, _tint}, {}});
    return *_corners;
}

void Image::paint(Painter& painter, const Matrix& toScreen, float alpha)
{
    const Texture::Drawn& drawn = _texture->drawn();
    const Painter::VertexColors colors = _corners ? cornerColors(_corners->tints, _corners->alphas, alpha)
                                                  : Painter::sameColors(vertexColor(_tint, alpha));
    painter.drawUvQuad(_texture->page(), drawn.part, drawn.area, toScreen, colors);
    // An opaque texture still lets things shine through under a faded colour, so its opaque area
    // counts only if the colours are opaque too.
    if (Painter::isOpaque(colors))
        painter.markOpaque(_texture->opaqueArea(), toScreen);
}

} // namespace stage

#pragma once

#include "stage/assets/Texture.h"
#include "stage/display/Quad.h"

namespace stage
{

// A picture. Its tint is multiplied into it: black gives a clean silhouette.
class Image : public Node
{
public:
    explicit Image(Ref<Texture> texture);

    const Ref<Texture>& texture() const { return _texture; }
    // Takes the new picture's size; place, pivot and scale stay.
    void setTexture(Ref<Texture> texture);
    void setTint(Color tint);
    void setTints(CornerColors tints);
    void setCornerAlphas(Corners alphas);

    std::string pictureName() const override { return _texture->name(); }

protected:
    Rect ownBounds() const override { return {0, 0, _texture->width(), _texture->height()}; }
    void paint(Painter& painter, const Matrix& toScreen, float alpha) override;

private:
    Ref<Texture> _texture;
    // Of each corner, as 0xAARRGGBB; the order is that of Painter::Corners.
    std::array<std::uint32_t, 4> _corners = {~0u, ~0u, ~0u, ~0u};
};

} // namespace stage

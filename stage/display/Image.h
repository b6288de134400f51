#pragma once

#include "stage/assets/Texture.h"
#include "stage/display/Quad.h"

namespace stage
{

// A picture whose colours are multiplied by a tint: black gives a clean silhouette.
class Image : public Node
{
public:
    explicit Image(Ref<Texture> texture);

    const Ref<Texture>& texture() const { return _texture; }
    // The image gets the new picture's size, but keeps its place, pivot and scale.
    void setTexture(Ref<Texture> texture);
    void setTint(Color tint)
    {
        _tint = tint;
        if (_corners)
            _corners->tints = {tint, tint, tint, tint};
        markChanged();
    }
    void setTints(CornerColors tints);
    void setCornerAlphas(CornerAlphas alphas);

    std::string pictureName() const override { return _texture->name(); }

protected:
    Rect ownBounds() const override { return {0, 0, _texture->width(), _texture->height()}; }
    void paint(Painter& painter, const Matrix& toScreen, float alpha) override;

private:
    struct CornerLook
    {
        CornerColors tints;
        CornerAlphas alphas;
    };
    CornerLook& cornerLook();

    Ref<Texture> _texture;
    Color _tint = WHITE;
    std::unique_ptr<CornerLook> _corners; // null until setTints() or setCornerAlphas() is called
};

} // namespace stage

#pragma once

#include "stage/assets/Texture.h"
#include "stage/display/Node.h"

namespace stage
{

struct Insets
{
    float left = 0, top = 0, right = 0, bottom = 0;

    static Insets all(float inset) { return {inset, inset, inset, inset}; }
};

// A picture cut in nine: the corners keep their size, the edges and the middle stretch to fill the area.
class SlicedImage : public Node
{
public:
    SlicedImage(Ref<Texture> texture, Insets insets, float width, float height, Color tint = WHITE);

    void setSize(float width, float height) override;
    void setTexture(Ref<Texture> texture);
    void setTint(Color tint);
    std::string pictureName() const override { return _texture->name(); }

protected:
    Size size() const override { return _size; }
    Rect ownBounds() const override { return {0, 0, _size.width, _size.height}; }
    void paint(Painter& painter, const Matrix& toScreen, float alpha) override;

private:
    Ref<Texture> _texture;
    Insets _insets;
    Size _size;
    Color _tint;
};

} // namespace stage

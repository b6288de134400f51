#pragma once

#include "stage/assets/Texture.h"
#include "stage/display/Node.h"

namespace stage
{

// The base of pictures that fill an area of any size: TiledImage and SlicedImage.
class AreaImage : public Node
{
public:
    void setSize(float width, float height) override;
    void setTexture(Ref<Texture> texture);
    void setTint(Color tint);
    std::string pictureName() const override { return _texture->name(); }

protected:
    AreaImage(Ref<Texture> texture, float width, float height, Color tint);

    Size size() const override { return _size; }
    Rect ownBounds() const override { return {0, 0, _size.width, _size.height}; }

    Ref<Texture> _texture;
    Size _size;
    Color _tint;
};

} // namespace stage

#pragma once

#include "stage/assets/Texture.h"
#include "stage/display/Node.h"

namespace stage
{

// A picture repeated at its own size over an area; the last repeat is cut off.
class TiledImage : public Node
{
public:
    TiledImage(Ref<Texture> texture, float width, float height, Color tint = WHITE);

    void setSize(float width, float height) override;
    void setTexture(Ref<Texture> texture);
    void setTint(Color tint);
    // Where the first repeat starts; moving it makes the pattern drift.
    void setOffset(float x, float y);
    // The size of one repeat, as a factor of the picture's own.
    void setTileScale(float scale);
    std::string pictureName() const override { return _texture->name(); }

protected:
    Size size() const override { return _size; }
    Rect ownBounds() const override { return {0, 0, _size.width, _size.height}; }
    void paint(Painter& painter, const Matrix& toScreen, float alpha) override;

private:
    Ref<Texture> _texture;
    Size _size;
    Point _offset;
    float _tileScale = 1;
    Color _tint;
};

} // namespace stage

/*
 * Keeps the texture, size and tint with which a derived picture fills its area; each setter calls
 * markChanged(), even if the new value equals the old one.
 */
#include "stage/display/AreaImage.h"

namespace stage
{

AreaImage::AreaImage(Ref<Texture> texture, float width, float height, Color tint)
    : _texture(std::move(texture)), _size{width, height}, _tint(tint)
{
}

void AreaImage::setSize(float width, float height)
{
    _size = {width, height};
    markChanged();
}

void AreaImage::setTexture(Ref<Texture> texture)
{
    _texture = std::move(texture);
    markChanged();
}

void AreaImage::setTint(Color tint)
{
    _tint = tint;
    markChanged();
}

} // namespace stage

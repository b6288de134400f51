#pragma once

#include "stage/display/Shape.h"

namespace stage
{

// The usual face of a button: a thick plate, lit from above. Its shadow on the ground reaches beyond its
// bounds.
class Key : public Shape
{
public:
    Key(float width, float height, Color color);

    void setSize(float width, float height) override;
    void setColor(Color color);
    // The upper side, where captions and icons go; the rest of the height is the plate's edge.
    Rect upperSide() const;
    // Pushes the plate into the ground, from 0 (not at all) to 1. Returns how far its upper side goes down;
    // the owner has to move the key by that.
    float sink(float depth);

protected:
    Size size() const override { return _size; }
    Rect ownBounds() const override { return {0, 0, _size.width, _size.height}; }

private:
    void redraw();

    Size _size;
    Color _color;
    float _sunk = 0; // units that the plate has been pushed in
};

} // namespace stage

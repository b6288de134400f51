#pragma once

#include "stage/display/Shape.h"

namespace stage
{

// The usual face of a button: a thick plate, lit from above. The shadow on the ground reaches beyond
// bounds().
class Key : public Shape
{
public:
    Key(float width, float height, Color color);

    void setSize(float width, float height) override;
    void setColor(Color color);
    // The upper side, where captions and icons go; the rest of the height is the plate's edge.
    Rect upperSide() const;
    // Draws the plate pushed into the ground; `depth` is 0 at rest and 1 when pressed. Returns how many units
    // the caller has to move the key down, so that its lower end stays in place.
    float sink(float depth);

protected:
    Size size() const override { return _size; }
    Rect ownBounds() const override { return {0, 0, _size.width, _size.height}; }

private:
    void redraw();

    Size _size;
    Color _color;
    float _sunkDepth = 0; // units that the plate has been pushed in
};

} // namespace stage

#pragma once

#include "stage/display/Node.h"

#include <array>

namespace stage
{

// Alphas and colours at the corners of a quad or image, which blend in between.
struct CornerAlphas
{
    float topLeft = 1, topRight = 1, bottomLeft = 1, bottomRight = 1;
};
struct CornerColors
{
    Color topLeft = WHITE, topRight = WHITE, bottomLeft = WHITE, bottomRight = WHITE;
};

// A plain rectangle. With alpha 0 it is an invisible field that takes touches and counts in its parent's
// bounds. An unrotated quad exactly as wide as the stage also fills the side margins.
class Quad : public Node
{
public:
    Quad(float width, float height, Color color = WHITE, float alpha = 1);

    void setSize(float width, float height) override;
    void setColor(Color color);
    void setColors(CornerColors colors);
    void setCornerAlphas(CornerAlphas alphas);

protected:
    Size size() const override { return _size; }
    Rect ownBounds() const override { return {0, 0, _size.width, _size.height}; }
    void paint(Painter& painter, const Matrix& toScreen, float alpha) override;

private:
    Size _size;
    CornerColors _colors;
    CornerAlphas _alphas;
};

} // namespace stage

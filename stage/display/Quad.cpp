/*
 * Draws a rectangle whose colours and alphas are given per corner. The setters store the new
 * values and mark the node as changed; paint() then combines them with the alpha it is given.
 * Without rotation or skew it draws plain textured quads, side margins included, and reports
 * opaque areas to the painter. Otherwise it builds a Figure on each paint.
 */
#include "stage/display/Quad.h"

#include "stage/Stage.h"
#include "stage/display/CornerColors.h"
#include "stage/draw/Figure.h"
#include "stage/draw/Painter.h"

namespace stage
{

Quad::Quad(float width, float height, Color color, float alpha)
    : _size{width, height}, _colors{color, color, color, color}, _alphas{alpha, alpha, alpha, alpha}
{
}

void Quad::setSize(float width, float height)
{
    _size = {width, height};
    markChanged();
}

void Quad::setColor(Color color)
{
    setColors({color, color, color, color});
}

void Quad::setColors(CornerColors colors)
{
    _colors = colors;
    markChanged();
}

void Quad::setCornerAlphas(CornerAlphas alphas)
{
    _alphas = alphas;
    markChanged();
}

void Quad::paint(Painter& painter, const Matrix& toScreen, float alpha)
{
    const Painter::VertexColors colors = cornerColors(_colors, _alphas, alpha);
    // All corners have come out as zero, so there is nothing to see and no drawing is needed.
    if (colors == Painter::VertexColors{})
        return;
    // The edges of an unrotated quad are sharp, so that quads side by side show no seam; rotated edges are
    // smoothed.
    if (toScreen.b == 0 && toScreen.c == 0)
    {
        TexturePage& page = painter.plainPage();
        const auto fill = [&](float left, float right, const Painter::VertexColors& colors)
        {
            // The source area has no size, so all corners read the same white texel and the
            // colours come from the vertices alone.
            painter.drawQuad(page, {page.whiteTexel().x, page.whiteTexel().y, 0, 0},
                             {left, 0, right - left, _size.height}, toScreen, colors);
        };
        const auto& [topLeft, topRight, bottomLeft, bottomRight] = colors;
        if (const Rect area = Stage::withSideMargins(ownBounds()); area != ownBounds())
        {
            // The margin strips repeat the colours of the nearer edge, so that a sideways gradient
            // still spans exactly the quad's own width.
            fill(area.left(), 0, {topLeft, topLeft, bottomLeft, bottomLeft});
            fill(_size.width, area.right(), {topRight, topRight, bottomRight, bottomRight});
        }
        fill(0, _size.width, colors);
        if (Painter::isOpaque(colors))
            painter.markOpaque(ownBounds(), toScreen);
        return;
    }
    Figure figure(toScreen.scale());
    // An outline must go round the quad, while the colours are stored row by row. So the bottom
    // right corner, index 3, comes before the bottom left, index 2.
    figure.fill({{{0, 0}, colors[0]},
                 {{_size.width, 0}, colors[1]},
                 {{_size.width, _size.height}, colors[3]},
                 {{0, _size.height}, colors[2]}});
    figure.paint(painter, toScreen, 1);
}

} // namespace stage

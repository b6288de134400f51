/*
 * Fills the outline with the picture, and tests touches against that same outline.
 */
#include "stage/display/Cutout.h"

#include "stage/draw/Figure.h"

namespace stage
{

Cutout::Cutout(Ref<Texture> picture, std::vector<Point> outline) : _outline(std::move(outline))
{
    add(boundsOf(_outline),
        [outline = _outline, picture = std::move(picture)](Figure& figure, float)
        { figure.fill(outline, picture); });
}

bool Cutout::isTouchedAt(Point ownPoint) const
{
    bool isInside = false;
    for (std::size_t i = 0; i < _outline.size(); ++i)
    {
        const Point a = _outline[i], b = _outline[(i + 1) % _outline.size()];
        // Counts the edges that cross the point's height to its right; an odd number means inside.
        // Level edges fail the first test, so the division never meets a zero.
        if ((a.y <= ownPoint.y) != (b.y <= ownPoint.y)
            && ownPoint.x < a.x + (ownPoint.y - a.y) / (b.y - a.y) * (b.x - a.x))
            isInside = !isInside;
    }
    return isInside;
}

} // namespace stage

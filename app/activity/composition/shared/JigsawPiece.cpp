/*
 * Cuts the shape of one cell out of the picture and strokes a rim along it. The outline is walked
 * once, and neighbouring edges with the same lighting are gathered into one polyline, light or
 * dark.
 */
#include "app/activity/composition/shared/JigsawPiece.h"

#include <utility>

using namespace stage;

namespace composition
{

JigsawPiece::JigsawPiece(Ref<Texture> picture, const JigsawCut& cut, Cell cell)
    : Cutout(std::move(picture), cut.outlineOf(cell))
{
    setName("piece_" + std::to_string(cell.row) + "_" + std::to_string(cell.col));
    constexpr float RIM_THICKNESS = 1.6f;
    constexpr Stroke LIT_STROKE{.thickness = RIM_THICKNESS, .color = LIGHT, .alpha = 0.55f};
    constexpr Stroke SHADED_STROKE{.thickness = RIM_THICKNESS, .color = SHADE, .alpha = 0.45f};
    const auto& corners = this->outline();
    std::vector<Point> rim = {corners.front()};
    bool isLit = true;
    for (std::size_t i = 0; i < corners.size(); ++i)
    {
        // The index wraps around, so the last edge leads back to the first corner.
        const Point from = corners[i], to = corners[(i + 1) % corners.size()];
        // The outline runs clockwise, so edges that lead right or up face the light at the upper left.
        const bool facesLight = to.x - from.x > to.y - from.y;
        if (facesLight != isLit)
        {
            // Draws the finished run and starts the next one at the same corner, so the two
            // strokes meet.
            polyline(std::exchange(rim, {from}), isLit ? LIT_STROKE : SHADED_STROKE);
            isLit = facesLight;
        }
        rim.push_back(to);
    }
    polyline(std::move(rim), isLit ? LIT_STROKE : SHADED_STROKE);
}

} // namespace composition

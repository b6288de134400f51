/*
 * Draws one half from back to front: shadow, handle, compartments, frame. The order of the calls
 * matters, since later children cover earlier ones. Coordinates start at the first compartment, so
 * the frame reaches into negative values.
 */
#include "app/activity/memory/suitcase/Case.h"

#include "stage/display/Image.h"
#include "stage/display/Shape.h"
#include "stage/display/SlicedImage.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace suitcase
{

Case::Case(Ref<GameContent> content, const Grid& grid, Side handleSide) : GameNode(std::move(content))
{
    constexpr float CORNER_SIZE = 44, CORNER_RADIUS = 22;
    const Rect frame = frameOf(grid);
    const auto shadow = add<Shape>();
    // Seven faint copies, 2 to 14 lower than the frame, overlap to a shadow that gets lighter
    // downwards.
    for (float distance = 2; distance <= 14; distance += 2)
        shadow->rect({frame.x, frame.y + distance, frame.width, frame.height},
                     {.color = SHADE, .alpha = 0.08f}, Radii::all(CORNER_RADIUS));
    addHandle(*this, texture("icon_handle"), frame, handleSide);
    add<TiledImage>(texture("compartment"), grid.width(), grid.height());
    add<SlicedImage>(texture("frame"), Insets::all(CORNER_SIZE), frame.width, frame.height)
        ->setPosition(frame.x, frame.y);
    setPivot(grid.width() / 2, grid.height() / 2);
}

void Case::addHandle(Node& half, const Ref<Texture>& picture, Rect frame, Side side)
{
    const auto handle = half.add<Image>(picture);
    // The pivot is the edge that touches the frame, so that mirroring the picture for the right
    // side turns it outwards without moving that edge.
    handle->alignPivot(1, 0.5f);
    handle->setPosition(side == Side::LEFT ? frame.x : frame.x + frame.width, frame.center().y);
    if (side == Side::RIGHT)
        handle->setScale(-1, 1);
}

} // namespace suitcase

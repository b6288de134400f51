/*
 * Builds dark keys at the screen's edges, centred in the space below the dashboard; PlayScreen
 * uses the same face for its pause key.
 */
#include "app/view/base/EdgeKey.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"

using namespace stage;

namespace
{

constexpr float WIDTH = 64, HEIGHT = 128, CORNER_RADIUS = 20;

} // namespace

Ref<Node> EdgeKey::makeFace(Size size, Radii corners)
{
    constexpr float MARGIN = 4;
    const auto face = make<Shape>();
    // Invisible, but it gives the face its full width, including the margins.
    face->rect({0, 0, size.width, size.height}, {.alpha = 0});
    face->rect({MARGIN, 0, size.width - 2 * MARGIN, size.height}, {.color = BLACK, .alpha = 0.5f}, corners);
    return face;
}

EdgeKey::EdgeKey(Ref<Texture> icon, Edge edge) : Button(makeFace({WIDTH, HEIGHT}, Radii::all(CORNER_RADIUS)))
{
    setIcon(std::move(icon));
    constexpr float TOP = BaseDashBoard::BOARD_HEIGHT;
    setPosition(edge == Edge::LEFT ? 0 : Stage::WIDTH - WIDTH,
                TOP + (Stage::get().height() - TOP - HEIGHT) / 2);
}

void EdgeKey::makeRoomForArrow()
{
    constexpr float GAP = 24;
    // The first term equals the constructor's y, so the key ends up 128 + 24 = 152 above its usual
    // place.
    setY((Stage::get().height() + BaseDashBoard::BOARD_HEIGHT - HEIGHT) / 2 - HEIGHT - GAP);
}

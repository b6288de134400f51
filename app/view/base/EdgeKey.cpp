#include "app/view/base/EdgeKey.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"

using namespace stage;

namespace
{

constexpr float WIDTH = 64, HEIGHT = 128, CORNER = 20, AIR = 4;

Ref<Node> makeFace()
{
    const auto face = make<Shape>();
    face->rect({0, 0, WIDTH, HEIGHT}, {.alpha = 0}); // the air is touched, too
    face->rect({AIR, 0, WIDTH - 2 * AIR, HEIGHT}, {.color = BLACK, .alpha = 0.5f}, Radii::all(CORNER));
    return face;
}

} // namespace

EdgeKey::EdgeKey(Ref<Texture> icon, Edge edge) : Button(makeFace())
{
    setIcon(std::move(icon));
    constexpr float TOP = BaseDashBoard::BOARD_HEIGHT;
    setPosition(edge == Edge::LEFT ? 0 : Stage::WIDTH - WIDTH,
                TOP + (Stage::get().height() - TOP - HEIGHT) / 2);
}

void EdgeKey::makeRoomForArrow()
{
    constexpr float GAP = 24;
    setY((Stage::get().height() + BaseDashBoard::BOARD_HEIGHT - HEIGHT) / 2 - HEIGHT - GAP);
}

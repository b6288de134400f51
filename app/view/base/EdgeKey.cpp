#include "app/view/base/EdgeKey.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"

using namespace stage;

namespace
{

constexpr float WIDTH = 64, HEIGHT = 128, CORNER = 20;

Ref<Node> makeFace(EdgeKey::Edge edge)
{
    const auto face = make<Shape>();
    face->rect({0, 0, WIDTH, HEIGHT}, {.color = BLACK, .alpha = 0.5f},
               edge == EdgeKey::Edge::LEFT ? Radii{0, CORNER, CORNER, 0} : Radii{CORNER, 0, 0, CORNER});
    return face;
}

} // namespace

EdgeKey::EdgeKey(Ref<Texture> icon, Edge edge) : Button(makeFace(edge))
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

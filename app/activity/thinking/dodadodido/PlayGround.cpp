#include "app/activity/thinking/dodadodido/PlayGround.h"

#include "stage/display/Image.h"
#include "stage/display/Shape.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace dodadodido
{

PlayGround::PlayGround(Ref<GameContent> content, GridSize squares)
    : GameNode(std::move(content)), _crossings{{squares.cols - 1, squares.rows - 1}, TILE_SIZE}
{
    constexpr Color BOARD_COLOR = 0xFAE89D;
    constexpr Stroke LINE = {.thickness = 2, .color = SHADE, .alpha = 0.7f};
    const float right = _crossings.width() + TILE_SIZE, bottom = _crossings.height() + TILE_SIZE;
    add<TiledImage>(texture("paper"), right, bottom, BOARD_COLOR);
    const auto lines = add<Shape>();
    for (float y = TILE_SIZE; y < bottom; y += TILE_SIZE)
        lines->line({TILE_SIZE, y}, {right - TILE_SIZE, y}, LINE);
    for (float x = TILE_SIZE; x < right; x += TILE_SIZE)
        lines->line({x, TILE_SIZE}, {x, bottom - TILE_SIZE}, LINE);
}

Ref<Node> PlayGround::stoneOf(const GameNode& maker, thinking::Side side)
{
    const auto stone = make<Image>(maker.texture(side == thinking::Side::PLAYER ? "ball_blue" : "ball_red"));
    stone->alignPivot();
    return stone;
}

} // namespace dodadodido

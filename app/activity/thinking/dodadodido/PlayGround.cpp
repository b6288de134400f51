/*
 * Draws the ruled sheet and converts crossings into places on it. The constructor lays down paper,
 * drawings and lines once; after that, only the lit lines change. Both the lines and the stones
 * rely on the grid being shifted by GRID_CORNER.
 */
#include "app/activity/thinking/dodadodido/PlayGround.h"

#include "stage/display/Image.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace dodadodido
{

// Lines on the border don't count as crossings, so there is one crossing fewer than squares each
// way: 38 by 6 squares have 37 by 5 crossings.
PlayGround::PlayGround(Ref<GameContent> content, GridSize squares)
    : GameNode(std::move(content)), _crossings{{squares.cols - 1, squares.rows - 1}, TILE_SIZE}
{
    constexpr Color BOARD_COLOR = 0xFAE89D;
    constexpr Stroke LINE = {.thickness = 2, .color = BLACK, .alpha = 0.7f};
    const float sheetWidth = _crossings.width() + TILE_SIZE, sheetHeight = _crossings.height() + TILE_SIZE;
    add<TiledImage>(texture("paper"), sheetWidth, sheetHeight, BOARD_COLOR);
    add<Image>(texture("daylight"))->setSize(sheetWidth, sheetHeight);
    const auto upperDrawing = texture("drawing_above"), lowerDrawing = texture("drawing_below");
    // On the title screen, the sheet is too low for the drawings.
    if (upperDrawing->height() + lowerDrawing->height() <= sheetHeight)
    {
        add<Image>(upperDrawing)->setX((sheetWidth - upperDrawing->width()) / 2);
        add<Image>(lowerDrawing)
            ->setPosition((sheetWidth - lowerDrawing->width()) / 2, sheetHeight - lowerDrawing->height());
    }
    const auto corner = add<Image>(texture("sheet_corner"));
    corner->setPosition(sheetWidth - corner->width(), sheetHeight - corner->height());
    const auto lines = add<Shape>();
    for (float y = TILE_SIZE; y < sheetHeight; y += TILE_SIZE)
        lines->line({TILE_SIZE, y}, {sheetWidth - TILE_SIZE, y}, LINE);
    for (float x = TILE_SIZE; x < sheetWidth; x += TILE_SIZE)
        lines->line({x, TILE_SIZE}, {x, sheetHeight - TILE_SIZE}, LINE);
    // A shape of its own, so that lightLines can clear it without wiping out the ruled lines.
    _litLines = add<Shape>();
}

void PlayGround::lightLines(std::optional<Cell> crossing)
{
    constexpr Stroke LINE = {.thickness = 8, .color = 0x2F6FD0, .alpha = 0.6f};
    _litLines->clear();
    if (!crossing)
        return;
    // Crossing (0, 0) has its cell's middle at (25, 25); with GRID_CORNER added, that gives (50,
    // 50), where the first ruled lines meet.
    const Point place = _crossings.middleOf(*crossing) + GRID_CORNER;
    _litLines->line({TILE_SIZE, place.y}, {_crossings.width(), place.y}, LINE);
    _litLines->line({place.x, TILE_SIZE}, {place.x, _crossings.height()}, LINE);
}

Ref<Node> PlayGround::makeStone(const GameNode& node, thinking::Side side)
{
    const auto stone = make<Image>(node.texture(side == thinking::Side::PLAYER ? "ball_blue" : "ball_red"));
    // Stones are placed by the point of their crossing, so the pivot must be in the middle.
    stone->alignPivot();
    return stone;
}

} // namespace dodadodido

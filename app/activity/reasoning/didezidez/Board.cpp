/*
 * Draws the board in layers, from the wooden block up to the grooves, so the order of the calls
 * and of the added children decides what covers what. Both steps get their measures from
 * crossing(), which also places the stones, so stones and lines meet.
 */
#include "app/activity/reasoning/didezidez/Board.h"

#include "stage/Stage.h"
#include "stage/display/Filter.h"
#include "stage/display/Quad.h"
#include "stage/display/Shape.h"
#include "stage/display/SlicedImage.h"
#include "stage/display/TiledImage.h"

#include <algorithm>
#include <cmath>

using namespace stage;

namespace didezidez
{

Board::Board(Ref<GameContent> content, int cols, int rows) : GameNode(std::move(content))
{
    setTouchable(false);
    layBlock(crossing({cols, rows}));
    // The outermost lines stay one tile inside the edge: with 10 columns, they run from 50 to 450
    // on a board that is 500 wide.
    cutLines(crossing({cols - 1, rows - 1}));
}

void Board::layBlock(Point lowerRight)
{
    constexpr Color BOARD_COLOR = 0xFAE89D, WARM_SHADE = 0xB0601C;
    constexpr float RIM_WIDTH = 14, CORNER_SIZE = 18, THICKNESS = 24;
    add<SlicedImage>(texture("board_block"),
                     Insets{CORNER_SIZE, CORNER_SIZE, CORNER_SIZE, CORNER_SIZE + THICKNESS}, lowerRight.x,
                     lowerRight.y + THICKNESS)
        ->setFilter(Filter::shadow({.distance = 22, .alpha = 0.6f, .blur = 10}));
    const float width = lowerRight.x - 2 * RIM_WIDTH, height = lowerRight.y - 2 * RIM_WIDTH;
    add<TiledImage>(texture("wood_grain"), width, height, BOARD_COLOR)->setPosition(RIM_WIDTH, RIM_WIDTH);
    const auto sunlight = add<Quad>(width, height);
    sunlight->setPosition(RIM_WIDTH, RIM_WIDTH);
    sunlight->setColors({LIGHT, LIGHT, WARM_SHADE, WARM_SHADE});
    sunlight->setCornerAlphas({0.5f, 0.1f, 0.05f, 0.3f});
}

// Shade fills each groove, and its lower edge catches the light. Widths and distances are whole pixels, so
// that all grooves look alike. Soft edges keep them visible on a board that is scaled down.
void Board::cutLines(Point lastCrossing)
{
    constexpr float LINE_THICKNESS = 2;
    const float pixelSize = 1 / Stage::get().density();
    // At least one pixel is left: at a density of 0.2, a length of 2 is 0.4 pixels, which rounds
    // to 0 and is raised to 1.
    const auto toWholePixels = [pixelSize](float length)
    { return std::max(1.f, std::round(length / pixelSize)) * pixelSize; };
    const auto lines = add<Shape>();
    const auto drawLines = [&](float offset, Stroke stroke)
    {
        const float start = TILE_SIZE + offset;
        for (float x = TILE_SIZE; x <= lastCrossing.x; x += TILE_SIZE)
            lines->line({toWholePixels(x) + offset, start},
                        {toWholePixels(x) + offset, lastCrossing.y + offset}, stroke);
        for (float y = TILE_SIZE; y <= lastCrossing.y; y += TILE_SIZE)
            lines->line({start, toWholePixels(y) + offset},
                        {lastCrossing.x + offset, toWholePixels(y) + offset}, stroke);
    };
    const float thickness = toWholePixels(LINE_THICKNESS);
    // The light has to come first. It is shifted by one thickness to the lower right, and the
    // shade drawn after it covers all but its outer edge.
    drawLines(thickness, {.thickness = thickness, .color = LIGHT, .alpha = 0.8f});
    drawLines(0, {.thickness = 2 * thickness, .color = 0x8A4720, .alpha = 0.5f});
    drawLines(0, {.thickness = thickness, .color = BLACK, .alpha = 0.75f});
}

} // namespace didezidez

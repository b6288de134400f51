/*
 * Draws a veil over the screen and, above it, a sheet with a title bar, built from back to front.
 * All parts but the veil are children of _sheet, so derived classes place their content in the
 * sheet's own coordinates through sheet(), and what they add lies over the frame. The layout is
 * worked out once, from the size given to the constructor.
 */
#include "app/view/profile/TitledSheet.h"

#include "app/AppState.h"
#include "app/view/base/SheetShadow.h"
#include "stage/Stage.h"
#include "stage/display/Quad.h"
#include "stage/display/Shape.h"
#include "stage/display/TiledImage.h"
#include "stage/text/Text.h"

using namespace stage;

namespace profile
{

namespace
{

constexpr Color SHEET_COLOR = 0x1D7773, TITLE_LIGHT_COLOR = 0x2B7670, TITLE_COLOR = 0x005C55;
constexpr float VEIL_ALPHA = 0.75f;
constexpr float CORNER_RADIUS = 28;
constexpr float RIM_WIDTH = 9; // keeps the paper's square corners inside the sheet's round ones
constexpr float GRADIENT_ALPHA = 0.16f;

} // namespace

TitledSheet::TitledSheet(Size size, const std::string& title)
{
    const float height = Stage::get().height();
    add<Quad>(Stage::WIDTH, height, BLACK, VEIL_ALPHA);

    _sheet = add<Node>();
    // Rounded down to a whole unit: a sheet 500 high on a screen 725 high starts at 112, not
    // 112.5.
    _sheet->setPosition((Stage::WIDTH - size.width) / 2, std::floor((height - size.height) / 2));
    const Rect area = {0, 0, size.width, size.height};
    _sheet->add<SheetShadow>(area);
    _sheet->add<Shape>()->rect(area, {.color = SHEET_COLOR}, Radii::all(CORNER_RADIUS));
    // On a sheet of 800 by 500 the paper is 782 wide and 427 high. It reaches from the title bar
    // at 64 down to 491, which leaves the rim free.
    const auto paper =
        _sheet->add<TiledImage>(AppState::get().assets->texture("paper"), size.width - 2 * RIM_WIDTH,
                                size.height - TITLE_HEIGHT - RIM_WIDTH, SHEET_COLOR);
    paper->setPosition(RIM_WIDTH, TITLE_HEIGHT);

    // One shape holds the gradients, the title bar and the outline. The order counts: the title
    // bar is drawn after the gradients and the outline after both.
    const auto light = _sheet->add<Shape>();
    light->rect(area, {.color = LIGHT, .alpha = GRADIENT_ALPHA, .toAlpha = 0}, Radii::all(CORNER_RADIUS));
    light->rect(area, {.color = SHADE, .alpha = 0, .toAlpha = GRADIENT_ALPHA}, Radii::all(CORNER_RADIUS));
    light->rect({0, TITLE_HEIGHT, size.width, 8}, {.color = SHADE, .alpha = 0.25f, .toAlpha = 0}); // a shadow
    // Only the upper corners are round, since the lower edge meets the paper in a straight line.
    light->rect({0, 0, size.width, TITLE_HEIGHT}, {.color = TITLE_LIGHT_COLOR, .toColor = TITLE_COLOR},
                {.topLeft = CORNER_RADIUS, .topRight = CORNER_RADIUS});
    // Inset by 1 with a radius smaller by 1, so the outline's corners run parallel to the sheet's.
    light->rectLine({1, 1, size.width - 2, size.height - 2}, {.thickness = 2, .alpha = 0.4f},
                    Radii::all(CORNER_RADIUS - 1));
    _sheet->add<Text>(title,
                      TextStyle{.size = 32,
                                .width = size.width,
                                .height = TITLE_HEIGHT,
                                .align = Align::CENTER,
                                .alignY = AlignY::MIDDLE,
                                .hasShadow = true});
}

} // namespace profile

/*
 * Builds one page that shows text, shapes, filters, a scrolling list and touch controls side by
 * side, so that they can be looked at together. makeWall() lays the background, the logo and the
 * title, then calls addSheet() for each of five sheets and passes the node it returns to the
 * function that fills it. Positions in those functions are fixed numbers that count from the
 * sheet's corner: a sheet can be moved by its Rect alone, but a new size also needs changes in its
 * function.
 */
#include "tests/demo/Demo.h"

#include "stage/Stage.h"
#include "stage/controls/Button.h"
#include "stage/controls/Scroller.h"
#include "stage/controls/TextArea.h"
#include "stage/controls/TextInput.h"
#include "stage/display/Filter.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"
#include "stage/display/Shape.h"
#include "stage/display/SlicedImage.h"
#include "stage/display/TiledImage.h"
#include "stage/text/Text.h"

using namespace stage;

namespace
{

constexpr Color INK = 0x333333;
constexpr Color PAPER = 0xF4F1E6;

// Adds a sheet to the wall. Objects on it are placed from its upper left corner.
Ref<Node> addSheet(Node& page, const Assets& assets, Rect area, Color color)
{
    const auto sheet = page.add<Node>();
    sheet->setPosition(area.x, area.y);
    // The picture reaches beyond the sheet by the rim on all four sides: with a rim of 12, a sheet
    // of 400 x 296 gets a picture of 424 x 320 placed at (-12, -12).
    const auto addLayer = [&](const char* picture, float rim)
    {
        const auto image = sheet->add<SlicedImage>(assets.texture(picture), Insets::all(44),
                                                   area.width + 2 * rim, area.height + 2 * rim);
        image->setPosition(-rim, -rim);
    };
    // What is added later lies on top, so the shadow comes before the face and the light after it.
    addLayer("sheet_shadow", 12);
    const auto face = sheet->add<Shape>();
    face->rect({0, 0, area.width, area.height}, {.color = color}, Radii::all(14));
    // The line runs 1 inside the edge, half its thickness, and its corner radius is 1 less than
    // the face's 14, so it follows the corners evenly.
    face->rectLine({1, 1, area.width - 2, area.height - 2}, {.thickness = 2, .color = WHITE, .alpha = 0.35f},
                   Radii::all(13));
    addLayer("sheet_light", 12);
    return sheet;
}

void addWords(Node& sheet)
{
    // The style is a copy, so its width can be set here: 352 leaves 24 free on both sides of a
    // sheet 400 wide. Alignment works within this width, which lets three texts share the row at
    // 122.
    const auto addText = [&](const char* text, float y, TextStyle style)
    {
        style.width = 352;
        const auto words = sheet.add<Text>(text, style);
        words->setPosition(24, y);
        return words;
    };
    addText("Words", 12, {.size = 48, .hasShadow = true});
    const auto score = addText("Score ", 78, {.hasShadow = true});
    score->append("1240", {.color = 0xFFFF00, .size = 28.f});
    score->append(", in the top ");
    score->append("5 %", {.color = 0xFFFF00, .size = 28.f});
    addText("left", 122, {.align = Align::LEFT});
    addText("middle", 122, {.align = Align::CENTER});
    addText("right", 122, {.align = Align::RIGHT});

    const auto story = sheet.add<TextArea>(372.f, 141.f,
                                           "A kestrel stands still in the wind, its head as calm as a stone, "
                                           "and sees what moves in the grass below. "
                                           "Łukasz, Zoë, Ελένη and Юрий have seen it too.",
                                           TextStyle{.color = 0xD8F0E6, .lineSpacing = 2});
    story->setPosition(10, 152);
}

void addShapes(Node& sheet)
{
    const auto title = sheet.add<Text>("Shapes", TextStyle{.size = 48, .color = INK});
    title->setPosition(24, 12);

    // A bell curve of all players' scores, and the place of one player on it.
    const auto chart = sheet.add<Shape>();
    chart->setPosition(24, 84);
    // y grows downwards, so the curve rises from the base line at 140 to 140 - 128 = 12 at its
    // peak, x = 100. At x = 0 it is at about 139.6.
    std::vector<Point> curve;
    for (int x = 0; x <= 220; x += 4)
        curve.push_back({static_cast<float>(x), 140 - 128 * std::exp(-std::pow((x - 100) / 42.f, 2.f))});
    for (int y = 20; y < 140; y += 30)
        chart->line({0, static_cast<float>(y)}, {220, static_cast<float>(y)},
                    {.thickness = 1, .color = 0x89A9BD, .alpha = 0.6f});
    chart->areaUnder(curve, 140, {.color = 0x7DB63B, .toColor = 0x2F5A1E})
        .polyline(curve, {.thickness = 4, .color = 0x2F5A1E});
    // The marker is placed by hand: 142 is 42 to the right of the peak, where the curve is at 140
    // - 128 / e, about 92.9. A changed curve needs a new 92 here.
    chart->line({142, 140}, {142, 92}, {.thickness = 5, .color = 0xFFD02F})
        .circle({142, 92}, 9, {.color = LIGHT})
        .circle({142, 92}, 6, {.color = 0xF39A12});

    const auto pieChart = sheet.add<Shape>();
    pieChart->setPosition(264, 84);
    // The sectors span 1.35 PI and 0.35 PI of 2 PI, or 67.5 % and 17.5 %; the remaining 15 % is
    // the pale disc below them. The hole is a disc in PAPER, so it looks cut out only on a sheet
    // of that colour.
    pieChart->circle({56, 64}, 52, {.color = 0xD7E4EA})
        .sector({56, 64}, 52, -PI / 2, PI * 0.85f, {.color = 0xF1693C})
        .sector({56, 64}, 52, PI * 0.85f, PI * 1.2f, {.color = 0x9E005D})
        .circle({56, 64}, 26, {.color = PAPER})
        .ring({56, 64}, 53, {.thickness = 2, .color = INK, .alpha = 0.3f});

    const auto smallShapes = sheet.add<Shape>();
    smallShapes->setPosition(24, 240);
    std::vector<Point> star;
    for (int i = 0; i < 10; ++i)
    {
        // Ten corners, 36 degrees apart, lie by turns 22 and 10 from the centre (24, 22). The
        // first, at -PI / 2, is the top point (24, 0).
        const float angle = PI * static_cast<float>(i) / 5 - PI / 2, radius = i % 2 ? 10.f : 22.f;
        star.push_back({24 + radius * std::cos(angle), 22 + radius * std::sin(angle)});
    }
    smallShapes->polygon(star, {.color = 0xFFD02F, .toColor = 0xF39A12}).polyline(star, {2, 0xC9760A}, true);
    smallShapes->circle({92, 22}, 21, {.color = 0x8FD4F5, .toColor = 0x125E9C, .isRadial = true});
    smallShapes->shadedPolygon({{150, 0}, {176, 14}, {168, 42}, {132, 42}, {124, 14}},
                               {0xFFB3D9, 0xD6479A, 0x9E005D, 0x6D0041, 0xE978B8});
    smallShapes->ellipse({196, 6, 58, 32}, {.color = 0xC6CC22, .toColor = 0x8A9312})
        .ellipseLine({196, 6, 58, 32}, {2, 0x2E4016});
    smallShapes->rect({272, 2, 76, 40}, {.color = 0x1D9A8F, .toColor = 0x0E5F63}, {20, 4, 20, 4});
}

void addFilters(Node& sheet, const Assets& assets)
{
    struct FilterExample
    {
        const char* name;
        Filter filter;
    };
    const FilterExample examples[] = {
        {"shadow", Filter::shadow()},
        {"glow", Filter::glow({.color = 0xFFF3A0, .blur = 8, .strength = 1.6f})},
        {"blur", Filter::blur(3)},
        {"grey", Filter::grey()}};
    const auto title = sheet.add<Text>("Filters", TextStyle{.size = 48, .hasShadow = true});
    title->setPosition(24, 12);
    // The four columns are centred at 60, 153, 246 and 339; a fifth at 432 would fall off a sheet
    // 400 wide.
    float x = 60;
    for (const auto& [name, filter] : examples)
    {
        const auto apple = sheet.add<Image>(assets.texture("food_2"));
        // Moves the pivot to the middle, so that the apple and its caption can be centred on the
        // same x.
        apple->alignPivot();
        apple->setScale(1.15f);
        apple->setPosition(x, 116);
        apple->setFilter(filter);
        const auto caption = sheet.add<Text>(name, TextStyle{.hasShadow = true});
        caption->alignPivot();
        caption->setPosition(x, 176);
        x += 93;
    }
}

void addTiles(Node& sheet, const Assets& assets)
{
    const auto grid =
        sheet.add<Scroller>(380.f, 364.f, ScrollerLayout{.columns = 3, .gapX = 4, .gapY = 4, .padding = 8});
    grid->setPosition(10, 10);
    for (int i = 0; i < 24; ++i)
    {
        const auto tile =
            make<Button>(assets.texture(i % 5 == 1 || i % 7 == 3 ? "tile_flip" : "tile_normal"));
        tile->setScale(0.88f);
        grid->addItem(tile);
    }
    // The list takes 1.5 seconds to get there, so the stage must run that long before the wall is
    // at rest.
    grid->scrollTo(180, 1.5);
}

void addTouchables(Node& sheet, const Assets& assets)
{
    const auto title = sheet.add<Text>("Touch", TextStyle{.size = 48, .hasShadow = true});
    title->setPosition(24, 12);

    const auto nameField = sheet.add<TextInput>(344.f, 60.f, TextInputOptions{.style = {.size = 28}});
    nameField->setPosition(24, 84);
    nameField->setText("Clever Wren 52");
    nameField->focus();
    const auto passwordField =
        sheet.add<TextInput>(344.f, 60.f, TextInputOptions{.isPassword = true, .style = {.size = 28}});
    passwordField->setPosition(24, 156);
    passwordField->setText("kestrel");

    const auto addKey = [&](const char* caption, float x, float y, Color color, Color textColor)
    {
        const auto key = sheet.add<Button>(164.f, 84.f, color);
        key->setCaption(caption, {.size = 36, .color = textColor});
        key->setPosition(x, y);
        return key;
    };
    addKey("Play", 24, 236, 0x9E005D, WHITE);
    addKey("Next", 204, 236, 0xF1693C, WHITE);
    addKey("Home", 24, 336, 0xC6CC22, 0x2E4016);
    addKey("Replay", 204, 336, 0xC6CC22, 0x2E4016)->setEnabled(false);
}

} // namespace

// A Stage must exist before the call, because its height is asked for here. The height is read
// once, so a finished page does not follow a later change.
Ref<Node> demo::makeWall(const Assets& assets)
{
    const float height = Stage::get().height();
    const auto page = make<Node>();
    page->add<TiledImage>(assets.texture("wood6"), Stage::WIDTH, height, 0x006FB9);
    const auto light = page->add<Quad>(Stage::WIDTH, height);
    light->setColors({LIGHT, LIGHT, SHADE, SHADE});
    // Two corners have an alpha of 0, so the light and the shade each fade out from a single
    // corner.
    light->setCornerAlphas({0.2f, 0, 0, 0.3f});

    page->add<Image>(assets.texture("icon_logo"))->setPosition(20, 8);
    page->add<Text>("Everything a game is made of",
                    TextStyle{.size = 36, .color = 0xFFFF00, .hasShadow = true})
        ->setPosition(250, 14);

    // Sheets are 20 apart, both across and down, and all three columns end at y = 696: 400 + 296,
    // 312 + 384 and 84 + 612.
    addWords(*addSheet(*page, assets, {24, 84, 400, 296}, 0x1D7773));
    addShapes(*addSheet(*page, assets, {24, 400, 400, 296}, PAPER));
    addFilters(*addSheet(*page, assets, {444, 84, 400, 208}, 0x2C5F95), assets);
    addTiles(*addSheet(*page, assets, {444, 312, 400, 384}, 0x14483F), assets);
    addTouchables(*addSheet(*page, assets, {864, 84, 392, 612}, 0x5B7A1C), assets);
    return page;
}

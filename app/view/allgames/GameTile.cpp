#include "app/view/allgames/GameTile.h"

#include "app/AppState.h"
#include "app/model/PolicyDocument.h"
#include "app/view/base/Colors.h"
#include "app/view/base/SheetShadow.h"
#include "app/view/menu/GamePicture.h"
#include "stage/Stage.h"
#include "stage/controls/Button.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"
#include "stage/display/Shape.h"
#include "stage/display/SlicedImage.h"
#include "stage/sound/Sound.h"
#include "stage/text/Text.h"

#include <cmath>

using namespace stage;

namespace allgames
{

namespace
{

constexpr float WIDTH = 240;
constexpr float HEIGHT = 210;
constexpr float LEADERBOARD_HEIGHT = 64;
constexpr float CORNER = 14;
constexpr float FONT_SIZE = 28;
constexpr Color LEADERBOARD_TEXTCOLOR = 0xA7AD2C;

const Assets& assets()
{
    return *AppState::get().assets;
}

} // namespace

GameTile::GameTile(const Xml& entry, Color color)
{
    addActivityButton(entry, color);
    addLeaderBoardButton(entry.attribute("no"));
}

void GameTile::addActivityButton(const Xml& entry, Color color)
{
    const std::string no = entry.attribute("no");
    const auto face = make<Node>();
    face->add<SheetShadow>(Rect{0, 0, WIDTH, HEIGHT});
    face->add<Shape>()->rect({0, 0, WIDTH, HEIGHT}, {.color = color}, Radii::all(CORNER));
    // A ledge on which the picture stands; it shows below and at its round corners.
    face->add<Quad>(WIDTH, CORNER + 4, SHADE, 0.35f)->setY(menu::GamePicture::HEIGHT - CORNER);
    face->add<menu::GamePicture>(no);
    face->add<SlicedImage>(assets().texture("sheet_light")->part({12, 12, 96, 96}), Insets::all(32), WIDTH,
                           HEIGHT);

    // A field one line high, so that long names become smaller and don't break.
    const auto name = face->add<Text>(PolicyDocument::shownName(entry),
                                      TextStyle{.size = FONT_SIZE,
                                                .width = WIDTH * 0.9f,
                                                .height = FONT_SIZE * 1.4f,
                                                .align = Align::CENTER,
                                                .alignY = AlignY::MIDDLE,
                                                .hasShadow = true,
                                                .shrinksToFit = true});
    name->alignPivot();
    name->setPosition(WIDTH / 2, (menu::GamePicture::HEIGHT + HEIGHT) / 2);

    const auto button = add<Button>(face);
    button->setName("activity_" + no);
    button->onTriggered([this, no] { press("launch_activity", {{"no", no}, {"source", "allgames"}}); });
}

void GameTile::addLeaderBoardButton(const std::string& no)
{
    const auto face = make<Node>();
    face->add<Quad>(WIDTH, LEADERBOARD_HEIGHT, WHITE, 0.f);
    face->add<Shape>()->rect({4, 8, WIDTH - 8, 48}, {.color = 0x00201D, .alpha = 0.5f}, Radii::all(24));
    const auto icon = face->add<Image>(assets().texture("icon_leaderboard"));
    icon->setTint(colors::RESULT_KEY);
    icon->setScale(0.8f);
    const auto label =
        face->add<Text>("Leader Board", TextStyle{.size = FONT_SIZE, .color = LEADERBOARD_TEXTCOLOR});
    constexpr float GAP = 4;
    icon->setPosition(std::floor((WIDTH - icon->width() - GAP - label->width()) / 2),
                      (LEADERBOARD_HEIGHT - icon->height()) / 2);
    label->setPosition(icon->bounds().right() + GAP, (LEADERBOARD_HEIGHT - label->height()) / 2);

    const auto button = add<Button>(face);
    button->setName("leaderboard_" + no);
    button->setY(HEIGHT);
    button->onTriggered([this, no] { press("launch_leaderboard", {{"no", no}}); });
}

void GameTile::press(std::string event, Json data)
{
    Stage::get().speaker().play(steps(), assets().sound("waterdrip"));
    raise(std::move(event), std::move(data), Bubbles::YES);
}

} // namespace allgames

/*
 * Stacks two keys in one tile: the game's own key on top, and below it a key that only raises an
 * event. The tile doesn't open the leaderboard itself; the event bubbles up to whoever listens,
 * and carries the game's number to tell which one is meant.
 */
#include "app/view/allgames/GameTile.h"

#include "app/AppState.h"
#include "app/view/base/Colors.h"
#include "app/view/menu/GameKey.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"
#include "stage/display/Shape.h"
#include "stage/sound/Sound.h"
#include "stage/text/Text.h"

#include <cmath>

using namespace stage;

namespace allgames
{

namespace
{

constexpr float WIDTH = menu::GameKey::WIDTH;
// What the game key leaves of the tile's height, so the two keys together fill it exactly.
constexpr float LEADERBOARD_HEIGHT = GameTile::HEIGHT - menu::GameKey::HEIGHT;
constexpr float FONT_SIZE = 28;
constexpr Color LEADERBOARD_TEXTCOLOR = 0xA7AD2C;

const Assets& assets()
{
    return *AppState::get().assets;
}

} // namespace

GameTile::GameTile(const Xml& entry, int index)
{
    add<menu::GameKey>(entry, index);
    addLeaderBoardButton(entry.attribute("no"));
}

void GameTile::addLeaderBoardButton(const std::string& gameNumber)
{
    const auto face = make<Node>();
    // Invisible, but gives the face its full size, wider and higher than the pill drawn on it.
    face->add<Quad>(WIDTH, LEADERBOARD_HEIGHT, WHITE, 0.f);
    face->add<Shape>()->rect({4, 8, WIDTH - 8, 48}, {.color = 0x00201D, .alpha = 0.5f}, Radii::all(24));
    const auto icon = face->add<Image>(assets().texture("icon_leaderboard"));
    icon->setTint(colors::RESULT_KEY);
    icon->setScale(0.8f);
    const auto label =
        face->add<Text>("Leader Board", TextStyle{.size = FONT_SIZE, .color = LEADERBOARD_TEXTCOLOR});
    constexpr float GAP = 4;
    // Centres icon, gap and label as one group, which is why the label has to exist before the
    // icon is placed. Rounded down to a whole unit.
    icon->setPosition(std::floor((WIDTH - icon->width() - GAP - label->width()) / 2),
                      (LEADERBOARD_HEIGHT - icon->height()) / 2);
    // Needs the icon in its final place, since the label starts where the icon's bounds end.
    label->setPosition(icon->bounds().right() + GAP, (LEADERBOARD_HEIGHT - label->height()) / 2);

    const auto button = add<Button>(face);
    button->setName("leaderboard_" + gameNumber);
    button->setY(menu::GameKey::HEIGHT);
    button->onTriggered(
        [this, gameNumber]
        {
            Stage::get().speaker().play(steps(), assets().sound("waterdrip"));
            raise("launch_leaderboard", {{"no", gameNumber}}, Bubbles::YES);
        });
}

} // namespace allgames

/*
 * Builds a full-screen page once, in the constructor: a paper ground, a title band with a strip
 * along its lower edge, and a key at the upper left. Later children lie over earlier ones, so the
 * ground has to be added first. The key only hides the page.
 */
#include "app/view/menu/NoticeScreen.h"

#include "app/AppState.h"
#include "stage/Stage.h"
#include "stage/controls/Button.h"
#include "stage/display/Image.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace menu
{

namespace
{

constexpr Color BG_COLOR = 0x005235, STRIP_COLOR = 0x529535;
constexpr float MENU_WIDTH = 328, MENU_HEIGHT = 64, STRIP_HEIGHT = 4;

} // namespace

NoticeScreen::NoticeScreen()
{
    const Assets& pictures = *AppState::get().assets;
    add<TiledImage>(pictures.texture("paper"), Stage::WIDTH, Stage::get().height(), BG_COLOR);
    add<Text>("New Messages",
              TextStyle{.size = 36,
                        .width = Stage::WIDTH,
                        .height = MENU_HEIGHT,
                        .align = Align::CENTER,
                        .alignY = AlignY::MIDDLE});
    // The strip lies inside the band: its upper edge is at 64 - 4 = 60, and it ends at 64.
    add<Quad>(Stage::WIDTH, STRIP_HEIGHT, STRIP_COLOR)->setY(MENU_HEIGHT - STRIP_HEIGHT);

    const auto closeKey = add<Button>(MENU_WIDTH, MENU_HEIGHT, WHITE, 0.f);
    const auto icon = closeKey->add<Image>(pictures.texture("icon_close"));
    icon->setSize(36, 36);
    // Centres the icon in the square at the key's left end, (64 - 36) / 2 = 14 from its edges. The
    // caption starts where that square ends.
    icon->setPosition((MENU_HEIGHT - 36) / 2, (MENU_HEIGHT - 36) / 2);
    closeKey->add<Text>("CLOSE", TextStyle{.size = 28, .height = MENU_HEIGHT, .alignY = AlignY::MIDDLE})
        ->setX(MENU_HEIGHT);
    closeKey->onTriggered([this] { hide(); });
}

} // namespace menu

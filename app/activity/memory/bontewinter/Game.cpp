/*
 * Builds each level anew from a night sky, a planet centred below the dashboard and four arrow
 * keys at the lower right. The keys are the only control: two of them pass a direction to the
 * planet, which does all the rest.
 */
#include "app/activity/memory/bontewinter/Game.h"

#include "app/activity/memory/bontewinter/Night.h"
#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"

using namespace stage;

namespace bontewinter
{

namespace
{

constexpr float BUTTON_SIZE = 80;

} // namespace

void Game::prepare(int level)
{
    const float width = Stage::WIDTH, height = Stage::get().height(), top = BaseDashBoard::BOARD_HEIGHT;
    removeChildren();
    add<Night>(content());
    const auto planet = add<Planet>(content(), document().level(level).json);
    const float captionSpace = isInstruction() ? 30 : 0; // keeps the speech bubbles below the caption
    planet->setPosition(width / 2, top + (height - top) / 2 + captionSpace);

    const float x = width - 2 * BUTTON_SIZE, y = height - BUTTON_SIZE;
    // Turns 0 to 3 make the arrows point down, left, up and right. Down and up are disabled, as
    // the planet only knows steps along its rim.
    addKey(0, x, y)->setEnabled(false);
    // The key holds a plain reference to the planet. Both are children of this node, and
    // removeChildren() takes them away together.
    addKey(1, x - BUTTON_SIZE, y)->onTriggered([&planet = *planet] { planet.movePlayer(1); });
    addKey(2, x, y - BUTTON_SIZE)->setEnabled(false);
    addKey(3, x + BUTTON_SIZE, y)->onTriggered([&planet = *planet] { planet.movePlayer(-1); });
}

// Adds a key with an arrow. At 0 `quarterTurns` the arrow points down; it is turned clockwise from there.
Ref<Button> Game::addKey(int quarterTurns, float x, float y)
{
    constexpr Color BUTTON_COLOR = 0x80FFFF;
    const auto key = add<Button>(texture("key"));
    key->setPosition(x, y);
    const auto arrow = key->add<Image>(texture("arrow"));
    arrow->alignPivot();
    arrow->setPosition(BUTTON_SIZE / 2, BUTTON_SIZE / 2);
    arrow->setRotation(static_cast<float>(quarterTurns) * PI / 2);
    arrow->setTint(BUTTON_COLOR);
    return key;
}

} // namespace bontewinter

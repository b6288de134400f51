/*
 * Lays out the numbered signs in a grid with a GO and a Retry key below. Either key locks the
 * signs and keys and raises its event for the game, so the program can't be changed while it runs;
 * init() replaces the signs and unlocks everything.
 */
#include "app/activity/imagination/doubledelivery/Program.h"

#include "app/kit/Chosen.h"
#include "app/view/base/Sheet.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace doubledelivery
{

namespace
{

constexpr int COLS = 4, ROWS = 3;
// One sign and one gap make 80 + 20 = 100, so the panel is 4 * 100 + 20 = 420 wide and 3 * 100 +
// 20 = 320 high.
constexpr float GAP = 20, SIGN_DISTANCE = Sign::SIGN_SIZE + GAP;
constexpr float WIDTH = COLS * SIGN_DISTANCE + GAP, HEIGHT = ROWS * SIGN_DISTANCE + GAP;

} // namespace

Program::Program(Ref<GameContent> content) : GameNode(std::move(content))
{
    add<Sheet>(WIDTH, HEIGHT, Fill{.color = 0x1B5F72});
    add<TiledImage>(texture("sign_place"), COLS * SIGN_DISTANCE, ROWS * SIGN_DISTANCE)
        ->setPosition(GAP / 2, GAP / 2);
    _board = add<Node>();
    _keys = add<Node>();
    addKey("GO", colors::MAIN_KEY, 0, PLAY);
    addKey("Retry", 0x2B87A0, (WIDTH + GAP) / 2, REPLAY);
}

void Program::addKey(const char* caption, Color color, float x, const char* event)
{
    const auto key = _keys->add<Button>((WIDTH - GAP) / 2, 72, color);
    key->setCaption(caption, {.size = 40});
    key->setPosition(x, HEIGHT + GAP);
    key->onTriggered(
        [this, event]
        {
            play(SoundManager::SELECT);
            // Locks before raising the event: if a handler led straight to init(), locking
            // afterwards would leave the new signs dead.
            setEnabled(false);
            raise(event);
        });
}

void Program::setEnabled(bool isEnabled)
{
    setTouchable(isEnabled);
    _keys->setAlpha(isEnabled ? 1 : 0.5f);
}

void Program::init(int signCount)
{
    _board->removeChildren();
    _signs.clear();
    for (int i = 0; i < signCount; ++i)
    {
        const auto sign = _board->add<Sign>(*content(), i + 1);
        // Fills row by row: i = 5 lands in column 1 of row 1, at (120, 120).
        sign->setPosition(GAP + SIGN_DISTANCE * static_cast<float>(i % COLS),
                          GAP + SIGN_DISTANCE * static_cast<float>(i / COLS));
        sign->onTriggered([this] { play(SoundManager::SELECT); });
        _signs.push_back(sign);
    }
    setEnabled(true);
}

Direction Program::readSign(int signIndex)
{
    // Unmarks only the sign just before, so signs have to be read in order from 0.
    if (signIndex > 0)
        setChosen(*_signs[signIndex - 1], false);
    setChosen(*_signs[signIndex], true);
    return _signs[signIndex]->direction();
}

} // namespace doubledelivery

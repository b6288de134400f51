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
constexpr float GAP = 20, STEP = Sign::SIGN_SIZE + GAP;
constexpr float WIDTH = COLS * STEP + GAP, HEIGHT = ROWS * STEP + GAP;

} // namespace

Program::Program(Ref<GameContent> content) : GameNode(std::move(content))
{
    add<Sheet>(WIDTH, HEIGHT, Fill{.color = 0x1B5F72});
    add<TiledImage>(texture("sign_place"), COLS * STEP, ROWS * STEP)->setPosition(GAP / 2, GAP / 2);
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
            setOpen(false);
            raise(event);
        });
}

void Program::setOpen(bool isOpen)
{
    setTouchable(isOpen);
    _keys->setAlpha(isOpen ? 1 : 0.5f);
}

void Program::init(int signCount)
{
    _board->removeChildren();
    _signs.clear();
    for (int i = 0; i < signCount; ++i)
    {
        const auto sign = _board->add<Sign>(*content(), i + 1);
        sign->setPosition(GAP + STEP * static_cast<float>(i % COLS),
                          GAP + STEP * static_cast<float>(i / COLS));
        sign->onTriggered([this] { play(SoundManager::SELECT); });
        _signs.push_back(sign);
    }
    setOpen(true);
}

Direction Program::markCurrent(int index)
{
    if (index > 0)
        setChosen(*_signs[index - 1], false);
    setChosen(*_signs[index], true);
    return _signs[index]->direction();
}

} // namespace doubledelivery

#include "app/view/analyzer/LevelCard.h"

#include "app/AppState.h"
#include "app/view/base/SheetShadow.h"

using namespace stage;

namespace analyzer
{

Ref<Image> LevelCard::makeAnimal(int level)
{
    const std::string number = std::to_string(level + 1);
    const auto animal =
        make<Image>(AppState::get().assets->texture("level_" + std::string(2 - number.size(), '0') + number));
    animal->setName(ANIMALS[level]);
    animal->alignPivot(0.5f, 1);
    return animal;
}

LevelCard::LevelCard(int level) : _shadow(add<Node>()), _column(add<Shape>()), _animal(add(makeAnimal(level)))
{
    hilight(false, 0);
}

void LevelCard::hilight(bool isOn, int rows)
{
    constexpr Color SLEEPING = 0x008000;
    constexpr float HEAD = SYMBOL_WIDTH / 2, LINE = 2;
    const float top = isOn ? 0 : HIGHLIGHT_HEIGHT, bottom = BODY_Y + ROW_HEIGHT * static_cast<float>(rows);
    const Color edge = isOn ? GOOD_COLOR : EXCELLENT_COLOR, face = isOn ? NORMAL_COLOR : GOOD_COLOR;
    const auto part = [&](float inset) -> Rect {
        return {inset, top + inset, SYMBOL_WIDTH - 2 * inset, bottom - top - 2 * inset};
    };
    const auto corners = [](float inset) -> Radii
    { return {.topLeft = HEAD - inset, .topRight = HEAD - inset}; };

    _column->clear()
        .rect(part(0), {.color = edge}, corners(0))
        .rect(part(LINE), {.color = face}, corners(LINE))
        .rect(part(LINE), {.color = SHADE, .alpha = 0, .toAlpha = isOn ? 0.16f : 0.25f}, corners(LINE))
        .rect({LINE, top + LINE, SYMBOL_WIDTH - 2 * LINE, SYMBOL_HEIGHT},
              {.color = LIGHT, .alpha = isOn ? 0.7f : 0.3f, .toAlpha = 0}, corners(LINE))
        .rectLine(part(LINE + 1), {.thickness = LINE, .color = LIGHT, .alpha = isOn ? 0.5f : 0.2f},
                  corners(LINE + 1))
        .rect({0, BODY_Y - LINE, SYMBOL_WIDTH, LINE}, {.color = edge});
    _shadow->removeChildren();
    if (isOn)
        _shadow->add<SheetShadow>(part(0));
    _animal->setTint(isOn ? WHITE : SLEEPING);
    _animal->setPosition(HEAD, isOn ? BODY_Y - HIGHLIGHT_HEIGHT / 2 : BODY_Y);
}

} // namespace analyzer

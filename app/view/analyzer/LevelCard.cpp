/*
 * Draws one column of the level chart as three layers, from back to front: a holder for the
 * shadow, the column's shape and the animal. The constructor fixes this order and the animal.
 * Whatever depends on the highlight or the number of rows is set in setHighlighted, which may be
 * called repeatedly because it clears the old shape and shadow first.
 */
#include "app/view/analyzer/LevelCard.h"

#include "app/AppState.h"
#include "app/view/base/SheetShadow.h"

using namespace stage;

namespace analyzer
{

// Levels count from 0 but textures from 1, with two digits: level 0 loads level_01, level 9 loads
// level_10. The level must be a valid index of ANIMALS. The pivot in the middle of the bottom edge
// lets callers stand the animal on a line.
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
    setHighlighted(false, 0);
}

void LevelCard::setHighlighted(bool isHighlighted, int rowCount)
{
    constexpr Color SLEEPING_COLOR = 0x008000;
    constexpr float HEAD_RADIUS = SYMBOL_WIDTH / 2, LINE_WIDTH = 2;
    // The highlight moves the top edge but not the bottom one: with 3 rows the column ends at 120
    // + 3 * 48 = 264 in both states.
    const float top = isHighlighted ? 0 : HIGHLIGHT_HEIGHT,
                bottom = FIRST_ROW_Y + ROW_HEIGHT * static_cast<float>(rowCount);
    const Color edgeColor = isHighlighted ? GOOD_COLOR : EXCELLENT_COLOR,
                faceColor = isHighlighted ? NORMAL_COLOR : GOOD_COLOR;
    const auto insetArea = [&](float inset) -> Rect {
        return {inset, top + inset, SYMBOL_WIDTH - 2 * inset, bottom - top - 2 * inset};
    };
    // The radius shrinks by the inset, so inner and outer curves keep the same centre: 40 outside,
    // 38 at an inset of 2.
    const auto cornerRadii = [](float inset) -> Radii
    { return {.topLeft = HEAD_RADIUS - inset, .topRight = HEAD_RADIUS - inset}; };

    _column->clear()
        .rect(insetArea(0), {.color = edgeColor}, cornerRadii(0))
        .rect(insetArea(LINE_WIDTH), {.color = faceColor}, cornerRadii(LINE_WIDTH))
        .rect(insetArea(LINE_WIDTH), {.color = SHADE, .alpha = 0, .toAlpha = isHighlighted ? 0.16f : 0.25f},
              cornerRadii(LINE_WIDTH))
        .rect({LINE_WIDTH, top + LINE_WIDTH, SYMBOL_WIDTH - 2 * LINE_WIDTH, SYMBOL_HEIGHT},
              {.color = LIGHT, .alpha = isHighlighted ? 0.7f : 0.3f, .toAlpha = 0}, cornerRadii(LINE_WIDTH))
        .rectLine(insetArea(LINE_WIDTH + 1),
                  {.thickness = LINE_WIDTH, .color = LIGHT, .alpha = isHighlighted ? 0.5f : 0.2f},
                  cornerRadii(LINE_WIDTH + 1))
        .rect({0, FIRST_ROW_Y - LINE_WIDTH, SYMBOL_WIDTH, LINE_WIDTH}, {.color = edgeColor});
    _shadow->removeChildren();
    if (isHighlighted)
        _shadow->add<SheetShadow>(insetArea(0));
    _animal->setTint(isHighlighted ? WHITE : SLEEPING_COLOR);
    // The highlighted animal stands at 110, a sleeping one at 120.
    _animal->setPosition(HEAD_RADIUS, isHighlighted ? FIRST_ROW_Y - HIGHLIGHT_HEIGHT / 2 : FIRST_ROW_Y);
}

} // namespace analyzer

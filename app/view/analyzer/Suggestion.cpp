/*
 * Rebuilds the staircase from nothing on each update. Both panels end at the lower edge, and their
 * different heights make the step. addStep adds its parts from back to front, so their order
 * matters: glow, shadow, panel, animal, words.
 */
#include "app/view/analyzer/Suggestion.h"

#include "app/AppState.h"
#include "app/view/analyzer/LevelCard.h"
#include "app/view/analyzer/NextStep.h"
#include "app/view/base/SheetShadow.h"

#include <algorithm>

using namespace stage;

namespace analyzer
{

void Suggestion::update(int level, const std::string& currentWords, const std::string& targetWords)
{
    constexpr float CURRENT_HEIGHT = 150, TARGET_HEIGHT = 200, HALF_WIDTH = WIDTH / 2;
    removeChildren();
    // There is no level above the last one, so a single bright step takes the full width and
    // `targetWords` isn't used.
    if (level == LAST_LEVEL)
        return addStep(level, {0, HEIGHT - TARGET_HEIGHT, WIDTH, TARGET_HEIGHT}, POOR_COLOR, BLACK,
                       currentWords);
    addStep(level, {0, HEIGHT - CURRENT_HEIGHT, HALF_WIDTH, CURRENT_HEIGHT}, EXCELLENT_COLOR, WHITE,
            currentWords);
    // The current step covers x 0 to 412 and y 150 to 300, the next one x 412 to 824 and y 100 to
    // 300.
    addStep(level + 1, {HALF_WIDTH, HEIGHT - TARGET_HEIGHT, HALF_WIDTH, TARGET_HEIGHT}, POOR_COLOR, BLACK,
            targetWords);
}

void Suggestion::addStep(int level, Rect panel, Color color, Color textColor, const std::string& words)
{
    constexpr float CORNER_RADIUS = 14, PADDING = 14;
    const Point top = {panel.center().x, panel.top()};
    // The colour also selects the look: a POOR_COLOR step gets a glow. Likewise, white words get a
    // shadow below.
    if (color == POOR_COLOR)
    {
        constexpr float GLOW_SIZE = 180;
        const auto glow = add<Image>(AppState::get().assets->texture("glow"));
        glow->setSize(GLOW_SIZE, GLOW_SIZE);
        // Of the glow's 180, 144 rise above the panel's top edge and 36 lie behind the panel.
        glow->setPosition(top.x - GLOW_SIZE / 2, top.y - 0.8f * GLOW_SIZE);
        glow->setTint(POOR_COLOR);
        glow->setAlpha(0.5f);
    }
    add<SheetShadow>(panel);
    add<Shape>()
        ->rect(panel, {.color = color}, Radii::all(CORNER_RADIUS))
        .rect(panel, {.color = LIGHT, .alpha = 0.2f, .toAlpha = 0}, Radii::all(CORNER_RADIUS))
        .rect(panel, {.color = SHADE, .alpha = 0, .toAlpha = 0.2f}, Radii::all(CORNER_RADIUS))
        .rectLine({panel.x + 1, panel.y + 1, panel.width - 2, panel.height - 2},
                  {.thickness = 2, .color = LIGHT, .alpha = 0.5f}, Radii::all(CORNER_RADIUS - 1));
    add(LevelCard::makeAnimal(level))->setPosition(top);
    const auto text = add<Text>(words,
                                TextStyle{.size = 32,
                                          .color = textColor,
                                          .align = Align::CENTER,
                                          .hasShadow = textColor == WHITE,
                                          .lineSpacing = 6});
    text->alignPivot();
    text->setPosition(panel.center());
    // Shrinks words that are too wide but never enlarges them: a half-width panel leaves 412 - 28
    // = 384, so a text 480 wide is scaled to 0.8. The centred pivot keeps it in the middle.
    text->setScale(std::min(1.f, (panel.width - 2 * PADDING) / text->width()));
}

} // namespace analyzer

/*
 * Builds the closing banner and starts all its motion in the constructor: the veils take 0.4
 * seconds to meet and the words 0.6 to drop.
 */
#include "app/view/base/GameoverPopup.h"

#include "stage/Stage.h"
#include "stage/display/Quad.h"
#include "stage/text/Text.h"

using namespace stage;

namespace
{

constexpr double DROP_TIME = 0.2;
constexpr float FONT_SIZE = 96;
constexpr float GAP = 20; // between the words

} // namespace

GameoverPopup::GameoverPopup(float y)
{
    constexpr float HALF_WIDTH = Stage::WIDTH / 2;
    const float height = Stage::get().height();
    add<Quad>(Stage::WIDTH, height, BLACK, 0.f);

    const auto addVeil = [&](float fromX, float toX)
    {
        const auto veil = add<Quad>(HALF_WIDTH + Stage::OUT_OF_SIGHT, height, BLACK);
        veil->setCornerAlphas({0.6f, 0.6f, 0.2f, 0.2f});
        veil->setX(fromX);
        veil->tween(2 * DROP_TIME, {.x = toX});
    };
    // Each veil is OUT_OF_SIGHT wider than half the screen and starts just outside it. At rest
    // their inner edges meet at HALF_WIDTH and the extra width hangs over the sides.
    addVeil(-HALF_WIDTH - 2 * Stage::OUT_OF_SIGHT, -Stage::OUT_OF_SIGHT);
    addVeil(Stage::WIDTH + Stage::OUT_OF_SIGHT, HALF_WIDTH);

    const auto addWord = [&](const char* word)
    {
        const auto text = add<Text>(word, TextStyle{.size = FONT_SIZE, .hasShadow = true});
        text->alignPivot(0, 0.5f);
        text->tween(3 * DROP_TIME, {.y = y});
        return text;
    };
    const auto firstWord = addWord("Training"), secondWord = addWord("Completed");
    // Centres the pair as one line: widths of 400 and 480 with the gap make 900, so the first word
    // starts 450 left of the middle.
    const float textX = HALF_WIDTH - (firstWord->width() + GAP + secondWord->width()) / 2;
    firstWord->setPosition(textX, -FONT_SIZE);
    secondWord->setPosition(textX + firstWord->width() + GAP, -FONT_SIZE);
}

#include "app/view/base/GameoverPopup.h"

#include "stage/Stage.h"
#include "stage/display/Quad.h"
#include "stage/text/Text.h"

using namespace stage;

namespace
{

constexpr double DROP_TIME = 0.2;
constexpr float FONT_SIZE = 96;
constexpr float GAP = 10; // from the middle of the stage to a word

} // namespace

GameoverPopup::GameoverPopup()
{
    constexpr float HALF = Stage::WIDTH / 2;
    const float height = Stage::get().height();
    add<Quad>(Stage::WIDTH, height, BLACK, 0.f);

    const auto addVeil = [&](float fromX, float toX)
    {
        const auto veil = add<Quad>(HALF, height, BLACK);
        veil->setCornerAlphas({0.6f, 0.6f, 0.2f, 0.2f});
        veil->setX(fromX);
        veil->tween(2 * DROP_TIME, {.x = toX});
    };
    addVeil(-HALF, 0);
    addVeil(Stage::WIDTH, HALF);

    const auto addWord = [&](const char* word, float x, float side)
    {
        const auto text = add<Text>(word, TextStyle{.size = FONT_SIZE, .hasShadow = true});
        text->alignPivot(side, 0.5f);
        text->setPosition(x, -FONT_SIZE);
        text->tween(3 * DROP_TIME, {.y = height / 2});
    };
    addWord("Training", HALF - GAP, 1);
    addWord("Completed", HALF + GAP, 0);
}

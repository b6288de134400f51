/*
 * Builds the whole page once in initView(): shaded ground, title on its band, and one key. The key
 * answers through choose(), which turns off touches before it raises the event.
 */
#include "app/view/base/BaseLevelOut.h"

#include "app/view/base/Colors.h"
#include "stage/Stage.h"
#include "stage/display/Quad.h"

using namespace stage;

void BaseLevelOut::initView()
{
    constexpr float KEY_WIDTH = 256, KEY_HEIGHT = 96;
    const float height = Stage::get().height();
    add<Quad>(Stage::WIDTH, height, BLACK)->setCornerAlphas({0.5f, 0.5f, 0.2f, 0.2f});

    // A band of shade behind the title, which fades towards the sides.
    constexpr float BAND_HEIGHT = 120, HALF_WIDTH = Stage::WIDTH / 2;
    const auto addBand = [&](float x, CornerAlphas alphas)
    {
        const auto band = add<Quad>(HALF_WIDTH, BAND_HEIGHT, SHADE);
        band->setPosition(x, height / 4 - BAND_HEIGHT / 2);
        band->setCornerAlphas(alphas);
    };
    // The alphas go top left, top right, bottom left, bottom right: this half is clear at the
    // outer edge and reaches 0.6 at the middle, where the other half continues with the same
    // value.
    addBand(0, {0, 0.6f, 0, 0.6f});
    addBand(HALF_WIDTH, {0.6f, 0, 0.6f, 0});

    const auto title = add<Text>("LEVEL " + std::to_string(_completedLevel) + " COMPLETED!",
                                 TextStyle{.size = 64, .hasShadow = true});
    title->alignPivot();
    title->setPosition(Stage::WIDTH / 2, height / 4);

    addButton("PLAY",
              {(Stage::WIDTH - KEY_WIDTH) / 2, height * 3 / 4 - KEY_HEIGHT / 2, KEY_WIDTH, KEY_HEIGHT},
              colors::MAIN_KEY)
        ->onTriggered([this] { choose(SUBMIT); });
}

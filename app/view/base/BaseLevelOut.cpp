#include "app/view/base/BaseLevelOut.h"

#include "app/view/base/Colors.h"
#include "stage/Stage.h"
#include "stage/display/Quad.h"

using namespace stage;

void BaseLevelOut::initView()
{
    constexpr float WIDTH = 256, HEIGHT = 96;
    const float height = Stage::get().height();
    add<Quad>(Stage::WIDTH, height, BLACK)->setCornerAlphas({0.5f, 0.5f, 0.2f, 0.2f});

    const auto title = add<Text>("LEVEL " + std::to_string(_completedLevel) + " COMPLETED!",
                                 TextStyle{.size = 64, .hasShadow = true});
    title->alignPivot();
    title->setPosition(Stage::WIDTH / 2, height / 4);

    addButton("PLAY", {(Stage::WIDTH - WIDTH) / 2, height * 3 / 4 - HEIGHT / 2, WIDTH, HEIGHT},
              colors::MAIN_KEY)
        ->onTriggered([this] { choose(SUBMIT); });
}

/*
 * Turns the settings of a play screen into display objects: a picture with a layer of light or
 * shade over it, and the pause key. Both methods are const and leave the settings as they are.
 */
#include "app/view/base/PlayScreen.h"

#include "app/view/base/EdgeKey.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/TiledImage.h"

#include <algorithm>

using namespace stage;

void PlayScreen::addBackground(Node& layer, const Assets& assets, float height) const
{
    // Without a named background, the picture "paper" is used.
    const auto picture = assets.texture(background.empty() ? "paper" : background);
    if (layout == Layout::TILED)
        layer.add<TiledImage>(picture, Stage::WIDTH, height, tint);
    else
    {
        const auto image = layer.add<Image>(picture);
        // The factors that would fill the layer exactly. STRETCHED uses both and may distort the
        // picture. CENTERED takes the larger for both axes, but at least 1: factors of 1.2 and 0.9
        // give 1.2, so the layer is covered and the excess height hangs over.
        const Point fullScale = {Stage::WIDTH / picture->width(), height / picture->height()};
        image->setTint(tint);
        image->alignPivot();
        image->setPosition(Stage::WIDTH / 2, height / 2);
        if (layout == Layout::STRETCHED)
            image->setScale(fullScale.x, fullScale.y);
        else
            image->setScale(std::max({1.f, fullScale.x, fullScale.y}));
    }
    const auto light = layer.add<Quad>(Stage::WIDTH, height, BLACK);
    if (layout == Layout::CENTERED)
        light->setCornerAlphas(shade);
    else
    {
        light->setColors({BLACK, WHITE, WHITE, BLACK});
        light->setCornerAlphas({0.1f, 0.2f, 0.1f, 0.2f});
    }
}

Ref<Button> PlayScreen::makePauseKey(const Ref<Texture>& icon) const
{
    constexpr float SIZE = BaseDashBoard::BOARD_HEIGHT;
    const auto key = make<Button>(EdgeKey::makeFace({SIZE, SIZE}, BaseDashBoard::CORNER_RADII));
    key->setIcon(icon, {.tint = pauseColor});
    key->setName("pause");
    return key;
}

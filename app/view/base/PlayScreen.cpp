#include "app/view/base/PlayScreen.h"

#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"
#include "stage/display/TiledImage.h"

#include <algorithm>

using namespace stage;

void PlayScreen::layGround(Node& layer, const Assets& assets, float height) const
{
    const auto picture = assets.texture(background.empty() ? "paper" : background);
    if (laid == Laid::TILED)
        layer.add<TiledImage>(picture, Stage::WIDTH, height, tint);
    else
    {
        const auto image = layer.add<Image>(picture);
        const Point fit = {Stage::WIDTH / picture->width(), height / picture->height()};
        image->setTint(tint);
        image->alignPivot();
        image->setPosition(Stage::WIDTH / 2, height / 2);
        if (laid == Laid::STRETCHED)
            image->setScale(fit.x, fit.y);
        else
            image->setScale(std::max({1.f, fit.x, fit.y}));
    }
    const auto light = layer.add<Quad>(Stage::WIDTH, height);
    light->setColors(veil);
    light->setCornerAlphas(veilAlphas);
}

Ref<Button> PlayScreen::makePauseKey(const Ref<Texture>& icon) const
{
    constexpr float SIZE = BaseDashBoard::BOARD_HEIGHT, AIR = 4;
    const auto face = make<Shape>();
    face->rect({0, 0, SIZE, SIZE}, {.alpha = 0}); // the air is touched, too
    face->rect({AIR, 0, SIZE - 2 * AIR, SIZE}, {.color = BLACK, .alpha = 0.5f},
               {0, 0, 14, 14}); // as the boxes
    const auto key = make<Button>(Ref<Node>(face));
    key->setIcon(icon, {.tint = pauseColor});
    key->setName("pause");
    return key;
}

/*
 * Layers tinted wood, a shade that deepens towards the lower right, and a tinted glow, all sized
 * to the stage's height at construction.
 */
#include "app/view/menu/HomeWall.h"

#include "app/AppState.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace menu
{

HomeWall::HomeWall(Color color, Color light)
{
    const float height = Stage::get().height();
    const Assets& pictures = *AppState::get().assets;
    add<TiledImage>(pictures.texture("wood6"), Stage::WIDTH, height, color);

    const auto shade = add<Quad>(Stage::WIDTH, height, SHADE);
    shade->setCornerAlphas({.topLeft = 0, .topRight = 0.3f, .bottomLeft = 0.3f, .bottomRight = 0.45f});
    const auto glow = add<Image>(pictures.texture("glow"));
    glow->setSize(Stage::WIDTH, height);
    // The glow is as large as the wall, so this puts its centre on the upper edge, a third of the
    // width from the left.
    glow->setPosition(-Stage::WIDTH / 6, -height / 2);
    glow->setTint(light);
    glow->setAlpha(0.75f);
    setClip(Rect{0, 0, Stage::WIDTH, height}); // cuts off the glow beyond the wall, as the wall may slide
}

} // namespace menu

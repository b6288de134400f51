/*
 * Composes the key's face from a see-through base, a fading bar, a disc and an icon, and hands it
 * to Button as a finished node.
 */
#include "app/view/menu/DiscKey.h"

#include "app/AppState.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"

using namespace stage;

namespace menu
{

namespace
{

Ref<Node> makeFace(const DiscKey::Look& look)
{
    constexpr Color PILL_COLOR = 0x00201D;
    const float middle = look.size.height / 2, radius = look.discWidth / 2;
    const auto face = make<Node>();
    face->add<Quad>(look.size.width, look.size.height, WHITE, 0.f);
    // The bar begins at the disc's centre, so the disc, added later, hides its square left end.
    const auto background = face->add<Quad>(look.size.width / 2, look.discWidth, PILL_COLOR);
    background->setCornerAlphas({.topLeft = 0.5f, .topRight = 0, .bottomLeft = 0.5f, .bottomRight = 0});
    background->setPosition(middle, middle - radius);
    face->add<Shape>()->circle({middle, middle}, radius, {.color = look.discColor});
    const auto icon = face->add<Image>(AppState::get().assets->texture(look.icon));
    icon->setTint(look.iconColor);
    icon->alignPivot();
    // Makes the icon two thirds as high as the disc: on a disc 48 wide, a picture 64 high is
    // scaled by 0.5 to 32.
    icon->setScale(look.discWidth * 2 / 3 / icon->height());
    icon->setPosition(middle, middle);
    return face;
}

} // namespace

DiscKey::DiscKey(const Look& look) : Button(makeFace(look)) {}

} // namespace menu

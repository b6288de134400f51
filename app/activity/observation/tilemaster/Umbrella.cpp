/*
 * Builds an umbrella from a shadow and a cloth, both centred on the tile; the shadow stays still
 * while the cloth alone spins and shows the choice.
 */
#include "app/activity/observation/tilemaster/Umbrella.h"

#include "app/kit/Chosen.h"

using namespace stage;

namespace tilemaster
{

Umbrella::Umbrella(Ref<GameContent> content, int kind, float spin)
    : GameNode(std::move(content)), _kind(kind), _shadow(add<Image>(texture("shade"))),
      _cloth(add<Image>(textures("umbrella_")[kind]))
{
    // Unseen, but it gives the node its full square for touches. It has to go to the back because
    // the initializers have already added the two pictures.
    add<Quad>(TILE_SIZE, TILE_SIZE, WHITE, 0.f)->toBack();
    for (Image* const picture : {_shadow.get(), _cloth.get()})
    {
        picture->alignPivot();
        picture->setPosition(TILE_SIZE / 2, TILE_SIZE / 2);
    }
    if (spin != 0)
        steps().everyFrame([this, spin](double elapsed)
                           { _cloth->setRotation(_cloth->rotation() + spin * static_cast<float>(elapsed)); });
}

void Umbrella::open(double delay)
{
    for (Image* const picture : {_shadow.get(), _cloth.get()})
    {
        // Set at once and not by the tween, so the umbrella is gone during `delay` too.
        picture->setScale(0);
        picture->tween(OPENING_TIME, {.scale = 1, .delay = delay});
    }
}

void Umbrella::showChosen(bool isChosen)
{
    setChosen(*_cloth, isChosen);
    _cloth->tween(0.1, {.scale = isChosen ? 1.1f : 1});
}

} // namespace tilemaster

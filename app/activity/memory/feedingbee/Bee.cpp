/*
 * Draws a bee as a shadow and an animated body and moves it along the path of its Flight. fly()
 * advances that path and copies position and heading to the nodes. leave() tweens the position
 * instead, so fly() must not be called meanwhile, or it would set the bee back on its path.
 */
#include "app/activity/memory/feedingbee/Bee.h"

#include "app/kit/LastingMark.h"
#include "stage/Stage.h"

using namespace stage;

namespace feedingbee
{

Bee::Bee(Ref<GameContent> content)
    : GameNode(std::move(content)), _flight(Stage::get().height(), Stage::get().random())
{
    constexpr float WING_FRAME_RATE = 60;
    _shadow = add<Image>(texture("shadow"));
    _shadow->alignPivot();
    _shadow->setPosition(26, 46);
    _shadow->setAlpha(0.45f);
    _body = add<Clip>(textures("bee_"), WING_FRAME_RATE);
    _body->alignPivot();
    followFlight();
}

void Bee::fly(double seconds)
{
    _flight.advance(seconds);
    followFlight();
}

void Bee::followFlight()
{
    // Only the pictures turn, not the bee's node, so the shadow keeps its offset of (26, 46)
    // whatever the heading.
    setPosition(_flight.position());
    _body->setRotation(_flight.rotation());
    _shadow->setRotation(_flight.rotation());
}

void Bee::leave(double seconds)
{
    constexpr float DISTANCE = 1500; // takes nearly every bee out of sight
    const float angle = _flight.rotation();
    tween(seconds,
          {.dx = DISTANCE * std::cos(angle), .dy = DISTANCE * std::sin(angle), .ease = Ease::QUAD_IN});
}

void Bee::enjoy()
{
    _body->tween(0.12, {.scale = 1.3f});
    // Waits until the first tween ends, as both change the scale.
    _body->tween(0.25, {.scale = 1, .delay = 0.12});
}

void Bee::refuse()
{
    add<LastingMark>(texture("icon_wrong"));
}

} // namespace feedingbee

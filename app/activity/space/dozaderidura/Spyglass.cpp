/*
 * Stacks a glow, a round cut-out of the landscape and a rim, and fits all three to one lens
 * radius.
 */
#include "app/activity/space/dozaderidura/Spyglass.h"

using namespace stage;

namespace dozaderidura
{

Spyglass::Spyglass(Ref<GameContent> content, Point aimPoint)
    : GameNode(std::move(content)), _aimPoint(aimPoint)
{
    setTouchable(false);
    _light = add<Image>(texture("lens_light"));
    _light->alignPivot();
    _lens = add<Image>(texture("main_bg"));
    // With its pivot on the aim point, the picture shows that point at the node's own position.
    // The mask is centred on the same point.
    _lens->setPivot(_aimPoint.x, _aimPoint.y);
    _rim = add<Image>(texture("spyglass_rim"));
    _rim->alignPivot();
}

void Spyglass::setRadius(float radius)
{
    constexpr float RIM_RADIUS = 320, LIGHT_RADIUS = 100; // in their pictures
    _light->setScale(radius / LIGHT_RADIUS);
    _lens->setCircularMask(_aimPoint, radius);
    _rim->setScale(radius / RIM_RADIUS);
}

void Spyglass::open(float radius)
{
    constexpr float GROWTH = 30;
    constexpr double OPEN_TIME = 0.5;
    show();
    // For a radius of 200, the lens grows from 170 to 200.
    steps().animate(OPEN_TIME,
                    [this, radius](float progress) { setRadius(radius - GROWTH * (1 - progress)); });
}

} // namespace dozaderidura

#include "app/activity/space/dozaderidura/Spyglass.h"

using namespace stage;

namespace dozaderidura
{

Spyglass::Spyglass(Ref<GameContent> content, Point aim) : GameNode(std::move(content)), _aim(aim)
{
    setTouchable(false);
    _light = add<Image>(texture("glow"));
    _light->alignPivot();
    _light->setTint(0xFFA850);
    _lens = add<Image>(texture("main_bg"));
    _lens->setPivot(_aim.x, _aim.y);
    _rim = add<Image>(texture("spyglass_rim"));
    _rim->alignPivot();
}

void Spyglass::setRadius(float radius)
{
    constexpr float RIM_RADIUS = 320; // as it is drawn
    constexpr float LIGHT_REACH = 2.1f;
    _light->setScale(2 * LIGHT_REACH * radius / _light->texture()->width());
    _lens->setCircularMask(_aim, radius);
    _rim->setScale(radius / RIM_RADIUS);
}

void Spyglass::open(float radius)
{
    constexpr float GROWTH = 30;
    constexpr double OPEN_TIME = 0.5;
    show();
    steps().animate(OPEN_TIME,
                    [this, radius](float progress) { setRadius(radius - GROWTH * (1 - progress)); });
}

} // namespace dozaderidura

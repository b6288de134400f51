#include "app/view/score/Kestrel.h"

#include "app/AppState.h"

#include <cmath>

using namespace stage;

namespace score
{

namespace
{

Ref<Texture> pose(const char* name)
{
    return AppState::get().assets->texture(name);
}

} // namespace

Kestrel::Kestrel(float size) : _stature(size)
{
    constexpr float PICTURE_SIZE = 128, FRAMES_PER_SECOND = 16;
    setTouchable(false);
    _body = add<Node>();
    _standing = _body->add<Image>(pose("kestrel_stand"));
    _flying = _body->add<Clip>(AppState::get().assets->textures("kestrel_fly_"), FRAMES_PER_SECOND);
    _flying->hide();
    for (Image* const image : {_standing.get(), static_cast<Image*>(_flying.get())})
    {
        image->alignPivot(0.5f, 1);
        image->setPosition(0, 0);
    }
    setScale(size / PICTURE_SIZE);
}

void Kestrel::fly(double seconds, std::function<Point(float)> way, std::function<void()> then)
{
    _flight.cancel();
    _restTimer.cancel();
    _standing->hide();
    _flying->show();
    setPosition(way(0));
    _flight = steps().animate(
        seconds,
        [this, way = std::move(way)](float progress)
        {
            const Point from = position(), to = way(progress);
            if (to.x != from.x) // it leans into the slope
                _body->setRotation(0.4f * std::atan((to.y - from.y) / std::abs(to.x - from.x)));
            setPosition(to);
        },
        Ease::QUAD_OUT,
        [this, then = std::move(then)]
        {
            land();
            if (then)
                then();
        });
}

void Kestrel::land()
{
    constexpr double PROUD_SECONDS = 2;
    _flying->hide();
    _standing->show();
    _standing->setTexture(pose("kestrel_proud"));
    _body->setRotation(0);
    _body->setScale(1.15f, 0.75f);
    _body->tween(0.7, {.scale = 1, .ease = Ease::ELASTIC_OUT});
    _restTimer = after(PROUD_SECONDS, [this] { rest(); });
}

// Takes one deep breath, no more: an endless animation would keep the whole screen being drawn.
void Kestrel::rest()
{
    _standing->setTexture(pose("kestrel_stand"));
    _standing->timeline().move(*_standing, 1, {.scaleY = 1.03f}).move(*_standing, 1.4, {.scaleY = 1});
}

} // namespace score

/*
 * Shows a bird that glides along a given path, lands with a bounce and comes to rest. A standing
 * image and a flying clip share one body node and take turns in being visible. Tilt and bounce act
 * on the body, while position and size belong to the outer node, so they don't disturb each other.
 */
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

Kestrel::Kestrel(float size) : _bodySize(size)
{
    constexpr float PICTURE_SIZE = 128, FRAMES_PER_SECOND = 16;
    setTouchable(false);
    _body = add<Node>();
    _standingImage = _body->add<Image>(pose("kestrel_stand"));
    _flyingClip = _body->add<Clip>(AppState::get().assets->textures("kestrel_fly_"), FRAMES_PER_SECOND);
    _flyingClip->hide();
    for (Image* const image : {_standingImage.get(), static_cast<Image*>(_flyingClip.get())})
    {
        // With the pivot at the feet, tilting, squashing and breathing leave the feet in place.
        image->alignPivot(0.5f, 1);
        image->setPosition(0, 0);
    }
    setScale(size / PICTURE_SIZE);
}

void Kestrel::fly(double seconds, std::function<Point(float)> positionAt, std::function<void()> then)
{
    // A flight can begin during another one or soon after a landing. The old flight would go on
    // moving the bird, and the old timer could end the next proud pose too early.
    _flight.cancel();
    _restTimer.cancel();
    _standingImage->hide();
    _flyingClip->show();
    setPosition(positionAt(0));
    _flight = steps().animate(
        seconds,
        [this, positionAt = std::move(positionAt)](float progress)
        {
            const Point from = position(), to = positionAt(progress);
            // A step straight up or down keeps the last tilt and avoids a division by zero. A
            // descent of 45 degrees tilts the body by 0.4 * 0.785 = 0.31.
            if (to.x != from.x) // the body leans into the slope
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
    _flyingClip->hide();
    _standingImage->show();
    _standingImage->setTexture(pose("kestrel_proud"));
    _body->setRotation(0);
    _body->setScale(1.15f, 0.75f);
    _body->tween(0.7, {.scale = 1, .ease = Ease::ELASTIC_OUT});
    _restTimer = after(PROUD_SECONDS, [this] { rest(); });
}

// Takes only one deep breath: an endless animation would have the screen redrawn all the time.
void Kestrel::rest()
{
    _standingImage->setTexture(pose("kestrel_stand"));
    _standingImage->timeline()
        .move(*_standingImage, 1, {.scaleY = 1.03f})
        .move(*_standingImage, 1.4, {.scaleY = 1});
}

} // namespace score

/*
 * Animates the bunny as a running clip over a separate shadow, using timed tweens on both. The
 * node itself never moves here, so its position keeps marking the ground while the body leaves it.
 * hop() stops the clip, and land() starts it again, either called by the game or at the end of
 * comeBack().
 */
#include "app/activity/attention/rarozuzi/Bunny.h"

#include "stage/Stage.h"

using namespace stage;

namespace rarozuzi
{

namespace
{

constexpr float HOP_HEIGHT = 128;

} // namespace

Bunny::Bunny(Ref<GameContent> content) : GameNode(std::move(content))
{
    setTouchable(false);
    _shadow = add<Image>(texture("bunny_shadow"));
    _shadow->alignPivot();
    _body = add<Clip>(textures("bunny_0"), 24.f);
    // Squashing and tilting turn about this point, so the feet stay on the ground.
    _body->alignPivot(0.5f, 0.95f); // at its feet
    stand();
}

void Bunny::stand()
{
    // Tweens still running would overwrite the pose set below.
    _body->stopTweens();
    _shadow->stopTweens();
    _body->setPosition(0, 0);
    _body->setScale(1);
    _body->setRotation(0);
    _body->setAlpha(1);
    _body->play();
    _shadow->setAlpha(1);
}

void Bunny::hop(double seconds)
{
    const double halfTime = seconds / 2;
    _body->stop();
    _body->tween(
        halfTime,
        {.y = -HOP_HEIGHT, .scaleX = 0.94f, .scaleY = 1.1f, .rotation = -0.15f, .ease = Ease::CUBIC_OUT});
    // Starts when the rise ends. The stretch from the first half remains until land() undoes it.
    _body->tween(halfTime, {.y = 0, .rotation = 0.1f, .ease = Ease::CUBIC_IN, .delay = halfTime});
    _shadow->tween(halfTime, {.alpha = 0});
    _shadow->tween(halfTime, {.alpha = 1, .ease = Ease::QUAD_IN, .delay = halfTime});
}

void Bunny::land()
{
    _body->play();
    _body->tween(0.06, {.scaleX = 1.16f, .scaleY = 0.8f, .rotation = 0});
    _body->tween(0.2, {.scale = 1, .delay = 0.06});
}

void Bunny::fall(double seconds)
{
    _shadow->tween(0.1, {.alpha = 0});
    // The body's y is relative to the bunny. With a screen 800 high, the bunny at 500 and a body
    // 150 high, it falls to 450, which is 950 on the screen and out of sight.
    _body->tween(
        seconds,
        {.y = Stage::get().height() - y() + _body->height(), .rotation = 0.4f, .ease = Ease::QUAD_IN});
}

void Bunny::burn(double seconds)
{
    _shadow->tween(0.1, {.alpha = 0});
    _body->tween(seconds, {.dy = -200, .alpha = 0});
}

void Bunny::comeBack(double seconds)
{
    // Of 0.5 seconds, 0.35 bring the body from below or above to half a hop's height, and 0.15
    // drop it onto the pillar.
    const double riseTime = seconds * 0.7;
    _body->tween(riseTime,
                 {.y = -HOP_HEIGHT / 2, .alpha = 1, .scale = 1, .rotation = 0, .ease = Ease::CUBIC_OUT});
    _body->tween(seconds - riseTime,
                 {.y = 0, .ease = Ease::QUAD_IN, .delay = riseTime, .then = [this] { land(); }});
    _shadow->tween(seconds - riseTime, {.alpha = 1, .delay = riseTime});
}

} // namespace rarozuzi

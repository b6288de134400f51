/*
 * Hangs a donut on a rope and keeps the rope's picture in line with it. The physics world moves
 * the donut's body, while a callback on every frame fits the rope's length and angle to it. The
 * world is paused at the end of construction, so nothing swings before start(). After cut() the
 * callback leaves the rope alone.
 */
#include "app/activity/attention/rovodozezeduv/Swing.h"

#include "stage/Stage.h"

using namespace stage;

namespace rovodozezeduv
{

namespace
{

constexpr Point ROPE_TOP{Stage::WIDTH / 2, Swing::ROPE_TOP_Y};

} // namespace

Swing::Swing(Ref<GameContent> content, Ref<Texture> donut, Point start, Point pivot)
    : GameNode(std::move(content))
{
    const auto rope = texture("rope_source");
    _rope = add<TiledImage>(rope, rope->width(), 1.f);
    _rope->setPivot(rope->width() / 2, 0);
    _rope->setPosition(ROPE_TOP);
    const auto lamp = add<Image>(texture("lamp"));
    lamp->setX(ROPE_TOP.x - lamp->width() / 2);

    const auto picture = add<Node>();
    picture->setPosition(ROPE_TOP + start);
    picture->add<Image>(donut)->alignPivot();
    _knot = picture->add<Image>(texture("knot"));
    _knot->setPivot(0, _knot->height() / 2);

    _donut = _world.add(*picture);
    _donut->addCircle(std::floor(donut->width() / 2), {.elasticity = 1});
    _donut->hang(ROPE_TOP + pivot);
    _world.pause();
    stretchRope();
    steps().everyFrame(
        [this](double)
        {
            // Once cut, the rope shrinks by the tween in cut() and must not follow the falling
            // donut.
            if (!_isCut)
                stretchRope();
        });
}

// Stretches the rope to the donut's current position.
void Swing::stretchRope()
{
    constexpr float ROPE_DISTANCE = 40; // from the donut's centre to the rope
    const Point ropeVector = _donut->position() - ROPE_TOP;
    const float angle = std::atan2(ropeVector.y, ropeVector.x);
    _rope->setHeight(ropeVector.length() - ROPE_DISTANCE);
    // With y pointing down, a donut right below the top gives an angle of PI / 2, thus rotation 0:
    // the picture hangs straight down.
    _rope->setRotation(angle - PI / 2);
    // The knot is a child of the donut's picture, so the donut's own rotation is subtracted to
    // keep it turned to the rope.
    _knot->setRotation(angle + PI - _donut->rotation());
}

void Swing::cut()
{
    _isCut = true;
    _donut->letGo();
    _rope->tween(0.5, {.scaleY = 0.1f});
}

} // namespace rovodozezeduv

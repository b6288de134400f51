#include "app/kit/Pile.h"

#include "stage/Stage.h"

#include <algorithm>
#include <cmath>
#include <numeric>

using namespace stage;

namespace
{

constexpr float WALL_WIDTH = 50;
constexpr float HEIGHT_ABOVE = 600; // how far the walls go on above the box

// The indices of all slots in random order, without the two outermost, where things would fall onto a wall.
Ring<int> makeSlots(int count)
{
    std::vector<int> slots(std::max(1, count - 2));
    std::iota(slots.begin(), slots.end(), 1);
    Stage::get().random().shuffle(slots);
    return Ring(std::move(slots));
}

} // namespace

Pile::Pile(Rect inside, float thingWidth)
    : _inside(inside), _slotWidth(thingWidth),
      _slots(makeSlots(static_cast<int>(std::ceil(inside.width / thingWidth))))
{
    const auto walls = _world.add(Body::Kind::STATIC);
    const float height = HEIGHT_ABOVE + inside.height;
    walls->addRect({inside.left() - WALL_WIDTH, inside.top() - HEIGHT_ABOVE, WALL_WIDTH, height}, BOUNCY);
    walls->addRect({inside.right(), inside.top() - HEIGHT_ABOVE, WALL_WIDTH, height}, BOUNCY);
    walls->addRect({inside.left() - WALL_WIDTH, inside.bottom(), inside.width + 2 * WALL_WIDTH, WALL_WIDTH},
                   BOUNCY);
}

float Pile::nextX()
{
    if (_inside.width < 3 * _slotWidth)
        return _inside.center().x;
    const auto shift = static_cast<float>(Stage::get().random().next());
    return _inside.x + _slotWidth * (static_cast<float>(_slots.next()) + 0.5f + shift / 2);
}

Ref<Body> Pile::drop(Ref<Node> thing)
{
    constexpr float GAP = 1;
    thing->alignPivot();
    const float width = thing->width(), height = thing->height();
    Rect room = {nextX() - width / 2, _inside.top() - height, width, height};
    const auto findInTheWay = [this, &room]
    {
        return std::ranges::find_if(
            children(), [&room](const Ref<Node>& other) { return other->bounds().intersects(room); });
    };
    for (auto other = findInTheWay(); other != children().end(); other = findInTheWay())
        room.y = (*other)->bounds().top() - GAP - height;
    add(thing);
    thing->setPosition(room.center());
    return _world.add(*thing);
}

void Pile::pour(double seconds, int maxThings, std::function<void()> dropNext)
{
    stopPouring();
    _pouring = every(seconds,
                     [this, maxThings, dropNext = std::move(dropNext)]
                     {
                         if (childCount() < maxThings)
                             dropNext();
                     });
}

// Goes by the bodies' real outlines: things lie close, and the box around one thing may cover part of
// another.
Ref<Node> Pile::thingAt(Point place) const
{
    for (const auto& body : _world.bodiesAt(place))
        if (body->picture())
            return Ref(body->picture());
    return nullptr;
}

void Pile::onTapped(std::function<void(Node& thing)> listener)
{
    onTouch(
        [this, listener = std::move(listener)](const Touch& touch)
        {
            if (touch.began())
                _touched = thingAt(touch.in(*this));
            if (const auto thing = touch.ended() ? _touched : nullptr; thing && thing->parent() == this)
                listener(*thing);
        });
}

void Pile::take(Node& thing)
{
    for (const auto& body : _world.bodies())
        if (body->picture() == &thing)
            body->remove();
    thing.removeFromParent();
}

void Pile::pop(Node& thing)
{
    constexpr double POP_TIME = 0.25;
    const Ref<Node> popped(&thing);
    take(thing);
    parent()->add(popped);
    popped->setTouchable(false);
    popped->tween(POP_TIME, {.alpha = 0, .scale = 1.5f, .then = [&thing] { thing.removeFromParent(); }});
}

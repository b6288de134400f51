/*
 * Drops things into a walled box and lets a physics world pile them up. Each thing is both a child
 * node of the pile and a body whose picture is that node, so take() has to remove both, for pop()
 * too. The constructor builds the walls and shuffles the slots, from which drop() draws its start
 * places; pour() calls for drops on a timer.
 */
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

// The box is divided into slots as wide as the widest thing. Returns the numbers of those into which things
// fall, in random order: all but the two beside the walls.
Ring<int> shuffledSlotNumbers(int count)
{
    // With a single slot, count - 2 is negative and would turn into a huge vector size. A box 1248
    // wide with things 128 wide has 10 slots, numbered here from 1 to 8.
    std::vector<int> slotNumbers(std::max(1, count - 2));
    std::iota(slotNumbers.begin(), slotNumbers.end(), 1);
    Stage::get().random().shuffle(slotNumbers);
    return Ring(std::move(slotNumbers));
}

} // namespace

Pile::Pile(Rect innerBox, float thingWidth)
    : _innerBox(innerBox), _slotWidth(thingWidth),
      _slotNumbers(shuffledSlotNumbers(static_cast<int>(std::ceil(innerBox.width / thingWidth))))
{
    const auto walls = _world.add(Body::Kind::STATIC);
    const float height = HEIGHT_ABOVE + innerBox.height;
    walls->addRect({innerBox.left() - WALL_WIDTH, innerBox.top() - HEIGHT_ABOVE, WALL_WIDTH, height}, BOUNCY);
    walls->addRect({innerBox.right(), innerBox.top() - HEIGHT_ABOVE, WALL_WIDTH, height}, BOUNCY);
    walls->addRect(
        {innerBox.left() - WALL_WIDTH, innerBox.bottom(), innerBox.width + 2 * WALL_WIDTH, WALL_WIDTH},
        BOUNCY);
}

float Pile::nextX()
{
    if (_innerBox.width < 3 * _slotWidth)
        return _innerBox.center().x;
    const auto shift = static_cast<float>(Stage::get().random().next());
    return _innerBox.x + _slotWidth * (static_cast<float>(_slotNumbers.next()) + 0.5f + shift / 2);
}

Ref<Body> Pile::drop(Ref<Node> thing)
{
    constexpr float GAP = 1;
    thing->alignPivot();
    const float width = thing->width(), height = thing->height();
    Rect startBox = {nextX() - width / 2, _innerBox.top() - height, width, height};
    const auto findObstacle = [this, &startBox]
    {
        return std::ranges::find_if(
            children(), [&startBox](const Ref<Node>& other) { return other->bounds().intersects(startBox); });
    };
    // Moving above one thing may run into another, so the search starts afresh each time. An
    // obstacle with its top at -200 sends a thing 128 high to -200 - 1 - 128 = -329. The thing is
    // added only afterwards, so it can't be its own obstacle.
    for (auto other = findObstacle(); other != children().end(); other = findObstacle())
        startBox.y = (*other)->bounds().top() - GAP - height;
    add(thing);
    thing->setPosition(startBox.center());
    return _world.add(*thing);
}

void Pile::pour(double seconds, int maxThings, std::function<void()> dropNext)
{
    stopPouring();
    _pouring = every(seconds,
                     [this, maxThings, dropNext = std::move(dropNext)]
                     {
                         // The timer goes on while the pile is full, so pouring resumes once a
                         // thing has been taken.
                         if (childCount() < maxThings)
                             dropNext();
                     });
}

// Uses the outlines of the bodies, since things lie so close that the bounds of one may cover part of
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
                _touchedThing = thingAt(touch.in(*this));
            // The thing may have been taken out of the pile between touch and lift.
            if (const auto thing = touch.ended() ? _touchedThing : nullptr; thing && thing->parent() == this)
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
    const Ref<Node> poppedThing(&thing);
    // The body goes at once, while the picture fades as a child of the parent. There it no longer
    // counts for pour() or blocks the start place in drop().
    take(thing);
    parent()->add(poppedThing);
    poppedThing->setTouchable(false);
    poppedThing->tween(POP_TIME, {.alpha = 0, .scale = 1.5f, .then = [&thing] { thing.removeFromParent(); }});
}

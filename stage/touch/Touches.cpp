#include "stage/touch/Touches.h"

#include "stage/display/NodeExtras.h"
#include "stage/touch/Walk.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace stage
{

namespace
{

// In seconds.
constexpr double DOUBLE_TAP_TIME = 0.5;
constexpr double MAX_EFFECT_DELAY = 1; // from a tap to its effect; after a longer delay, a second tap counts
constexpr double LONGEST_TAP = 0.5;
constexpr double LONGEST_REST = 5; // of a dragging finger, until another may take over
constexpr double GRIP_TIME = 0.2;  // two fingers that grip a thing within this time count as one
constexpr double SWIPE_TIME = 0.5;
constexpr float MAX_PIECE_WIDTH = 0.3f; // part of the stage's width; a wider object is a background
// In inches; MAX_SWIPE_ANGLE is in radians, from the horizontal or the vertical.
constexpr float FINGERTIP_WIDTH = 1 / 3.f;
constexpr float SWIPE_DISTANCE = 1 / 6.f;
constexpr float SWIPE_SLOP = 1 / 12.f;
constexpr float MAX_SWIPE_ANGLE = 40 * PI / 180;

// Removes and returns the nodes for which `isMeant` is true; also removes destroyed nodes.
template <class Predicate>
std::vector<std::weak_ptr<Node>> takeOut(std::vector<std::weak_ptr<Node>>& from, Predicate isMeant)
{
    std::vector<std::weak_ptr<Node>> taken;
    std::erase_if(from,
                  [&](const std::weak_ptr<Node>& weakNode)
                  {
                      const auto node = weakNode.lock();
                      const bool isTaken = node && isMeant(*node);
                      if (isTaken)
                          taken.push_back(weakNode);
                      return isTaken || !node;
                  });
    return taken;
}

// Returns weak references, so that a listener may remove other listeners while all are called.
template <class T> std::vector<std::weak_ptr<T>> weakCopy(const std::vector<std::shared_ptr<T>>& listeners)
{
    return {listeners.begin(), listeners.end()};
}

} // namespace

Point Touch::in(const Node& space) const
{
    return space.fromStage(position);
}

Point Touch::previousIn(const Node& space) const
{
    return space.fromStage(previous);
}

std::vector<Point> Touch::wayIn(const Node& space, float step) const
{
    std::vector<Point> points;
    Point from = previousIn(space);
    for (const Point passedPoint : way)
    {
        const Point to = space.fromStage(passedPoint);
        std::ranges::copy(pointsOnLine(from, to, step), std::back_inserter(points));
        from = to;
    }
    return points;
}

void Touches::press(int finger, Point point, double now)
{
    if (_fingerNumber && finger != _fingerNumber && !giveWay(point, now))
        return;
    _fingerNumber = finger;
    cancel(); // a touch that has been resting, or whose end got lost
    sendOwedCancels();
    const bool isSecondTap =
        now < _ignoringUntil && (point + _aimOffset - _startPoint).length() < FINGERTIP_WIDTH * _inch;
    if (!isSecondTap)
        _ignoringUntil = 0; // the player has gone on to something else
    const Aim aimed = isSecondTap ? Aim{nullptr, _aimOffset} : aim(point);
    _aimOffset = aimed.offset;
    _fingerPoint = _lastReportedPoint = _startPoint = _restingPoint = point + _aimOffset;
    _startTime = _restingSince = now;
    _longestRest.reset();
    _mayTap = true;
    _way = {_fingerPoint};
    if (!aimed.target || !canHear(*aimed.target))
        return;
    _isTouching = _maySwipe = true;
    _target = aimed.target->extras().self;
    deliver(Touch::Phase::BEGAN);
}

// Returns whether another finger, at `newPoint`, may take over. If only the first finger's tap is in the way,
// completes that tap.
bool Touches::giveWay(Point newPoint, double now)
{
    if (!isHeard())
        return true; // perhaps the first finger only holds the phone
    const auto [target, offset] = aim(newPoint);
    const Node* const hearer = hearerOf(target);
    if (now < _restingSince + _longestRest.value_or(0) || !hearer || !canHear(*target))
        return false;
    const bool isPiece = hearer->boundsIn(_root).width < MAX_PIECE_WIDTH * _stageArea.width;
    const bool isClose = (newPoint + offset - _fingerPoint).length() < FINGERTIP_WIDTH * _inch;
    if (now < _startTime + GRIP_TIME && (isPiece || isClose) && hearer == hearerOf(_target.lock().get()))
        return false;
    if (now < _restingSince + LONGEST_TAP && _mayTap)
        release(*_fingerNumber, now);
    return now >= _ignoringUntil; // false if the completed tap has put something else under the finger
}

// Corrects small misses. Where no object listens, the touch goes to the first listener found in rings around
// the finger, and `offset` shifts all points of the touch there. The search stops at a listener that takes no
// touches now. A thumb farther outside the stage touches nothing, since it just holds the phone.
Touches::Aim Touches::aim(Point point) const
{
    constexpr int RING_COUNT = 6, DIRECTION_COUNT = 8;
    constexpr float RING_WIDTH = 4;
    Node* const underFinger = _stageArea.contains(point) ? _root.hit(point) : nullptr;
    for (int ring = 0; ring <= RING_COUNT; ++ring)
        for (int i = 0; i < (ring == 0 ? 1 : DIRECTION_COUNT); ++i)
        {
            const float angle = 2 * PI / DIRECTION_COUNT * static_cast<float>(i);
            const Point offset =
                Point{std::cos(angle), std::sin(angle)} * (RING_WIDTH * static_cast<float>(ring));
            if (!_stageArea.contains(point + offset))
                continue;
            Node* const nearby = _root.hit(point + offset);
            if (nearby && hearerOf(nearby) && canHear(*nearby))
                return {nearby, offset};
            if (hearerOf(_root.hitEvenUntouchable(point + offset)))
                return {underFinger, {}};
        }
    return {underFinger, {}};
}

void Touches::move(int finger, Point point, double now)
{
    point = point + _aimOffset;
    if (finger != _fingerNumber || point == _fingerPoint)
        return;
    _fingerPoint = point;
    if ((_fingerPoint - _restingPoint).length() > SWIPE_DISTANCE * _inch)
    {
        _restingPoint = _fingerPoint;
        _restingSince = now;
    }
    if (!_longestRest && (_fingerPoint - _startPoint).length() > FINGERTIP_WIDTH * _inch)
        _longestRest = LONGEST_REST;
    if (_isTouching)
        _way.push_back(point);
}

void Touches::reportMove(double now)
{
    if (_way.empty())
        return;
    deliver(Touch::Phase::MOVED);
    reportSwipe(now);
}

void Touches::release(int finger, double now)
{
    if (finger != _fingerNumber)
        return;
    _fingerNumber.reset();
    if (!_isTouching)
        return;
    reportMove(now);
    if (!_isTouching)
        return;
    _isTouching = false;
    deliver(Touch::Phase::ENDED);
    sendOwedCancels();
}

void Touches::forget()
{
    cancel();
    _fingerNumber.reset();
}

void Touches::forget(int finger)
{
    if (finger == _fingerNumber)
        forget();
}

void Touches::cancel()
{
    _isTouching = false;
    _target.reset();
    sendCancel(std::exchange(_hearers, {}));
}

void Touches::cancel(const Node& node)
{
    const auto target = _target.lock();
    if (target && node.contains(*target))
        cancel();
    sendCancel(takeOut(_owedCancel, [&node](const Node& hearer) { return node.contains(hearer); }));
}

void Touches::ignoreSecondTap(double now)
{
    if (now < _startTime + MAX_EFFECT_DELAY)
        _ignoringUntil = now + DOUBLE_TAP_TIME;
}

void Touches::takeOver(Node& node)
{
    if (!_isTouching)
        return;
    _target = node.extras().self;
    sendCancel(
        takeOut(_hearers, [&node](const Node& hearer) { return &hearer != &node && node.contains(hearer); }));
}

void Touches::restartTouch(const Node& node, double now)
{
    if (!_fingerNumber || _isTouching)
        return;
    const Point fingerPoint = _fingerPoint - _aimOffset;
    if (const Node* const target = _root.hit(fingerPoint); target && node.contains(*target))
        press(*_fingerNumber, fingerPoint, now);
}

bool Touches::isHeard() const
{
    return std::ranges::any_of(_hearers,
                               [](const std::weak_ptr<Node>& weakNode)
                               {
                                   const auto node = weakNode.lock();
                                   return node && node->hasTouchListener();
                               });
}

void Touches::onFrame(double now)
{
    if (_isTouching)
    {
        const auto target = _target.lock();
        if (target && target->isOnStage())
            reportMove(now);
        else
            cancel();
    }
    sendOwedCancels();
}

void Touches::sendOwedCancels()
{
    sendCancel(takeOut(_owedCancel, [](const Node& node) { return !node.isOnStage() || canHear(node); }));
}

bool Touches::canHear(const Node& node)
{
    const Node* ancestor = &node;
    while (ancestor && ancestor->_isTouchable)
        ancestor = ancestor->_parent;
    return !ancestor && node.isRunning();
}

const Node* Touches::hearerOf(const Node* target)
{
    while (target && !target->hasTouchListener())
        target = target->_parent;
    return target;
}

std::vector<Ref<Node>> Touches::findHearers() const
{
    std::vector<Ref<Node>> hearers;
    const auto target = _target.lock();
    for (Node* node = target.get(); node; node = node->_parent)
        if (canHear(*node))
            hearers.emplace_back(node);
    return hearers;
}

void Touches::deliver(Touch::Phase phase)
{
    const std::vector<Ref<Node>> hearers = findHearers();
    const Touch touch{phase, _fingerPoint, std::exchange(_lastReportedPoint, _fingerPoint),
                      _target.lock().get(), std::exchange(_way, {})};

    // Objects that have heard of the touch but can't hear now.
    const WeakNodes deafNodes =
        takeOut(_hearers,
                [&hearers](const Node& node)
                { return std::ranges::find(hearers, &node, &Ref<Node>::get) == hearers.end(); });
    _hearers.clear();
    if (phase == Touch::Phase::ENDED)
        _owedCancel.insert(_owedCancel.end(), deafNodes.begin(), deafNodes.end());
    else
    {
        for (const Ref<Node>& hearer : hearers)
            _hearers.push_back(hearer->extras().self);
        _hearers.insert(_hearers.end(), deafNodes.begin(), deafNodes.end());
    }

    for (const Ref<Node>& hearer : hearers)
    {
        if (phase != Touch::Phase::ENDED && !_isTouching)
            break; // a listener has cancelled the touch
        tell(*hearer, touch);
    }
}

void Touches::sendCancel(const WeakNodes& hearers)
{
    std::vector<Ref<Node>> livingHearers;
    for (const std::weak_ptr<Node>& hearer : hearers)
        if (const auto node = hearer.lock())
            livingHearers.emplace_back(node.get());
    for (const Ref<Node>& hearer : livingHearers)
        tell(*hearer,
             {Touch::Phase::CANCELLED, _fingerPoint, _lastReportedPoint, livingHearers.front().get()});
}

void Touches::tell(Node& hearer, const Touch& touch)
{
    const auto listeners = weakCopy(hearer.extras().touchListeners);
    for (const auto& weakListener : listeners)
        if (const auto listener = weakListener.lock())
            (*listener)(touch);
}

void Touches::reportSwipe(double now)
{
    const Point movement = _fingerPoint - _startPoint;
    if (!_maySwipe || movement.length() < SWIPE_SLOP * _inch)
        return;
    const double time = now - _startTime;
    const bool isHorizontal = std::abs(movement.x) >= std::abs(movement.y);
    const float distance = std::max(std::abs(movement.x), std::abs(movement.y));
    const float deviation = std::min(std::abs(movement.x), std::abs(movement.y));
    if (time > SWIPE_TIME || std::atan2(deviation, distance) > MAX_SWIPE_ANGLE)
    {
        _maySwipe = false;
        return;
    }
    const bool isFast = distance / std::max(time, 1e-6) >= 2 * SWIPE_DISTANCE * _inch / SWIPE_TIME;
    if (distance < SWIPE_DISTANCE * _inch && !isFast)
        return;
    _maySwipe = false;
    const Swipe swipe = isHorizontal ? (movement.x > 0 ? Swipe::RIGHT : Swipe::LEFT)
                                     : (movement.y > 0 ? Swipe::DOWN : Swipe::UP);
    for (const Ref<Node>& hearer : findHearers())
        for (const auto& weakListener : weakCopy(hearer->extras().swipeListeners))
            if (const auto listener = weakListener.lock())
                (*listener)(swipe);
}

} // namespace stage

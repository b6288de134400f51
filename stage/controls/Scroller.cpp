/*
 * Scrolls a column of items behind a clipped window, with a state machine deciding what moves it.
 * Finger events record the wanted position; advance() turns that, or a glide, into movement once a
 * frame, while scrollTo() jumps or leaves the work to an animation. These paths end in
 * setScrollY(), which moves the content, hides distant slots and updates the fades and the bar.
 * `_items` and `_slots` run in parallel, so they must change together, followed by arrange().
 */
#include "stage/controls/Scroller.h"

#include "stage/Stage.h"
#include "stage/controls/Look.h"

#include <algorithm>
#include <cmath>

namespace stage
{

namespace
{

constexpr float DRAG_SLOP = 12;           // units; a finger that only presses moves by less
constexpr float OVERSCROLL_FACTOR = 0.4f; // beyond its end, the list moves by this part of a drag
constexpr float FRICTION = 2.2f;          // per second: how fast a glide slows down
constexpr float SPRING_RATE = 14;         // per second: how fast the list comes back from beyond its end
constexpr float MIN_SPEED = 12;           // units a second; a slower list counts as still
constexpr float MAX_SPEED = 6000;
constexpr double TRAIL_TIME = 0.1; // seconds at the end of a drag that give the glide its speed
constexpr float SHADOW_REACH = 60; // units; items this far outside are drawn, since their shadows reach in
constexpr float FADE_HEIGHT = 36;

constexpr float BAR_WIDTH = 6;
constexpr float BAR_FADE_RATE = 5; // alpha lost per second

} // namespace

Scroller::Scroller(float width, float height, ScrollerLayout layout)
    : _size{width, height}, _layout(layout), _content(add<Node>()), _bar(add<Shape>())
{
    setClip(Rect{0, 0, width, height});
    _bar->setTouchable(false);
    _bar->setAlpha(0);
    onTouch([this](const Touch& touch) { onFinger(touch); });
    steps().everyFrame([this](double elapsed) { advance(elapsed); });
}

void Scroller::setSize(float width, float height)
{
    _size = {width, height};
    arrange();
}

// --- Items

void Scroller::addItem(Ref<Node> item)
{
    // The item sits in a node of its own, so that arrange() and setScrollY() can move and hide it
    // without changing its own position or visibility.
    _slots.push_back({_content->add<Node>()});
    _slots.back().node->add(item);
    _items.push_back(std::move(item));
    arrange();
}

void Scroller::removeItem(const Node& item)
{
    const auto found = std::ranges::find(_items, &item, &Ref<Node>::get);
    if (found == _items.end())
        return;
    // The slot is found by the item's index, so this must come before either vector changes.
    const auto slot = _slots.begin() + (found - _items.begin());
    slot->node->removeFromParent();
    _slots.erase(slot);
    _items.erase(found);
    arrange(CLOSE_UP_TIME);
}

void Scroller::clearItems()
{
    _items.clear();
    _slots.clear();
    _content->removeChildren();
    arrange();
}

void Scroller::arrange(double seconds)
{
    const auto extentOf = [&](const Node& item) {
        return _layout.cellSize ? Rect{0, 0, _layout.cellSize->width, _layout.cellSize->height}
                                : item.bounds();
    };
    // The columns are all as wide as the widest item. Three columns of 100 with gaps of 10 take
    // 320 units; centred in a window of 400, they start at 40.
    float columnWidth = 0;
    for (const Ref<Node>& item : _items)
        columnWidth = std::max(columnWidth, extentOf(*item).width);
    const auto columns = static_cast<float>(_layout.columns);
    const float width = columns * columnWidth + (columns - 1) * _layout.gapX;
    const float left = _layout.isCentered ? (_size.width - width) / 2 : _layout.padding;

    float y = _layout.padding, rowHeight = 0;
    for (int i = 0; i < static_cast<int>(_items.size()); ++i)
    {
        const int column = i % _layout.columns;
        if (column == 0 && i > 0)
        {
            y += rowHeight + _layout.gapY;
            rowHeight = 0;
        }
        const Rect extent = extentOf(*_items[i]);
        Slot& slot = _slots[i];
        slot.top = y;
        slot.bottom = y + extent.height;
        rowHeight = std::max(rowHeight, extent.height);
        // Subtracting the extent's origin puts the corner of the item's bounds, not its own
        // origin, at the corner of the cell.
        const Point place{left + static_cast<float>(column) * (columnWidth + _layout.gapX) - extent.x,
                          y - extent.y};
        // A slot that is still closing a gap would otherwise be pulled on to its outdated place.
        slot.node->stopTweens();
        if (seconds > 0)
            slot.node->tween(seconds, {.x = place.x, .y = place.y});
        else
            slot.node->setPosition(place);
    }
    _contentHeight = y + rowHeight + _layout.padding;

    _bar->clear();
    // The bar's length shows the window's share of the content: 400 units out of 1000 give a bar
    // of 160.
    if (maxScrollY() > 0)
        _bar->rect({0, 0, BAR_WIDTH, std::max(40.f, _size.height * _size.height / _contentHeight)},
                   {.color = SHADE, .alpha = 0.5f}, Radii::all(BAR_WIDTH / 2));
    // An animated change may leave the list beyond its new end. The spring in advance() then
    // brings it back, unless a finger drags it; without animation, the position is limited at
    // once.
    if (seconds > 0 && _scrollY > maxScrollY() && _state != State::DRAGGED)
        _state = State::GLIDING; // glides back to the list's new end
    else if (seconds == 0)
        _scrollY = std::clamp(_scrollY, 0.f, maxScrollY());
    // Needed even if the position is the same, since visibility, fades and bar depend on the new
    // layout.
    setScrollY(_scrollY);
}

// --- Scrolling

float Scroller::maxScrollY() const
{
    return std::max(0.f, _contentHeight - _size.height);
}

void Scroller::scrollTo(float y, double seconds)
{
    const float from = _scrollY, to = std::clamp(y, 0.f, maxScrollY());
    _animation.cancel();
    _speed = 0;
    if (seconds <= 0)
    {
        _state = State::RESTING;
        setScrollY(to);
        return;
    }
    _state = State::ANIMATED;
    _targetScrollY = to;
    _animation = steps().animate(
        seconds, [this, from, to](float progress) { setScrollY(from + (to - from) * progress); },
        Ease::QUAD_OUT, [this] { _state = State::RESTING; });
}

void Scroller::scrollBy(float distance)
{
    constexpr double SCROLL_TIME = 0.2;
    // During an animation the distance is added to its target: in a long list, two steps of 100
    // from 0 lead to 200, however far the first has come.
    if (_state != State::TOUCHED && _state != State::DRAGGED)
        scrollTo((_state == State::ANIMATED ? _targetScrollY : _scrollY) + distance, SCROLL_TIME);
}

void Scroller::onFinger(const Touch& touch)
{
    if (touch.began())
        beginTouch();
    else if (_state == State::TOUCHED || _state == State::DRAGGED)
    {
        if (touch.moved())
            drag(touch.previousIn(*this).y - touch.in(*this).y);
        else
            endTouch();
    }
}

void Scroller::beginTouch()
{
    const bool wasMoving =
        _state == State::ANIMATED || (_state == State::GLIDING && std::abs(_speed) > MIN_SPEED);
    _animation.cancel();
    _speed = 0;
    _draggedScrollY = _scrollY;
    _trail = {{Stage::get().now(), _draggedScrollY}};
    _state = wasMoving ? State::DRAGGED : State::TOUCHED;
    if (maxScrollY() > 0 && !_allowsTwoThumbs)
        Stage::get().cancelOnOtherFinger();
    // A finger that stops the glide presses nothing.
    if (wasMoving)
        Stage::get().takeTouch(*this);
}

void Scroller::drag(float dy)
{
    _draggedScrollY += dy;
    if (_state == State::TOUCHED)
    {
        const float distance = _draggedScrollY - _trail.front().y;
        if (std::abs(distance) < DRAG_SLOP)
            return;
        _state = State::DRAGGED;
        // A finger that has gone 15 units starts the list at 3, not at 15.
        _draggedScrollY -= std::copysign(DRAG_SLOP, distance); // so that the drag starts without a jump
        _trail.front().y = _scrollY;
        Stage::get().takeTouch(*this);
    }
    _trail.push_back({Stage::get().now(), _draggedScrollY});
}

void Scroller::endTouch()
{
    const double now = Stage::get().now();
    // A finger that rests for 0.1 seconds before lifting leaves no points, so the speed stays 0.
    // Otherwise, 60 units in 0.1 seconds give 600 a second. The divisor is at least 0.025 seconds,
    // or two points close in time would give a huge speed.
    std::erase_if(_trail, [now](const TrailPoint& point) { return point.time < now - TRAIL_TIME; });
    if (_state == State::DRAGGED && !_trail.empty())
        _speed = std::clamp((_draggedScrollY - _trail.front().y)
                                / static_cast<float>(std::max(now - _trail.front().time, TRAIL_TIME / 4)),
                            -MAX_SPEED, MAX_SPEED);
    // A mere tap comes here too, with speed 0; unless the list is beyond an end, advance() puts it
    // to rest in the next frame.
    _state = State::GLIDING;
}

void Scroller::advance(double elapsed)
{
    const auto seconds = static_cast<float>(elapsed);
    const float limitedY = std::clamp(_scrollY, 0.f, maxScrollY());
    if (_state == State::DRAGGED)
    {
        // With the end at 500, a finger that asks for 600 gets 540.
        const float limitedDragY = std::clamp(_draggedScrollY, 0.f, maxScrollY());
        setScrollY(limitedDragY + (_draggedScrollY - limitedDragY) * OVERSCROLL_FACTOR);
    }
    else if (_state == State::GLIDING)
    {
        // Speed and overshoot decay exponentially, so that the slowdown hardly depends on the
        // frame rate. Beyond an end, the speed falls at a rate of 28 instead of 2.2; within the
        // range, the spring term is 0.
        const bool isBeyondEnd = limitedY != _scrollY;
        _speed *= std::exp(-(isBeyondEnd ? SPRING_RATE * 2 : FRICTION) * seconds);
        const float y =
            limitedY + (_scrollY - limitedY) * std::exp(-SPRING_RATE * seconds) + _speed * seconds;
        if (std::abs(_speed) < MIN_SPEED && std::abs(y - limitedY) < 0.5f)
            _state = State::RESTING;
        setScrollY(_state == State::RESTING ? std::clamp(y, 0.f, maxScrollY()) : y);
    }
    fadeBar(seconds);
}

void Scroller::setScrollY(float y)
{
    _scrollY = y;
    _content->setY(-y);
    for (const Slot& slot : _slots)
        slot.node->setVisible(slot.bottom > y - SHADOW_REACH && slot.top < y + _size.height + SHADOW_REACH);
    // Each fade is as high as what is hidden beyond its edge, up to 36 units: at a position of 10
    // the upper fade is 10 high, and at 0 there is none.
    setClip(Rect{0, 0, _size.width, _size.height}, std::clamp(y, 0.f, FADE_HEIGHT),
            std::clamp(maxScrollY() - y, 0.f, FADE_HEIGHT));
    if (maxScrollY() > 0)
    {
        const float barRoom = _size.height - _bar->height() - 2 * BAR_WIDTH;
        _bar->setPosition(_size.width - 2 * BAR_WIDTH,
                          BAR_WIDTH + barRoom * std::clamp(y / maxScrollY(), 0.f, 1.f));
    }
}

void Scroller::fadeBar(float seconds)
{
    const bool isMoving = _state != State::RESTING && _state != State::TOUCHED;
    // Full alpha is reached in 0.1 seconds and lost in 0.2.
    _bar->setAlpha(std::clamp(_bar->alpha() + (isMoving ? 2 : -1) * BAR_FADE_RATE * seconds, 0.f, 1.f));
}

} // namespace stage

#include "stage/controls/Button.h"

#include "stage/controls/Key.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"

#include <cmath>
#include <utility>

namespace stage
{

namespace
{

constexpr float PRESSED_SCALE = 0.95f;             // of a face that isn't a Key; a Key sinks
constexpr float SPRING = 16;                       // how fast a released button rises
constexpr double RISE_TIME = 0.25;                 // seconds until the button has risen
constexpr float FINGER_SLOP = 16;                  // units that a finger may roll over the edge
constexpr float MIN_PADDING = 8, MAX_PADDING = 18; // at both sides of a caption

Ref<Node> makeFace(float width, float height, Color color, float alpha)
{
    if (alpha < 1)
        return make<Quad>(width, height, color, alpha);
    return make<Key>(width, height, color);
}

} // namespace

Button::Button(Ref<Node> face) : _face(std::move(face))
{
    addFace();
}

Button::Button(Ref<Texture> picture) : Button(Ref<Node>(make<Image>(std::move(picture)))) {}

Button::Button(float width, float height, Color color, float alpha)
    : Button(makeFace(width, height, color, alpha))
{
}

void Button::addFace()
{
    add(_face);
    onTouch(
        [this](const Touch& touch)
        {
            const Rect bounds = boundsIn(*this);
            const Point fromCenter = touch.in(*this) - bounds.center();
            // The pressed button may have shrunk.
            const bool isInReach = std::abs(fromCenter.x) < bounds.width / 2 / PRESSED_SCALE + FINGER_SLOP
                && std::abs(fromCenter.y) < bounds.height / 2 / PRESSED_SCALE + FINGER_SLOP;
            const bool isPressed =
                touch.began() ? _isEnabled : _isPressed && isInReach && isShown() && !touch.cancelled();
            setPressed(isPressed && !touch.ended());
            if (isPressed && touch.ended())
                trigger();
        });
}

void Button::setPressed(bool isPressed)
{
    if (isPressed == _isPressed)
        return;
    _isPressed = isPressed;
    if (!std::exchange(_hasFrameListener, true))
        steps().everyFrame([this](double elapsed) { rise(elapsed); });
    if (isPressed)
        sink(1);
    else
        steps().animate(RISE_TIME, [](float) {}); // lets anyArrivesWithin() know that the button rises
}

void Button::rise(double elapsed)
{
    if (_isPressed || _depth == 0)
        return;
    const float remaining = _depth * std::exp(-SPRING * static_cast<float>(elapsed));
    sink(remaining < 0.02f ? 0 : remaining);
}

void Button::sink(float depth)
{
    _depth = depth;
    // Keeps a pivot or scale that was set from outside since the last call.
    if (pivot() != _sunk.pivot)
        _resting.pivot = pivot();
    if (const Point scale{scaleX(), scaleY()}; scale != _sunk.scale)
        _resting.scale = scale;

    _sunk = _resting;
    if (auto* key = dynamic_cast<Key*>(_face.get()))
        _sunk.pivot.y -= key->sink(depth);
    else if (depth > 0)
    {
        // The button shrinks about the middle of its face, wherever its pivot is.
        const float factor = 1 - (1 - PRESSED_SCALE) * depth;
        const Point middle = _face->bounds().center();
        _sunk = {middle + (_resting.pivot - middle) * (1 / factor), _resting.scale * factor};
    }
    setPivot(_sunk.pivot.x, _sunk.pivot.y);
    setScale(_sunk.scale.x, _sunk.scale.y);
}

void Button::setCaption(std::string caption, TextStyle style)
{
    style.align = Align::CENTER;
    style.alignY = AlignY::MIDDLE;
    style.shrinksToFit = true;
    style.hasShadow |= style.color == WHITE && dynamic_cast<const Key*>(_face.get());
    if (_caption)
        _caption->removeFromParent();
    _caption = make<Text>(std::move(caption), style);
    addAt(*_caption, 1);
    arrange();
}

void Button::setIcon(Ref<Texture> icon, IconStyle style)
{
    constexpr float DISC_RADIUS = 0.3f; // of the height of contentArea()
    if (_icon)
        _icon->removeFromParent();
    _icon = make<Node>();
    addAt(*_icon, 1);
    if (style.disc)
        _icon->add<Shape>()->circle({}, DISC_RADIUS * contentArea().height, *style.disc);
    const auto image = _icon->add<Image>(std::move(icon));
    image->setTint(style.tint);
    image->alignPivot();
    arrange();
}

// The area for caption and icon.
Rect Button::contentArea() const
{
    const auto* key = dynamic_cast<const Key*>(_face.get());
    return key ? key->upperSide() : _face->bounds();
}

void Button::arrange()
{
    const Rect room = contentArea();
    const float iconWidth = _caption ? room.height : room.width;
    if (_icon)
        _icon->setPosition(room.x + iconWidth / 2, room.center().y);
    if (!_caption)
        return;
    const auto placeCaption = [this, &room](float from, float to)
    {
        _caption->setPosition(room.x + from, room.y);
        _caption->setSize(to - from, room.height);
    };
    const float padding = std::clamp(room.width / 12, MIN_PADDING, MAX_PADDING);
    const float right = room.width - padding;
    placeCaption(_icon ? iconWidth : padding, right);
    if (!_icon)
        return;
    // The caption goes as near to the middle as the icon lets it.
    const float middle = std::max(room.width / 2, iconWidth + _caption->textBounds().width / 2);
    placeCaption(2 * middle - right, right);
}

void Button::setEnabled(bool isEnabled)
{
    _isEnabled = isEnabled;
    setAlpha(isEnabled ? 1 : 0.5f);
    if (!isEnabled)
        setPressed(false);
}

void Button::onTriggered(std::function<void()> listener)
{
    _listeners.push_back(std::move(listener));
}

void Button::trigger()
{
    if (!_isEnabled)
        return;
    const Ref<Button> kept(this); // a listener may throw the button away
    for (const auto& listener : std::vector(_listeners))
        listener();
    raise("triggered");
}

std::string Button::text() const
{
    return _caption ? _caption->text() : std::string();
}

} // namespace stage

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
constexpr float RISE_RATE = 16;                    // per second: how fast a released button rises
constexpr double RISE_TIME = 0.25;                 // seconds until the button has risen
constexpr float FINGER_SLOP = 16;                  // units beyond the button that still count as on it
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
        steps().animate(RISE_TIME, [](float) {}); // does nothing, but makes anyArrivesWithin() count the rise
}

void Button::rise(double elapsed)
{
    if (_isPressed || _sinkDepth == 0)
        return;
    const float remainingDepth = _sinkDepth * std::exp(-RISE_RATE * static_cast<float>(elapsed));
    sink(remainingDepth < 0.02f ? 0 : remainingDepth);
}

void Button::sink(float depth)
{
    _sinkDepth = depth;
    // Keeps a pivot or scale that was set from outside since the last call.
    if (pivot() != _sunkPose.pivot)
        _restingPose.pivot = pivot();
    if (const Point scale{scaleX(), scaleY()}; scale != _sunkPose.scale)
        _restingPose.scale = scale;

    _sunkPose = _restingPose;
    if (auto* key = dynamic_cast<Key*>(_face.get()))
        _sunkPose.pivot.y -= key->sink(depth);
    else if (depth > 0)
    {
        // The button shrinks about the middle of its face, wherever its pivot is.
        const float factor = 1 - (1 - PRESSED_SCALE) * depth;
        const Point middle = _face->bounds().center();
        _sunkPose = {middle + (_restingPose.pivot - middle) * (1 / factor), _restingPose.scale * factor};
    }
    setPivot(_sunkPose.pivot.x, _sunkPose.pivot.y);
    setScale(_sunkPose.scale.x, _sunkPose.scale.y);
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
    constexpr float DISC_RADIUS = 0.3f; // as a part of contentArea()'s height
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
    const Rect area = contentArea();
    const float iconAreaWidth = _caption ? area.height : area.width;
    if (_icon)
        _icon->setPosition(area.x + iconAreaWidth / 2, area.center().y);
    if (!_caption)
        return;
    const auto placeCaption = [this, &area](float from, float to)
    {
        _caption->setPosition(area.x + from, area.y);
        _caption->setSize(to - from, area.height);
    };
    const float padding = std::clamp(area.width / 12, MIN_PADDING, MAX_PADDING);
    const float right = area.width - padding;
    placeCaption(_icon ? iconAreaWidth : padding, right);
    if (!_icon)
        return;
    // The caption goes as near to the middle as the icon lets it.
    const float middle = std::max(area.width / 2, iconAreaWidth + _caption->textBounds().width / 2);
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
    const Ref<Button> keptAlive(this); // a listener may throw the button away
    for (const auto& listener : std::vector(_listeners))
        listener();
    raise("triggered");
}

std::string Button::text() const
{
    return _caption ? _caption->text() : std::string();
}

} // namespace stage

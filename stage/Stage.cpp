/*
 * Connects the node tree, the touches, the clock and the device for the one stage that may exist
 * at a time and that other code reaches through get(). Touches first let their elapsed time pass
 * and then go on to Touches with the scheduler's time. For each frame, advance() moves the clock
 * and draw() hands the node tree to a painter; takeChanged() tells whether a new picture is
 * needed. While the stage is inactive the scheduler stands still, and only the date goes on.
 */
#include "stage/Stage.h"

#include "stage/base/Log.h"
#include "stage/controls/Scroller.h"
#include "stage/controls/TextFocus.h"
#include "stage/sound/Sound.h"
#include "stage/text/Fonts.h"
#include "stage/time/Scheduler.h"
#include "stage/touch/Touches.h"

#include <algorithm>
#include <stdexcept>

namespace stage
{

namespace
{

constexpr double MAX_FRAME_TIME = 0.1; // seconds that the clock may advance per rendered frame

Stage* currentStage = nullptr;

// Goes through a copy of the list, since a listener may add another.
void callAll(const std::vector<std::function<void()>>& listeners)
{
    for (const auto& listener : std::vector(listeners))
        listener();
}

// Returns the innermost scroller that holds the node and has something to scroll.
Scroller* findScroller(Node* node)
{
    // Starts with the node itself; null gives null. A scroller whose content fits is passed over,
    // so that an outer one can scroll instead.
    for (; node; node = node->parent())
        if (auto* const scroller = dynamic_cast<Scroller*>(node); scroller && scroller->maxScrollY() > 0)
            return scroller;
    return nullptr;
}

} // namespace

// The stage is 1280 units wide. Its height follows from the shape of the screen, rounded up, but
// is at least 720: 1280 by 960 pixels give 960 units, while 2400 by 1080 would give 576 and get
// 720.
Stage::Stage(Options options)
    : _options(std::move(options)),
      _height(std::max(720, (_options.height * 1280 + _options.width - 1) / _options.width)),
      _density(_options.width / WIDTH), _random(_options.seed), _date(_options.date),
      _frameTimeLeft(MAX_FRAME_TIME)
{
    if (currentStage)
        throw std::logic_error("There can be only one stage at a time.");
    // Set before the members below are made, so that they can already use get(). A second stage
    // has failed above by then and leaves the first one in place.
    currentStage = this;
    _root = make<Node>();
    // Dots per inch divided by pixels per unit are units per inch: 240 at a density of 1.5 make
    // 160.
    _touches =
        std::make_unique<Touches>(*_root, Rect{0, 0, WIDTH, _height}, _options.dotsPerInch / density());
    _scheduler = std::make_shared<Scheduler>(_options.waitsForBackground);
}

Stage::~Stage()
{
    // `currentStage` is reset last, since what is destroyed here may still use the stage.
    steps().clear();
    // The root stays until its children are gone, since they may still call steps(), which goes
    // through it.
    _root->removeChildren();
    _root = nullptr;
    _speaker = nullptr;
    currentStage = nullptr;
}

Stage& Stage::get()
{
    if (!currentStage)
        throw std::logic_error("There is no stage yet, or no more.");
    return *currentStage;
}

bool Stage::exists()
{
    return currentStage != nullptr;
}

void Stage::setDensity(float pixelsPerUnit)
{
    _density = pixelsPerUnit;
    // No node has changed, but all have to be drawn at the new size.
    Node::_hasAnyChanged = true;
}

Steps& Stage::steps()
{
    return _root->steps();
}

double Stage::now() const
{
    return _scheduler->now();
}

Date Stage::date() const
{
    return _date.plusSeconds(static_cast<long long>(_secondsSinceDate));
}

void Stage::setDate(Date date)
{
    _date = date;
    // The new date already includes the time that has passed so far.
    _secondsSinceDate = 0;
}

const std::string& Stage::language() const
{
    static const std::string FALLBACK_LANGUAGE = "en-US";
    return _options.languages.empty() ? FALLBACK_LANGUAGE : _options.languages.front();
}

// --- Time

void Stage::advance(double seconds)
{
    if (_isActive)
        _touches->onFrame(now());
    passTime(seconds);
    _frameTimeLeft = MAX_FRAME_TIME;
}

// Touches bring their own elapsed time, so several calls may share the MAX_FRAME_TIME of one
// frame: after a press() with 0.06 seconds, an advance() by 0.07 moves the scheduler by only 0.04,
// and then resets the allowance to 0.1. The date gets the full time.
void Stage::passTime(double seconds)
{
    _secondsSinceDate += seconds;
    if (!_isActive)
        return;
    const double allowedSeconds = std::clamp(seconds, 0., _frameTimeLeft);
    _frameTimeLeft -= allowedSeconds;
    _scheduler->advance(allowedSeconds);
}

void Stage::setTickRate(double ticksPerSecond)
{
    _scheduler->setTickRate(ticksPerSecond);
}

double Stage::tickRate() const
{
    return _scheduler->tickRate();
}

void Stage::activate()
{
    if (std::exchange(_isActive, true))
        return;
    callAll(_onActivate);
}

void Stage::deactivate()
{
    if (!_isActive)
        return;
    _touches->forget(); // while inactive, the stage may not hear that a finger is lifted
    _isActive = false;
    callAll(_onDeactivate);
}

bool Stage::isActive() const
{
    return _isActive;
}

void Stage::onActivate(std::function<void()> listener)
{
    _onActivate.push_back(std::move(listener));
}

void Stage::onDeactivate(std::function<void()> listener)
{
    _onDeactivate.push_back(std::move(listener));
}

// --- Touches

void Stage::press(Point point, double elapsed, int finger)
{
    // Time passes first, so that now() is the moment of the touch for what follows.
    if (elapsed > 0)
        passTime(elapsed);
    if (!_isActive)
        return;
    _touches->press(finger, point, now());
    const Node* target = _touches->target();
    if (_textFocus && !(target && _textFocus->field().contains(*target)))
        _textFocus->leave();
}

void Stage::move(Point point, int finger)
{
    _touches->move(finger, point, now());
}

void Stage::release(double elapsed, int finger)
{
    if (elapsed > 0)
        passTime(elapsed);
    _touches->release(finger, now());
}

void Stage::cancel(int finger)
{
    _touches->forget(finger);
}

void Stage::keepTouch(bool isKept)
{
    _touches->keepTouch(isKept);
}

void Stage::cancelOnOtherFinger()
{
    _touches->cancelOnOtherFinger();
}

void Stage::cancelTouch()
{
    _touches->cancel();
}

void Stage::cancelTouch(const Node& node)
{
    _touches->cancel(node);
}

void Stage::ignoreSecondTap()
{
    _touches->ignoreSecondTap(now());
}

void Stage::restartTouch(const Node& node)
{
    _touches->restartTouch(node, now());
}

void Stage::takeTouch(Node& node)
{
    _touches->takeOver(node);
}

void Stage::turnWheel(Point point, float units)
{
    if (!_isActive)
        return;
    if (Scroller* const scroller = findScroller(_root->hit(point)))
        scroller->scrollBy(units);
}

// --- The device

void Stage::pressBack()
{
    if (_isActive)
        callAll(_onBack);
}

void Stage::onBack(std::function<void()> listener)
{
    _onBack.push_back(std::move(listener));
}

void Stage::type(const std::string& characters)
{
    if (_textFocus)
        _textFocus->type(characters);
}

void Stage::type(TextKey key)
{
    if (_textFocus)
        _textFocus->press(key);
}

void Stage::setTextFocus(TextFocus* focus)
{
    // Cleared before leave() is called, so that a leave() which itself calls setTextFocus(nullptr)
    // doesn't leave a second time.
    TextFocus* const previousFocus = std::exchange(_textFocus, nullptr);
    if (previousFocus && previousFocus != focus)
        previousFocus->leave();
    _textFocus = focus;
}

Rect Stage::textFieldBounds() const
{
    return _textFocus ? _textFocus->field().boundsIn(*_root) : Rect{};
}

bool Stage::hasTextFocus() const
{
    return _textFocus != nullptr;
}

void Stage::openPage(const std::string& url)
{
    if (_pageOpener)
        _pageOpener(url);
    else
        logLine("There is no browser here to open " + url + ".");
}

void Stage::onOpenPage(std::function<void(const std::string& url)> opener)
{
    _pageOpener = std::move(opener);
}

void Stage::exit()
{
    _hasExited = true;
}

bool Stage::hasExited() const
{
    return _hasExited;
}

Speaker& Stage::speaker()
{
    // Made at first use, so a stage that plays no sound needs no speaker.
    if (!_speaker)
        _speaker = makeSpeaker();
    return *_speaker;
}

Fonts& Stage::fonts()
{
    if (!_fonts)
        _fonts = std::make_unique<Fonts>(_options.assets / "fonts");
    return *_fonts;
}

void Stage::draw(Painter& painter)
{
    _root->draw(painter, {density(), 0, 0, density(), 0, 0}, 1);
}

bool Stage::takeChanged()
{
    // Asking clears the mark, so whoever gets true has to draw: the next call returns false unless
    // something changes again.
    return std::exchange(Node::_hasAnyChanged, false);
}

} // namespace stage

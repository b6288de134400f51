#include "app/view/base/BaseRun.h"

#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/RisingMark.h"
#include "stage/Stage.h"
#include "stage/display/Canvas.h"
#include "stage/display/Filter.h"
#include "stage/display/Image.h"

#include <algorithm>

using namespace stage;

BaseRun::BaseRun() : _bgContainer(make<Node>()), _gameContainer(make<Node>()), _uiContainer(make<Node>())
{
    _bgContainer->setTouchable(false);
    for (const auto& layer : {_bgContainer, _gameContainer, _uiContainer})
        add(layer)->hide();
}

void BaseRun::scene(PlayScreen scene)
{
    content()->paper = scene.paper;
    scene.addBackground(*_bgContainer, *content()->assets);
    _uiContainer->add<BaseDashBoard>(std::move(scene.boxes));
    _uiContainer->add(scene.makePauseKey(texture("icon_pause")))->onTriggered([this] { onPauseKey(); });
}

BaseDashBoard::Box BaseRun::countBox(const char* label, const int& value, int total)
{
    return {label,
            [&value, total]
            {
                if (total == 0)
                    return std::to_string(value);
                return std::to_string(std::min(value, total)) + " of " + std::to_string(total);
            }};
}

BaseDashBoard::Box BaseRun::timeBox()
{
    return {"TIME",
            [this]
            {
                const bool hasClock = _remainedTime > 0 || _phase == Phase::PLAY || _phase == Phase::CLOSING;
                return hasClock ? std::to_string(_remainedTime) : "";
            }};
}

void BaseRun::setBoard(Ref<BaseGame> board)
{
    _game = _gameContainer->add(std::move(board));
    _game->on(BaseGame::LEVEL_COMPLETE,
              [this](const Event& event)
              {
                  if (_phase == Phase::PLAY)
                      onLevelComplete(event);
              });
    _game->on(BaseGame::UPDATE_SCORE,
              [this](const Event& event)
              {
                  if (_phase == Phase::PLAY || _phase == Phase::CLOSING)
                      onUpdateScore(event);
              });
    _game->on(BaseGame::STOP_TIMER, [this](const Event&) { stopClock(); });
}

// --- The flow

void BaseRun::reset()
{
    _run.clear();
    _phase = Phase::OVER;
    _currLevel = _firstLevel;
    _currTrial = 1;
    _score = _remainedTime = 0;
    _isClockStanding = false;
    _pointsToCome.reset();
    _game->deal(_currLevel);
    if (_game->bringsPiecesIn()) // not yet, a page covers the stage
        _game->hold();
}

void BaseRun::begin()
{
    _phase = Phase::DEALING;
    _game->resume();
    startWhenArrived(
        [this]
        {
            newRun();
            newLevel();
        });
}

void BaseRun::nextLevel(double dealAfter, double startAfter)
{
    changeDeal(dealAfter, startAfter, [this] { newLevel(); });
}

void BaseRun::retryLevel(double dealAfter, double startAfter)
{
    changeDeal(dealAfter, startAfter, [] {});
}

void BaseRun::changeDeal(double dealAfter, double startAfter, std::function<void()> onStart)
{
    if (hasEnded())
        return;
    leaveDeal();
    _dealing.after(dealAfter, [this] { dealNext(); });
    _dealing.after(std::max(dealAfter, startAfter),
                   [this, onStart = std::move(onStart)] { startWhenArrived(onStart); });
}

// The board is done with; what it still reports is ignored.
void BaseRun::leaveDeal()
{
    _phase = Phase::DEALING;
    _dealing.clear();
    _game->close();
}

// What was on the board fades over the new deal, unless the pieces come and go by themselves.
void BaseRun::dealNext()
{
    const auto last = make<Canvas>(Stage::WIDTH, Stage::get().height());
    last->draw(*_game);
    _game->deal(_currLevel);
    if (_game->bringsPiecesIn())
        return;
    const auto picture = _gameContainer->add<Image>(last);
    picture->setIndex(_game->index() + 1);
    picture->setTouchable(false);
    picture->tween(0.3, {.alpha = 0, .then = [&picture = *picture] { picture.removeFromParent(); }});
}

void BaseRun::startWhenArrived(std::function<void()> onStart)
{
    if (!_game->hasArrived())
    {
        _dealing.when([this] { return _game->hasArrived(); }, [this, onStart] { startWhenArrived(onStart); });
        return;
    }
    _phase = Phase::PLAY;
    onStart();
    if (_phase != Phase::PLAY)
        return;
    if (_isClockStanding && _remainedTime > 0)
        runClock();
    _game->start();
}

void BaseRun::winLevel(int points, int noLevels, double lookTime)
{
    constexpr double SECONDS_RISE_AFTER = 1, READY_TIME = 1;
    if (hasEnded())
        return;
    stopClock();
    leaveDeal();
    addScore(points);
    if (_currLevel == noLevels)
        decideRun(_remainedTime);
    const auto moveOn = [this, noLevels, lookTime]
    {
        addSecondsLeft();
        if (_currLevel == noLevels)
            return endRun();
        _dealing.after(lookTime,
                       [this]
                       {
                           ++_currLevel;
                           nextLevel(0, READY_TIME);
                       });
    };
    if (_remainedTime > 0)
        _dealing.after(SECONDS_RISE_AFTER, moveOn);
    else
        moveOn();
}

void BaseRun::endRun(double bannerSeconds)
{
    if (hasEnded())
        return;
    _phase = Phase::CLOSING;
    _pointsToCome.reset();
    _run.clear();
    _game->halt();
    content()->sounds.stopSound(SoundManager::BGM);
    onRunEnded(bannerSeconds);
}

// --- The clock

void BaseRun::startClock(int seconds)
{
    _remainedTime = seconds;
    runClock();
}

void BaseRun::runClock()
{
    _clock.cancel();
    _isClockStanding = false;
    if (hasEnded())
        return;
    _clock = _run.every(1, [this] { onTimer(); });
}

void BaseRun::stopClock()
{
    _isClockStanding |= _clock.isWaiting();
    _clock.cancel();
}

void BaseRun::onTimer()
{
    if (--_remainedTime > 0)
        return;
    _clock.cancel();
    onTimeUp();
}

// --- The score

void BaseRun::addScore(int points, std::optional<Point> from)
{
    _score = std::max(0, _score + points);
    showBonusScore((points < 0 ? "" : "+") + std::to_string(points), from);
}

void BaseRun::addSecondsLeft()
{
    if (_remainedTime > 0)
        addScore(std::exchange(_remainedTime, 0));
}

void BaseRun::showBonusScore(const std::string& text, std::optional<Point> from)
{
    const auto letters = make<Text>(text, TextStyle{.size = 96, .font = "Playtime"});
    if (text.starts_with('-'))
        letters->setFilter(Filter::grey()); // gold is for what is won
    Point place = from.value_or(Point{Stage::WIDTH / 2, Stage::get().height() / 2});
    // All of its way is seen: between the sides, and below the dashboard.
    constexpr float LEAST_RISE = 40;
    const float edge = letters->width() / 2, top = BaseDashBoard::BOARD_HEIGHT + letters->height() / 2;
    place.x = std::clamp(place.x, edge, Stage::WIDTH - edge);
    place.y = std::max(place.y, top + LEAST_RISE);
    _gameContainer->add<RisingMark>(letters, std::min(RisingMark::HEIGHT, place.y - top))->setPosition(place);
}

bool BaseRun::addScore(const Event& event, int rightPoints, int wrongPoints)
{
    const bool isRight = event["result"] == BaseGame::SUCCESS;
    if (const int points = isRight ? rightPoints : wrongPoints; points != 0)
        addScore(points, placeOf(event));
    return isRight;
}

std::optional<Point> BaseRun::placeOf(const Event& event)
{
    if (!event.data.has("x"))
        return {};
    return Point{static_cast<float>(event["x"].number()), static_cast<float>(event["y"].number())};
}

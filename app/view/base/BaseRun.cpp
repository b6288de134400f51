/*
 * Drives a run through its phases: reset() lays out the first level, begin() opens it, nextLevel()
 * and retryLevel() change the deal, and endRun() closes the run until takeScore() hands over the
 * result. The phase decides which reports of the board reach the hooks. Delayed calls go through
 * _run, or through _dealSteps for those between two deals, so that a new deal or the end of the
 * run can drop what is still waiting. Points still to come are kept in _bonusesToAdd and
 * _areSecondsToAdd, so the final score is known before they are shown.
 */
#include "app/view/base/BaseRun.h"

#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/RisingMark.h"
#include "stage/Stage.h"
#include "stage/display/Filter.h"
#include "stage/display/Snapshot.h"

#include <algorithm>
#include <numeric>

using namespace stage;

BaseRun::BaseRun()
    : _bgContainer(make<Node>()), _gameContainer(make<Node>()), _uiContainer(make<Node>()),
      _pointsContainer(make<Node>())
{
    _bgContainer->setTouchable(false);
    // The rising numbers lie above the board and the dashboard and mustn't catch their touches.
    _pointsContainer->setTouchable(false);
    for (const auto& layer : {_bgContainer, _gameContainer, _uiContainer})
        add(layer)->hide();
    add(_pointsContainer);
}

void BaseRun::scene(PlayScreen scene)
{
    content()->paper = scene.paper;
    scene.addBackground(*_bgContainer, *content()->assets, Stage::get().height());
    // Shows no values before a run begins: newRun() has yet to reset some of them.
    for (BaseDashBoard::Box& box : scene.boxes)
        box.value = [this, value = std::move(box.value)]
        { return _phase == Phase::OVER ? std::string() : value(); };
    _uiContainer->add<BaseDashBoard>(std::move(scene.boxes));
    _uiContainer->add(scene.makePauseKey(texture("icon_pause")))->onTriggered([this] { onPauseKey(); });
    // Has to stay last, as it moves `scene` away. The stored function owns that copy and can draw
    // the background on another layer later.
    if (!scene.background.empty())
        content()->addBackground =
            [scene = std::move(scene), assets = content()->assets](Node& layer, float height)
        { scene.addBackground(layer, *assets, height); };
}

BaseDashBoard::Box BaseRun::levelBox(int total, const char* separator)
{
    _levelCount = total;
    return countBox(
        "LEVEL", [this] { return shownLevel(); }, total, separator);
}

BaseDashBoard::Box BaseRun::countBox(const char* label, std::function<int()> value, int total,
                                     const char* separator)
{
    return {label,
            [value = std::move(value), total, separator]
            {
                if (total == 0)
                    return std::to_string(value());
                // Caps the value at the total: a count of 4 with a total of 3 still shows "3 of
                // 3". Without a total there is no cap.
                const std::string count = std::to_string(std::min(value(), total));
                return *separator ? count + separator + std::to_string(total) : count;
            }};
}

BaseDashBoard::Box BaseRun::timeBox()
{
    return {"TIME",
            [this]
            {
                // A 0 is shown only while a level is played or the run is closing. Between deals
                // the box goes blank at 0, but keeps showing seconds that are left.
                const bool showsTime = _remainedTime > 0 || _phase == Phase::PLAY || _phase == Phase::CLOSING;
                return showsTime ? std::to_string(_remainedTime) : "";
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
                  if (_phase != Phase::PLAY && _phase != Phase::CLOSING)
                      return;
                  onUpdateScore(event);
                  // Asks for the phase afresh, since onUpdateScore() may just have ended the run.
                  // The delayed call asks once more, because takeScore() may have come in between.
                  if (isClosing()) // late points: saves the score again when all are counted
                      _run.after(0,
                                 [this]
                                 {
                                     if (isClosing())
                                         onRunEnded();
                                 });
              });
    _game->on(BaseGame::STOP_TIMER, [this](const Event&) { stopClock(); });
}

// --- The flow

void BaseRun::reset(int firstLevel)
{
    _run.clear();
    _phase = Phase::OVER;
    _bonusesToAdd.clear();
    _areSecondsToAdd = false;
    _currLevel = firstLevel;
    _currTrial = 1;
    _score = _remainedTime = 0;
    _isClockStopped = false;
    _game->deal(_currLevel);
    if (_game->bringsPiecesIn()) // the pieces wait while a page covers the stage
        _game->pause();
}

void BaseRun::begin()
{
    _phase = Phase::DEALING;
    _game->resume();
    startWhenArrived(
        [this]
        {
            newRun();
            beginLevel();
        });
}

// Doesn't raise _currLevel: the caller does that first, as winLevel() does. Until the deal comes,
// shownLevel() keeps the dashboard at the level still on the board.
void BaseRun::nextLevel(double dealAfter, double startAfter)
{
    if (_isLevelClock)
        stopClock();
    changeDeal(dealAfter, startAfter, [this] { beginLevel(); });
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
    // Starts over with the same delays once the board has caught up, so they count from then on.
    // The new call checks again whether the run has ended.
    if (_game->isCatchingUp()) // the next deal waits until the player has seen all that was reported
    {
        _nextDeal = _dealSteps.when([this] { return !_game->isCatchingUp(); },
                                    [this, dealAfter, startAfter, onStart]
                                    { changeDeal(dealAfter, startAfter, onStart); });
        return;
    }
    _nextDeal = _dealSteps.after(dealAfter, [this] { dealNext(); });
    // The start never precedes the deal: with delays of 2 and 0 seconds both are due at 2, with 2
    // and 3 the board opens a second after the deal.
    _dealSteps.after(std::max(dealAfter, startAfter),
                     [this, onStart = std::move(onStart)] { startWhenArrived(onStart); });
}

void BaseRun::leaveDeal()
{
    // From here on the listeners in setBoard() drop completed levels and score updates, until
    // startWhenArrived() sets PLAY.
    _phase = Phase::DEALING;
    _dealSteps.clear();
    _game->close();
}

// Deals the current level and fades the last deal out over it, unless the new pieces come in by themselves.
void BaseRun::dealNext()
{
    constexpr double FADE_TIME = 0.3;
    // Taken before deal() changes the board, or it would show the new pieces.
    const auto lastDeal = make<Snapshot>(*_game);
    _game->deal(_currLevel);
    if (_game->bringsPiecesIn())
        return;
    _gameContainer->add(lastDeal);
    // The callback gets a plain reference, so that the tween doesn't own the node it runs on.
    lastDeal->tween(FADE_TIME,
                    {.alpha = 0, .then = [&lastDeal = *lastDeal] { lastDeal.removeFromParent(); }});
}

void BaseRun::beginLevel()
{
    // Stays false for a clock that newRun() started, which therefore runs on through nextLevel().
    // A startClock() in newLevel() sets it again.
    _isLevelClock = false;
    newLevel();
}

void BaseRun::startWhenArrived(std::function<void()> onStart)
{
    if (!_game->hasArrived())
    {
        _dealSteps.when([this] { return _game->hasArrived(); },
                        [this, onStart] { startWhenArrived(onStart); });
        return;
    }
    // Set before the hooks run, so that they may already change the deal or end the run; the check
    // after onStart() then keeps the board from starting.
    _phase = Phase::PLAY;
    onStart();
    if (_phase != Phase::PLAY)
        return;
    // A clock that newLevel() has just started is skipped here, since runClock() resets the flag.
    if (_isClockStopped && _remainedTime > 0)
        runClock();
    _game->start();
}

// For example, winLevel(100, 5, 1) at level 2 with 12 seconds left adds 100 at once and 12 after a
// second. After 2 seconds level 3 is dealt, and it begins at 3 seconds at the earliest. With no
// seconds left, the first wait is dropped.
void BaseRun::winLevel(int points, int levelCount, double lookTime)
{
    constexpr double BONUS_DELAY = 1, READY_TIME = 1;
    if (hasEnded())
        return;
    // Freezes the seconds left until addSecondsLeft() turns them into points.
    stopClock();
    leaveDeal();
    addScore(points);
    const double bonusDelay = _remainedTime > 0 ? BONUS_DELAY : 0;
    if (_currLevel == levelCount)
        return endRun({.withSecondsLeft = true, .lookTime = bonusDelay});
    _dealSteps.after(bonusDelay, [this] { addSecondsLeft(); });
    _dealSteps.after(bonusDelay + lookTime,
                     [this]
                     {
                         ++_currLevel;
                         nextLevel(0, READY_TIME);
                     });
}

void BaseRun::endRun(Ending ending)
{
    constexpr double BONUS_INTERVAL = 1, MIN_LOOK_TIME = 0.8;
    if (hasEnded())
        return;
    // Set before the last reports come in: they still reach onUpdateScore() but not
    // onLevelComplete(), and an endRun() from a hook returns at once.
    _phase = Phase::CLOSING;
    _game->reportPending(); // may bring points for the score that is saved below
    // Leaves the player time to read a number that has just come, before the banner covers it.
    if (ending.bannerTime > 0 && !_pointsContainer->children().empty())
        ending.lookTime = std::max(ending.lookTime, MIN_LOOK_TIME);
    // The level may have been raised for a deal that is still waiting; the board knows the one
    // really played. Asked before the waiting calls are cleared.
    if (_nextDeal.isWaiting())
        _currLevel = _game->level(); // the next level won't come
    _run.clear();
    _game->close();

    double lastBonusDelay = 0;
    // Bonuses of 0 or less are skipped and take no time. With bonuses 50, 0 and 20 and 7 seconds
    // left, 50 comes after 1 second, 20 after 2 and the 7 after 3.
    for (const int points : ending.bonuses)
        if (points > 0)
        {
            _bonusesToAdd.push_back(points);
            _run.after(lastBonusDelay += BONUS_INTERVAL, [this] { addNextBonus(); });
        }
    _areSecondsToAdd = ending.withSecondsLeft && _remainedTime > 0;
    if (_areSecondsToAdd)
        _run.after(lastBonusDelay += BONUS_INTERVAL, [this] { addSecondsLeft(); });
    const auto haltGame = [this, hasBanner = ending.bannerTime > 0]
    {
        _game->halt();
        content()->sounds.stopSound(SoundManager::BGM);
        if (hasBanner)
            onBanner();
    };
    if (ending.lookTime > 0)
        _run.after(ending.lookTime, haltGame);
    else
        haltGame();
    // Waits for the banner and for the last bonus plus a second, whichever is later: in the
    // example above, max(0 + 2, 3 + 1) = 4 seconds with the default times.
    _run.after(std::max(ending.lookTime + ending.bannerTime,
                        lastBonusDelay > 0 ? lastBonusDelay + BONUS_INTERVAL : 0),
               [this] { onRunClosed(); });
    // Comes after the bonuses are queued, so that certainScore() includes them already.
    onRunEnded();
}

void BaseRun::addNextBonus()
{
    if (_bonusesToAdd.empty()) // takeScore() has counted them already
        return;
    addScore(_bonusesToAdd.front());
    _bonusesToAdd.pop_front();
}

void BaseRun::reportPending()
{
    if (_phase == Phase::PLAY || _phase == Phase::CLOSING)
        _game->reportPending();
}

int BaseRun::certainScore() const
{
    // With a score of 100, bonuses of 50 and 20 waiting and 7 seconds to add, this is 177.
    return std::accumulate(_bonusesToAdd.begin(), _bonusesToAdd.end(), _score)
        + (_areSecondsToAdd ? _remainedTime : 0);
}

std::optional<int> BaseRun::takeScore()
{
    if (_phase != Phase::CLOSING)
        return {};
    // Makes a second call return nothing. Emptying the queue and the seconds below leaves the
    // bonus calls that still wait nothing to add.
    _phase = Phase::OVER;
    _score = certainScore();
    _bonusesToAdd.clear();
    if (std::exchange(_areSecondsToAdd, false))
        _remainedTime = 0;
    return _score;
}

// --- The clock

void BaseRun::startClock(int seconds)
{
    _remainedTime = seconds;
    _isLevelClock = true; // beginLevel() resets it for a clock that newRun() has started
    runClock();
}

void BaseRun::runClock()
{
    // Keeps a single tick going; the first one comes a full second from now.
    _clock.cancel();
    _isClockStopped = false;
    if (hasEnded())
        return;
    _clock = _run.every(1, [this] { onTimer(); });
}

void BaseRun::stopClock()
{
    // Remembers only a clock that was running, and a second stop doesn't erase that.
    // startWhenArrived() resumes it by this flag.
    _isClockStopped |= _clock.isWaiting();
    _clock.cancel();
}

void BaseRun::onTimer()
{
    if (--_remainedTime > 0)
        return;
    _game->reportPending(); // what was done in time counts
    if (_remainedTime > 0 || !_clock.isWaiting())
        return; // a report has stopped the clock or started it again
    // Cancelled before the hook, so that onTimeUp() can start a new clock.
    _clock.cancel();
    onTimeUp();
}

// --- The score

void BaseRun::addScore(int points, std::optional<Point> from)
{
    // Only the total is held at 0, the text shows the full loss: 5 points and -20 give 0 and
    // "-20".
    _score = std::max(0, _score + points);
    showBonusScore((points < 0 ? "" : "+") + std::to_string(points), from);
}

void BaseRun::addSecondsLeft()
{
    // Cleared first, so that certainScore() doesn't count the seconds twice once they are in
    // _score.
    _areSecondsToAdd = false;
    if (_remainedTime > 0)
        addScore(std::exchange(_remainedTime, 0));
}

void BaseRun::showBonusScore(const std::string& text, std::optional<Point> from)
{
    const auto label = make<Text>(text, TextStyle{.size = 96, .font = "Playtime"});
    if (text.starts_with('-'))
        label->setFilter(Filter::grey());        // only gains are gold
    const float offsetY = isClosing() ? 320 : 0; // leaves the middle to the banner's words
    Point place = from.value_or(Point{Stage::WIDTH / 2, Stage::get().height() / 2 + offsetY});
    // Keeps the whole rise in sight: between the sides, and below the dashboard.
    const float halfWidth = label->width() / 2, top = BaseDashBoard::BOARD_HEIGHT + label->height() / 2;
    // std::clamp needs a label no wider than the stage.
    place.x = std::clamp(place.x, halfWidth, Stage::WIDTH - halfWidth);
    place.y = std::max(place.y, top + RisingMark::MIN_RISE);
    // Fades the older numbers that the new one would overlap. The cast relies on this layer
    // holding nothing but RisingMarks.
    for (const auto& older : _pointsContainer->children())
        if (std::abs(older->x() - place.x) < label->width()
            && std::abs(older->y() - place.y) < RisingMark::MAX_RISE)
            static_cast<RisingMark&>(*older).fadeOut();
    _pointsContainer->add<RisingMark>(label)->setPosition(place);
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
    // Only x is checked, so an event that carries x must carry y too.
    if (!event.data.has("x"))
        return {};
    return Point{static_cast<float>(event["x"].number()), static_cast<float>(event["y"].number())};
}

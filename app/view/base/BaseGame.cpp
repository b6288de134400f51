/*
 * Takes a board through its life: built once, then for each run dealt, opened to touches, halted
 * and cleared. Results announced ahead of time wait in a list sorted by when the player sees them,
 * each paired with a timer. Whichever comes first, the timer or reportPending(), takes the result
 * off the list and sends it, so it doesn't go out twice. The same timers tell halt() when the
 * player has seen what was announced, and the board is paused after that.
 */
#include "app/view/base/BaseGame.h"

#include "app/view/base/Notice.h"
#include "app/view/base/RisingMark.h"
#include "stage/Stage.h"

#include <algorithm>

using namespace stage;

struct BaseGame::PendingReport
{
    double seenAt;
    std::function<void()> send;
};

namespace
{

constexpr double MAX_MOVE_TIME = 1; // seconds; a run's end doesn't wait for moves that take longer

// Adds to `found` the visible nodes below `node` that are of that type.
template <class Type> void collect(const Node& node, std::vector<Ref<Node>>& found)
{
    for (const Ref<Node>& child : node.children())
        if (child->isVisible())
        {
            if (dynamic_cast<Type*>(child.get()))
                found.push_back(child);
            collect<Type>(*child, found);
        }
}

} // namespace

void BaseGame::create()
{
    setTouchable(false);
    initVariables();
    initViews();
    initControllers();
}

void BaseGame::deal(int level)
{
    Stage::get().cancelTouch(*this);
    steps().clear();
    _pendingReports.clear();
    resume(); // the end of the last run has paused the board
    setTouchable(false);
    _level = level;
    _hasStarted = _isOver = _bringsPiecesIn = false;
    content()->document.chooseVariants(Stage::get().random());
    prepare(level);
}

void BaseGame::arriveIn(double seconds)
{
    _bringsPiecesIn = true;
    _arrival = after(seconds, [] {});
}

void BaseGame::movesFor(double seconds)
{
    addReport(seconds, [] {});
}

void BaseGame::start()
{
    if (!hasArrived())
    {
        // Without this, two calls before the pieces are in place would leave two waits, each
        // calling start().
        _delayedStart.cancel();
        _delayedStart = steps().when([this] { return hasArrived(); }, [this] { start(); });
        return;
    }
    setTouchable(true);
    // init() runs once per deal; a start() after close() just reopens the board.
    if (!std::exchange(_hasStarted, true))
        init(_level);
    if (followsFinger())
        Stage::get().restartTouch(*this);
}

void BaseGame::close()
{
    _delayedStart.cancel();
    setTouchable(false);
}

void BaseGame::halt()
{
    const auto timeLeft = std::make_shared<double>(MAX_MOVE_TIME);
    close();
    _isOver = true;
    after(0, // not from within the touch that may have ended the run
          [this, timeLeft]
          {
              Stage::get().cancelTouch(*this);                                 // drops what the finger holds
              everyTick([timeLeft](double elapsed) { *timeLeft -= elapsed; }); // pauses don't count
              // isBusy() knows no time limit: a result announced for 3 seconds from now holds the
              // board that long, while ordinary moves get what is left of MAX_MOVE_TIME.
              steps().when([this, timeLeft]
                           { return !isBusy() && !steps().anyArrivesWithin(*timeLeft, MAX_MOVE_TIME); },
                           [this] { standStill(); });
          });
}

// Stops everything but the rising marks.
void BaseGame::standStill()
{
    std::vector<Ref<Node>> marks;
    // Gathers first and moves afterwards, since moving a mark changes the child lists that
    // collect() walks through. Under the parent the marks escape the pause() below.
    collect<RisingMark>(*this, marks);
    for (const Ref<Node>& mark : marks)
        mark->changeParent(*parent());
    pause();
}

bool BaseGame::showsNotice() const
{
    std::vector<Ref<Node>> notices;
    collect<Notice>(*this, notices);
    return !notices.empty();
}

void BaseGame::clear()
{
    steps().clear();
    _pendingReports.clear();
    setTouchable(false);
    clearGame();
}

// --- What the board reports

void BaseGame::raise(const char* event, bool isRight)
{
    raise(event, {{"result", isRight ? SUCCESS : FAIL}});
}

void BaseGame::raiseAfter(double seconds, const char* event, bool isRight)
{
    addReport(seconds, [this, event, isRight] { raise(event, isRight); });
}

void BaseGame::raiseAfter(double seconds, const char* event, Json data)
{
    addReport(seconds, [this, event, data = std::move(data)] { raise(event, data); });
}

void BaseGame::reportAfter(double seconds, const char* event, bool isRight, std::optional<Point> place)
{
    addReport(seconds, [this, event, isRight, place] { report(event, isRight, place); });
}

void BaseGame::addReport(double seconds, std::function<void()> send)
{
    const double seenAt = Stage::get().now() + seconds;
    const auto report = std::make_shared<PendingReport>(seenAt, std::move(send));
    // upper_bound puts a report behind those with the same time, so equal ones go out in the order
    // in which they were announced.
    _pendingReports.insert(
        std::ranges::upper_bound(_pendingReports, seenAt, {}, [](const auto& it) { return it->seenAt; }),
        report);
    const auto seenTimer = after(seconds,
                                 [this, report]
                                 {
                                     // Nothing is erased if reportPending() has already sent this
                                     // report.
                                     if (std::erase(_pendingReports, report) > 0)
                                         report->send();
                                 });
    // Keeps the timer that ends last: after a report due in 2 s, one due in 0.5 s leaves it alone,
    // and one due in 3 s replaces it.
    if (_allSeenTimer.isWaiting() && seenAt < _allSeenAt)
        return;
    _allSeenTimer = seenTimer;
    _allSeenAt = seenAt;
}

void BaseGame::reportPending()
{
    // With an empty list the handle stays, so a second call doesn't lose the wait for what the
    // first one reported.
    if (!_pendingReports.empty())
        _reportedSeenTimer = _allSeenTimer;
    // The list is emptied before the first send(), so a report that a listener announces goes into
    // the new list and doesn't disturb this loop.
    for (const auto& report : std::exchange(_pendingReports, {}))
        report->send();
}

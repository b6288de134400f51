#pragma once

#include "app/view/base/GameNode.h"

#include <functional>
#include <memory>
#include <optional>
#include <vector>

// A game board: it draws the field, takes the touches and knows the rules of a level. It knows nothing of the
// clock, the score or the screens. It tells its activity or, as a practice board, the how-to-play screen what
// happens:
//     report(UPDATE_SCORE, true);                a success, with its sound
//     raise(STOP_TIMER);                         the level is decided, but its end takes a moment
//     raiseAfter(0.5, LEVEL_COMPLETE, false);    the level, or a trial, is lost; the player sees it in 0.5 s
//
// Call these as soon as a result is certain, even if the player sees it only later. The result then counts
// even if the player leaves or the clock ends meanwhile.
class BaseGame : public GameNode
{
public:
    static constexpr const char* LEVEL_COMPLETE = "level_complete";
    static constexpr const char* UPDATE_SCORE = "update_score";
    static constexpr const char* STOP_TIMER = "stop_timer";
    static constexpr const char* SUCCESS = "success";
    static constexpr const char* FAIL = "fail";
    static constexpr const char* DRAW = "draw";

    using GameNode::GameNode;
    void create(); // runs initVariables(), initViews() and initControllers(); make<T>() calls it

    using GameNode::raise;
    void raise(const char* event, bool isRight); // with a "result", SUCCESS or FAIL

    // --- For the activity and the how-to-play.

    // Lays out a level, untouchable until start(). Delayed calls, tick listeners, tweens and a touch that are
    // left from the deal before are dropped, so that they can't disturb the new one. Never call it from a
    // listener of the board's events: the board may have more to report.
    void deal(int level);
    // Opens the board to touches as soon as its pieces are in place. The first call after a deal begins the
    // level.
    void start();
    // Closes the board to touches; start() opens it again.
    void close();
    // Ends the play of a run. The board stands still once the player has seen all that was reported, nothing
    // is landing any more, and short moves have ended.
    void halt();
    // Reports at once what raiseAfter() and reportAfter() still hold back.
    void reportPending();
    // Returns whether the player has yet to see what reportPending() reported.
    bool isCatchingUp() const { return _reportedSeenTimer.isWaiting(); }
    // Called when a practice is solved. Stop whatever would go on by itself.
    virtual void stop() {}
    // Removes the pieces of a finished run.
    void clear();

    bool showsNotice() const;

    int level() const { return _level; }
    bool hasStarted() const { return _hasStarted; }
    bool hasArrived() const { return !_arrival.isWaiting(); }
    // Returns whether the pieces come in by themselves; otherwise the new deal is faded in.
    bool bringsPiecesIn() const { return _bringsPiecesIn; }
    // Returns whether this is the practice board of the how-to-play screen.
    bool isInstruction() const { return _isInstruction; }
    void setInstruction(bool isInstruction) { _isInstruction = isInstruction; }

protected:
    // Called once, in this order. Set up tables, layers with fixed pieces, and listeners here, but start
    // timers in prepare() or init(): each deal drops the running ones.
    virtual void initVariables() {}
    virtual void initViews() {}
    virtual void initControllers() {}

    virtual void prepare(int level) {} // lays out the level
    virtual void init(int level) {}    // begins the level
    virtual void clearGame() {}

    // Call it in prepare() if the pieces take `seconds` to move in. init() and the activity's newLevel() wait
    // for them.
    void arriveIn(double seconds);
    // Says that pieces move for `seconds`, so that the end of a run catches none of them half-way. A single
    // tween of a second or less doesn't need this call.
    void movesFor(double seconds);
    bool isOver() const { return _isOver; } // true once the run has ended: begin nothing new then
    // Returns whether something under way may still count when the time runs out, a ball in the air for
    // example. The board then goes on until it has landed; report its points with UPDATE_SCORE.
    virtual bool isLanding() const { return false; }
    // Returns whether the player leads something over the board without lifting the finger. If so, a finger
    // that is already down when the board opens begins a touch there.
    virtual bool followsFinger() const { return false; }

    // For a result that is certain now, but seen later: these report it after `seconds`, or at once when the
    // clock ends or the player leaves. The next deal drops a report that still waits.
    void raiseAfter(double seconds, const char* event, bool isRight);
    void raiseAfter(double seconds, const char* event, stage::Json data = {});
    void reportAfter(double seconds, const char* event, bool isRight, std::optional<stage::Point> place = {});

private:
    struct PendingReport; // a result that is certain, but not yet reported

    void addReport(double seconds, std::function<void()> send);
    bool isBusy() const { return isLanding() || !hasArrived() || _allSeenTimer.isWaiting(); }
    void standStill();

    int _level = 1;
    bool _hasStarted = false;
    bool _isOver = false;
    bool _isInstruction = false;
    bool _bringsPiecesIn = false;
    stage::Steps::Handle _arrival, _delayedStart;
    std::vector<std::shared_ptr<PendingReport>> _pendingReports; // sorted by when the player sees them
    // These wait until the player has seen all results: _allSeenTimer those that raiseAfter() and
    // reportAfter() announced, _reportedSeenTimer those that reportPending() reported.
    stage::Steps::Handle _allSeenTimer, _reportedSeenTimer;
    double _allSeenAt = 0;
};

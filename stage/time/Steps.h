#pragma once

#include "stage/time/Motion.h"
#include "stage/time/Timeline.h"

#include <cstdint>
#include <functional>
#include <list>
#include <memory>
#include <vector>

namespace stage
{

class Node;
class Scheduler;
class Step;

// What an owner has waiting: delayed calls, timers, frame listeners, tweens, loads, replies. Steps are paused
// and dropped with their owner, so no step has to check that its owner exists.
//
// Owners nest: the app, an activity, its board, one deal. Every display object owns steps (call `after`,
// `every`, `tween` ... on the object itself); a class that is no display object, or one deal within a board,
// has a Steps member of its own:
//     Steps _deal{*this};         _deal.after(1, [this] { reveal(); });         _deal.clear();
//
// Calls run in the order of their due times; of those due at the same time, the one made first runs first.
class Steps
{
public:
    using Action = std::function<void()>;

    explicit Steps(Steps& owner);
    explicit Steps(Node& owner);
    Steps(const Steps&) = delete;
    Steps& operator=(const Steps&) = delete;
    ~Steps();

    // A reference to a waiting step, for cancelling it. Does nothing once the step is over. Can be copied.
    class Handle
    {
    public:
        Handle() = default;
        bool isWaiting() const;
        void cancel();

    private:
        friend class Steps;
        explicit Handle(std::weak_ptr<Step> step) : _step(std::move(step)) {}
        std::weak_ptr<Step> _step;
    };

    Handle after(double seconds, Action action);
    // The first call comes after a whole period.
    Handle every(double seconds, Action action);
    // Ticks come at the rate of Stage::setTickRate(), whatever the display does and whether the owner is
    // visible or not; `elapsed` is the time since the last tick.
    Handle everyTick(std::function<void(double elapsed)> action);
    // Calls `action` with every rendered frame, for what must look smooth: clips, particles, waves. clear()
    // doesn't end these calls.
    Handle everyFrame(std::function<void(double elapsed)> action);
    // Like everyFrame(), but every `period` seconds, however many frames are rendered: for simulations.
    Handle atFixedRate(double period, Action action);
    // Calls `isReady` at every step of the clock, and runs `action` once it returns true.
    Handle when(std::function<bool()> isReady, Action action);
    // Runs `work` on another thread, then `action` on this one. `work` must itself keep alive what it needs.
    Handle background(Action work, Action action);

    // When a tween begins, the object's other tweens stop moving the same properties. A tween with nothing
    // left to move is dropped, and its `then` doesn't run.
    Handle tween(Node& object, double seconds, Motion motion);
    // Calls `update` with the eased progress, 0 to 1. Use it to animate what tween() can't.
    Handle animate(double seconds, std::function<void(float progress)> update, Ease ease = Ease::QUAD_OUT,
                   Action then = {});
    // Returns an empty sequence. Fill it right away: it starts when the clock next advances.
    Timeline timeline();

    void pause();
    void resume();
    // Returns whether these steps or those of an owner above have been paused.
    bool isPaused() const;
    // Returns whether time passes here: not paused, on the stage, and the owner still there.
    bool isRunning() const;
    // Returns whether a tween or animation, here or in an owner nested here, ends within `seconds`. What
    // takes longer than `maxDuration` in all doesn't count.
    bool anyArrivesWithin(double seconds, double maxDuration) const;
    // Drops all steps here and in the owners nested here, except those of everyFrame() and atFixedRate().
    void clear();

private:
    friend class Node;
    friend class Sequence;
    friend class Step;
    enum class State : std::uint8_t
    {
        OFF_STAGE,
        PAUSED,
        RUNNING
    };
    using List = std::list<std::shared_ptr<Step>>;

    // The steps of a display object.
    Steps(Node& object, std::shared_ptr<Scheduler> scheduler, State parentState);
    Handle add(std::shared_ptr<Step> step, double due);
    double now() const; // stands still while these steps don't run
    State stateAbove() const;
    void update(State parentState);
    // Moves the steps of this and all nested owners into `takenSteps`. Destroy that list last: destroying a
    // step may destroy anything, even this object. `withLifelong`: also those of everyFrame() and
    // atFixedRate().
    void take(List& takenSteps, bool withLifelong);

    std::shared_ptr<Scheduler> _scheduler;
    Steps* _owner = nullptr;
    Node* _object = nullptr; // the display object that these steps belong to, if any
    std::vector<Steps*> _nested;
    List _steps;
    double _stoppedAt = 0;
    State _state = State::OFF_STAGE;
    bool _isPaused = false;
};

} // namespace stage

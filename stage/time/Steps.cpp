/*
 * Keeps the steps of one owner, and stops, resumes and drops them together. Makers such as after()
 * and when() build a Step and hand it to add(), which links it here and registers it with the
 * scheduler. Steps objects form a tree through `_owner`, `_nested` and `_object`; a change of
 * state travels down it through update(), and take() collects steps along the same way for
 * clear().
 */
#include "stage/time/Steps.h"

#include "stage/display/NodeExtras.h"
#include "stage/time/Call.h"
#include "stage/time/Scheduler.h"
#include "stage/time/Sequence.h"
#include "stage/time/Tween.h"

#include <algorithm>

namespace stage
{

namespace
{

class Timer : public Step
{
public:
    Timer(Life life, double period, Steps::Action action)
        : Step(Beat::NONE, life), _period(period), _action(std::move(action))
    {
    }

    void onDue() override
    {
        // Counts from the due time, not from now, so the timer doesn't drift: an advance by 0.35 s
        // runs a period of 0.1 s three times. It comes before the action, which may drop the timer
        // and so leave it without an owner.
        setDue(due() + _period);
        _action();
    }

private:
    double _period;
    Steps::Action _action;
};

class BeatListener : public Step
{
public:
    BeatListener(Beat beat, Life life, std::function<void(double)> action)
        : Step(beat, life), _action(std::move(action))
    {
    }

    void onBeat(double elapsed) override { _action(elapsed); }

private:
    std::function<void(double)> _action;
};

class ConditionWatcher : public Step
{
public:
    ConditionWatcher(std::function<bool()> isReady, Steps::Action action)
        : Step(Beat::CLOCK, Life::ONCE), _isReady(std::move(isReady)), _action(std::move(action))
    {
    }

    void onBeat(double) override
    {
        // The condition may itself drop this step, so isWaiting() is asked after it.
        if (!_isReady() || !isWaiting())
            return;
        // The step is dropped before its action runs, so a handle already says that it no longer
        // waits.
        const auto action = std::move(_action);
        drop();
        action();
    }

private:
    std::function<bool()> _isReady;
    Steps::Action _action;
};

class Animation : public Transition
{
public:
    Animation(double seconds, std::function<void(float)> update, Ease ease, Steps::Action then)
        : Transition(seconds, ease, std::move(then)), _update(std::move(update))
    {
    }

protected:
    void apply(float progress) override { _update(progress); }

private:
    std::function<void(float)> _update;
};

} // namespace

bool Steps::Handle::isWaiting() const
{
    const auto step = _step.lock();
    return step && step->isWaiting();
}

void Steps::Handle::cancel()
{
    if (const auto step = _step.lock())
        step->drop();
}

Steps::Steps(Steps& owner)
    : _scheduler(owner._scheduler), _owner(&owner), _stoppedAt(owner.now()), _state(owner._state)
{
    owner._nested.push_back(this);
}

Steps::Steps(Node& owner) : Steps(owner.steps()) {}

Steps::Steps(Node& object, std::shared_ptr<Scheduler> scheduler, State parentState)
    : _scheduler(std::move(scheduler)), _object(&object), _stoppedAt(_scheduler->now()), _state(parentState)
{
}

Steps::~Steps()
{
    _object = nullptr; // so that take() leaves the steps of the object's children alone
    List takenSteps;
    take(takenSteps, true);
    for (Steps* orphan : _nested)
    {
        // A nested Steps may live on in a sequence that is still held elsewhere. Without an owner
        // or object, its stateAbove() is OFF_STAGE, so resume() can't start it again.
        orphan->_owner = nullptr;
        orphan->update(State::OFF_STAGE);
    }
    if (_owner)
        std::erase(_owner->_nested, this);
}

Steps::Handle Steps::add(std::shared_ptr<Step> step, double due)
{
    step->_owner = this;
    step->_due = due;
    step->_place = _steps.insert(_steps.end(), step);
    // Gives the step the serial number by which the queue sorts, so this must come before
    // enqueue().
    _scheduler->add(*step);
    if (isRunning())
        _scheduler->enqueue(*step);
    return Handle(step);
}

double Steps::now() const
{
    // Time stands still during a stop. If after(2) is called in a stop that began at 5, its step
    // is due at 7; when the stop ends at 9, update() moves that to 11.
    return isRunning() ? _scheduler->now() : _stoppedAt;
}

Steps::Handle Steps::after(double seconds, Action action)
{
    // The least delay lets the clock move on even if the action calls after(0) again.
    return add(std::make_shared<Call>(std::move(action)), now() + std::max(seconds, Step::MIN_DURATION));
}

Steps::Handle Steps::every(double seconds, Action action)
{
    const double period = std::max(seconds, Step::MIN_DURATION);
    return add(std::make_shared<Timer>(Step::Life::LASTING, period, std::move(action)), now() + period);
}

Steps::Handle Steps::everyTick(std::function<void(double elapsed)> action)
{
    // Without a due time, the step stays out of the queue and is called by its beat alone.
    return add(std::make_shared<BeatListener>(Step::Beat::TICK, Step::Life::LASTING, std::move(action)),
               Step::NEVER);
}

Steps::Handle Steps::everyFrame(std::function<void(double elapsed)> action)
{
    return add(std::make_shared<BeatListener>(Step::Beat::FRAME, Step::Life::LIFELONG, std::move(action)),
               Step::NEVER);
}

Steps::Handle Steps::atFixedRate(double period, Action action)
{
    // The period isn't raised to MIN_DURATION here, so it must be above 0.
    return add(std::make_shared<Timer>(Step::Life::LIFELONG, period, std::move(action)), now() + period);
}

Steps::Handle Steps::when(std::function<bool()> isReady, Action action)
{
    return add(std::make_shared<ConditionWatcher>(std::move(isReady), std::move(action)), Step::NEVER);
}

Steps::Handle Steps::background(Action work, Action action)
{
    // The job is polled at the CLOCK beat, so the action runs inside Scheduler::advance().
    return when([job = _scheduler->workers().start(std::move(work))] { return job->isDone(); },
                std::move(action));
}

Steps::Handle Steps::tween(Node& object, double seconds, Motion motion)
{
    const double start = now() + motion.delay;
    return add(std::make_shared<Tween>(object, seconds, std::move(motion)), start);
}

Steps::Handle Steps::animate(double seconds, std::function<void(float progress)> update, Ease ease,
                             Action then)
{
    return add(std::make_shared<Animation>(seconds, std::move(update), ease, std::move(then)), now());
}

Timeline Steps::timeline()
{
    const auto sequence = std::make_shared<Sequence>(*this);
    // The sequence waits with steps of its own, so it needs no due time. Its place in this list
    // keeps it alive and lets clear() drop it.
    add(sequence, Step::NEVER);
    return Timeline(sequence);
}

void Steps::pause()
{
    _isPaused = true;
    update(stateAbove());
}

void Steps::resume()
{
    _isPaused = false;
    // A pause further up still holds, since the new state is worked out from the one above.
    update(stateAbove());
}

bool Steps::isPaused() const
{
    // Asks the flags and not `_state`, which is OFF_STAGE for a paused object that has left the
    // stage.
    const Steps* above = _owner ? _owner : _object ? _object->stepsAbove() : nullptr;
    return _isPaused || (above && above->isPaused());
}

bool Steps::isRunning() const
{
    return _state == State::RUNNING;
}

Steps::State Steps::stateAbove() const
{
    if (_owner)
        return _owner->_state;
    return _object ? _object->stateAbove() : State::OFF_STAGE;
}

void Steps::update(State parentState)
{
    // The own pause counts only below a running parent; otherwise the parent's state is taken
    // over.
    const State state = parentState == State::RUNNING && _isPaused ? State::PAUSED : parentState;
    if (state == _state)
        return;
    if (isRunning())
    {
        // Not set again on a change between PAUSED and OFF_STAGE, so that both count as one stop.
        _stoppedAt = _scheduler->now();
        for (const auto& step : _steps)
            _scheduler->dequeue(*step);
    }
    _state = state;
    if (isRunning())
    {
        const double stoppedFor = _scheduler->now() - _stoppedAt;
        for (const auto& step : _steps)
        {
            // The step is off the queue here, so its due time may change. NEVER is infinity and
            // stays so.
            step->_due += stoppedFor;
            _scheduler->enqueue(*step);
        }
    }
    // These steps are only noted for now: if the object is back before the clock next advances,
    // they go on.
    if (state == State::OFF_STAGE)
        for (const auto& step : _steps)
            if (step->_life == Step::Life::ONCE)
                step->dropIfStillOffStage();
    for (Steps* nested : _nested)
        nested->update(state);
    if (_object)
        _object->updateStepsBelow(state);
}

bool Steps::anyArrivesWithin(double seconds, double maxDuration) const
{
    return std::ranges::any_of(_steps,
                               [=](const auto& step) { return step->arrivesWithin(seconds, maxDuration); })
        || std::ranges::any_of(
               _nested, [=](const Steps* nested) { return nested->anyArrivesWithin(seconds, maxDuration); })
        || (_object && _object->anyTweenEndsBelow(seconds, maxDuration));
}

void Steps::clear()
{
    // Destroys the steps on return, when the walk through `_nested` is over. A sequence that is
    // destroyed sooner would take its Steps out of that vector during the walk.
    List takenSteps;
    take(takenSteps, false);
}

void Steps::take(List& takenSteps, bool withLifelong)
{
    for (auto place = _steps.begin(); place != _steps.end();)
    {
        // `place` moves on first, since splice() carries the element at `step` into the other
        // list.
        const auto step = place++;
        if ((*step)->_life == Step::Life::LIFELONG && !withLifelong)
            continue;
        (*step)->release();
        takenSteps.splice(takenSteps.end(), _steps, step);
    }
    for (Steps* nested : _nested)
        nested->take(takenSteps, withLifelong);
    if (_object)
        _object->takeStepsBelow(takenSteps);
}

} // namespace stage

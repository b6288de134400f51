/*
 * Drives steps from a clock that moves when advance() is called. One advance drops steps that are
 * still off stage, calls the CLOCK listeners, runs due steps and ticks in order of time, and ends
 * with the FRAME listeners. The queue holds bare pointers sorted by due time, so a step must leave
 * it before its due time changes or it is destroyed.
 */
#include "stage/time/Scheduler.h"

#include "stage/time/Steps.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace stage
{

namespace
{

// For rounding errors, in seconds: sixty steps of 1/60 s don't add up to exactly a second.
constexpr double TOLERANCE = 1e-6;

} // namespace

bool Scheduler::Earlier::operator()(const Step* a, const Step* b) const
{
    // Rounds times to the tolerance, since times that should be equal may differ by a rounding error.
    const auto roundedTime = [](const Step* step) { return std::llround(step->_due / TOLERANCE); };
    return std::pair(roundedTime(a), a->_serialNumber) < std::pair(roundedTime(b), b->_serialNumber);
}

void Scheduler::setTickRate(double ticksPerSecond)
{
    if (ticksPerSecond <= 0 || ticksPerSecond == _tickRate)
        return;
    _tickRate = ticksPerSecond;
    // Ticks are counted from here, not summed up, so rounding errors don't grow. After a change to
    // 10 per second at time 2, they come at 2.1, 2.2 and so on.
    _tickStart = _now;
    _tickCount = 0;
}

void Scheduler::add(Step& step)
{
    step._serialNumber = ++_lastSerialNumber;
    if (step._beat != Step::Beat::NONE)
        _listeners[static_cast<int>(step._beat)].push_back(step.weak_from_this());
}

void Scheduler::enqueue(Step& step)
{
    // The queue's order rounds due times to whole numbers, which infinity doesn't allow.
    if (step._due != Step::NEVER)
        _queue.insert(&step);
}

void Scheduler::dequeue(Step& step)
{
    if (step._due != Step::NEVER)
        _queue.erase(&step);
}

void Scheduler::dropOffStageSteps()
{
    // Since it was noted, a step may have been dropped or have come back.
    for (const std::weak_ptr<Step>& weakStep : std::exchange(_offStageSteps, {}))
        if (const auto step = weakStep.lock(); step && step->isWaiting() && step->isOffStage())
            step->drop();
}

void Scheduler::callListeners(Step::Beat beat, double elapsed)
{
    WeakSteps& listeners = _listeners[static_cast<int>(beat)];
    // Listeners added meanwhile begin with the next beat.
    const std::size_t count = listeners.size();
    // By index, since a listener may add others and so make the vector move its contents.
    for (std::size_t i = 0; i < count; ++i)
        if (const auto step = listeners[i].lock(); step && step->isWaiting() && step->_owner->isRunning())
            step->onBeat(elapsed);
    std::erase_if(listeners, [](const std::weak_ptr<Step>& step) { return step.expired(); });
}

void Scheduler::advance(double seconds)
{
    if (_waitsForBackground)
        _workers.wait();
    dropOffStageSteps();
    callListeners(Step::Beat::CLOCK, seconds);

    const double end = _now + seconds;
    while (true)
    {
        Step* nextStep = _queue.empty() ? nullptr : *_queue.begin();
        // A step due at the same time as a tick goes first.
        const bool isTickNext = !nextStep || nextStep->_due > nextTickTime() + TOLERANCE;
        const double due = isTickNext ? nextTickTime() : nextStep->_due;
        if (due > end + TOLERANCE)
            break;
        // A step may have been due earlier than now; the clock doesn't go back for it.
        _now = std::max(_now, due);
        if (isTickNext)
        {
            ++_tickCount;
            callListeners(Step::Beat::TICK, 1 / _tickRate);
        }
        else
        {
            // Held here and taken off the queue first, since onDue() may drop the step or give it
            // a new due time.
            const auto step = nextStep->shared_from_this();
            _queue.erase(_queue.begin());
            step->onDue();
        }
    }
    _now = std::max(_now, end);
    callListeners(Step::Beat::FRAME, seconds);
}

} // namespace stage

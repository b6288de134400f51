/*
 * Takes one step through two due times, its start and its end, and between them turns the clock
 * into eased progress for apply().
 */
#include "stage/time/Transition.h"

#include <algorithm>
#include <utility>

namespace stage
{

Transition::Transition(double seconds, Ease ease, std::function<void()> then)
    : Step(Beat::FRAME, Life::ONCE), _seconds(std::max(seconds, MIN_DURATION)), _ease(ease),
      _then(std::move(then))
{
}

void Transition::onDue()
{
    if (!_hasBegun)
    {
        _hasBegun = true;
        // Counted from the planned start, not from now, so a late call doesn't shift the end: due
        // at 2.0 for 0.5 seconds, it ends at 2.5 even if called at 2.01.
        setDue(due() + _seconds);
        begin();
        return;
    }
    apply(1);
    // apply() may have dropped this step, as Tween does when its object is gone; `then` mustn't
    // run in that case.
    if (!isWaiting())
        return;
    const auto then = std::move(_then);
    drop();
    if (then)
        then();
}

void Transition::end()
{
    const auto self = shared_from_this();
    if (!std::exchange(_hasBegun, true))
        begin();
    if (isWaiting())
        apply(1);
    drop();
}

void Transition::onBeat(double)
{
    if (_hasBegun)
        apply(eased(_ease, static_cast<float>(1 - (due() - now()) / _seconds)));
}

bool Transition::arrivesWithin(double seconds, double maxDuration) const
{
    return _seconds <= maxDuration && due() + (_hasBegun ? 0 : _seconds) <= now() + seconds;
}

} // namespace stage

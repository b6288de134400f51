/*
 * Passes building and control calls on to a Sequence, which does the work. A Timeline holds only a
 * weak reference and so doesn't keep the sequence alive; each method locks that reference first
 * and has no effect if the sequence is gone or was never set. The building methods return the
 * Timeline even then, so a chain of calls still runs to its end.
 */
#include "stage/time/Timeline.h"

#include "stage/time/Sequence.h"

namespace stage
{

Timeline& Timeline::wait(double seconds)
{
    if (const auto sequence = _sequence.lock())
        sequence->add({.seconds = seconds});
    return *this;
}

Timeline& Timeline::call(std::function<void()> action)
{
    if (const auto sequence = _sequence.lock())
        sequence->add({.action = std::move(action)});
    return *this;
}

Timeline& Timeline::move(Node& object, double seconds, Motion motion)
{
    if (const auto sequence = _sequence.lock())
        sequence->addMove(object, seconds, std::move(motion), false);
    return *this;
}

Timeline& Timeline::with(Node& object, double seconds, Motion motion)
{
    if (const auto sequence = _sequence.lock())
        sequence->addMove(object, seconds, std::move(motion), true);
    return *this;
}

Timeline& Timeline::label(std::string name)
{
    if (const auto sequence = _sequence.lock())
        sequence->addLabel(std::move(name));
    return *this;
}

Timeline& Timeline::repeat(std::string fromLabel)
{
    if (const auto sequence = _sequence.lock())
        sequence->addRepeat(fromLabel);
    return *this;
}

void Timeline::jump(const std::string& label)
{
    if (const auto sequence = _sequence.lock())
        sequence->jump(label);
}

void Timeline::pause()
{
    if (const auto sequence = _sequence.lock())
        sequence->steps().pause();
}

void Timeline::resume()
{
    if (const auto sequence = _sequence.lock())
        sequence->steps().resume();
}

void Timeline::stop()
{
    if (const auto sequence = _sequence.lock())
        sequence->drop();
}

bool Timeline::isRunning() const
{
    // False for a default Timeline and once the sequence is destroyed. Otherwise isWaiting()
    // decides, whereas pause() and resume() act on the sequence's steps().
    const auto sequence = _sequence.lock();
    return sequence && sequence->isWaiting();
}

} // namespace stage

/*
 * Moves a step in and out of the scheduler's queue as its due time changes, and cuts it off from
 * its owner when it is dropped.
 */
#include "stage/time/Step.h"

#include "stage/time/Scheduler.h"
#include "stage/time/Steps.h"

namespace stage
{

bool Step::isOffStage() const
{
    return _owner->_state == Steps::State::OFF_STAGE;
}

double Step::now() const
{
    return _owner->now();
}

void Step::setDue(double due)
{
    // The queue finds a step by its due time, so the step leaves before that changes.
    _owner->_scheduler->dequeue(*this);
    _due = due;
    if (_owner->isRunning())
        _owner->_scheduler->enqueue(*this);
}

void Step::drop()
{
    if (!_owner)
        return;
    // The owner's list may hold the last reference.
    const auto self = shared_from_this();
    _owner->_steps.erase(_place);
    release();
}

void Step::dropIfStillOffStage()
{
    _owner->_scheduler->dropIfStillOffStage(*this);
}

void Step::release()
{
    // Taking the step off the owner's list is left to the caller. onDropped() comes last and finds
    // isWaiting() false.
    _owner->_scheduler->dequeue(*this);
    _owner = nullptr;
    onDropped();
}

} // namespace stage

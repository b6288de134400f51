/*
 * Queues jobs as weak pointers and runs them in order from a zero-delay browser timer. The timer
 * is set again until the queue is empty. Waiting drains the same queue at once, on the caller's
 * stack.
 */
#include "stage/time/Workers.h"

#include "stage/base/Log.h"

#include <emscripten/eventloop.h>
#include <emscripten/html5.h>

#include <exception>
#include <limits>

namespace stage
{

namespace
{

constexpr double TIME_BUDGET = 8; // milliseconds for jobs at a time; at 60 frames a second, each frame has 16

} // namespace

Workers::~Workers()
{
    // The pending timer holds a bare pointer to this object, so it must not outlive it.
    emscripten_clear_timeout(_timer);
}

std::shared_ptr<const Workers::Job> Workers::start(std::function<void()> work)
{
    const std::shared_ptr<Job> job(new Job(std::move(work)));
    _jobs.push_back(job);
    runJobsSoon();
    return job;
}

void Workers::wait()
{
    runJobs(std::numeric_limits<double>::infinity());
}

void Workers::runJobsSoon()
{
    if (_timer || _jobs.empty())
        return;
    const auto runSomeJobs = [](void* workers)
    {
        auto& self = *static_cast<Workers*>(workers);
        // Cleared first, or runJobsSoon would take the fired timer for a pending one and set no
        // other.
        self._timer = 0;
        self.runJobs(TIME_BUDGET);
        self.runJobsSoon();
    };
    _timer = emscripten_set_timeout(runSomeJobs, 0, this);
}

void Workers::runJobs(double milliseconds)
{
    const double start = emscripten_get_now();
    // The time is checked only between jobs: one begun at 7 ms still runs to its end.
    while (!_jobs.empty() && emscripten_get_now() - start < milliseconds)
    {
        const std::shared_ptr<Job> job = _jobs.front().lock();
        _jobs.pop_front();
        if (!job)
            continue;
        try
        {
            job->_work();
        }
        catch (const std::exception& error)
        {
            logLine(std::string("Work in the background failed: ") + error.what());
        }
        // Also reached after a caught exception, so done doesn't mean succeeded.
        job->_isDone = true;
    }
}

} // namespace stage

/*
 * Runs jobs from a shared queue on a small set of threads. start() queues a job and adds a thread
 * if the present ones can't take it at once; each thread loops in runJobs() until the destructor
 * closes the queue. The mutex guards the queue, the count of busy threads and the closing flag,
 * but isn't held while a job works.
 */
#include "stage/time/Workers.h"

#include <algorithm>
#include <cstdio>
#include <exception>
#include <malloc.h>

namespace stage
{

bool Workers::Job::isDone() const
{
    return _isDone;
}

Workers::Workers()
{
    // Large blocks of memory, as for a decoded picture, go back to the system when they are freed. Otherwise
    // every thread would keep as much as it ever needed.
    mallopt(M_MMAP_THRESHOLD, 256 << 10);
}

Workers::~Workers()
{
    {
        const std::lock_guard lock(_mutex);
        _isClosing = true;
    }
    // Each thread finishes the job it is running; jobs still in the queue are not run.
    _wakeUp.notify_all();
    for (std::thread& thread : _threads)
        thread.join();
}

std::shared_ptr<const Workers::Job> Workers::start(std::function<void()> work)
{
    const std::shared_ptr<Job> job(new Job(std::move(work)));
    {
        const std::lock_guard lock(_mutex);
        _jobs.push_back(job);
        const unsigned maxThreads = std::clamp(std::thread::hardware_concurrency(), 2u, 8u);
        // With two threads, one of them busy, a first waiting job adds no thread (1 + 1 > 2 is
        // false), but a second one does.
        if (_threads.size() < maxThreads && _jobs.size() + _busyCount > _threads.size())
            _threads.emplace_back([this] { runJobs(); });
    }
    _wakeUp.notify_one();
    return job;
}

void Workers::wait()
{
    std::unique_lock lock(_mutex);
    _allDone.wait(lock, [this] { return _jobs.empty() && _busyCount == 0; });
}

void Workers::runJobs()
{
    std::unique_lock lock(_mutex);
    while (true)
    {
        _wakeUp.wait(lock, [this] { return _isClosing || !_jobs.empty(); });
        if (_isClosing)
            return;
        std::shared_ptr<Job> job = _jobs.front().lock();
        _jobs.pop_front();
        ++_busyCount;
        lock.unlock();
        if (job)
        {
            try
            {
                job->_work();
            }
            catch (const std::exception& error)
            {
                std::fprintf(stderr, "Work in the background failed: %s\n", error.what());
            }
            // Also reached after a caught exception, so a failed job counts as done.
            job->_isDone = true;
            // Released before locking again: destroying what the work holds may take long or call
            // start(), which needs the mutex.
            job.reset();
        }
        lock.lock();
        --_busyCount;
        if (_jobs.empty() && _busyCount == 0)
            _allDone.notify_all();
    }
}

} // namespace stage

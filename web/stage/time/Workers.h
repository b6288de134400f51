#pragma once

#include <deque>
#include <functional>
#include <memory>

namespace stage
{

// Runs jobs between rendered frames, for a few milliseconds at a time, since a page has no threads.
class Workers
{
public:
    class Job
    {
    public:
        bool isDone() const { return _isDone; }

    private:
        friend class Workers;
        explicit Job(std::function<void()> work) : _work(std::move(work)) {}
        std::function<void()> _work;
        bool _isDone = false;
    };

    Workers() = default;
    ~Workers();
    Workers(const Workers&) = delete;
    Workers& operator=(const Workers&) = delete;

    // Keep the returned job: a job that nobody holds when its turn comes isn't run.
    std::shared_ptr<const Job> start(std::function<void()> work);
    // Runs all jobs that are left.
    void wait();

private:
    void runJobs(double milliseconds);
    void runJobsSoon();

    std::deque<std::weak_ptr<Job>> _jobs;
    int _timer = 0; // the browser's timer for the next jobs; 0 when none is set
};

} // namespace stage

#pragma once

#include <deque>
#include <functional>
#include <memory>

namespace stage
{

// A page has no threads: jobs run between rendered frames, as many as begin within a few milliseconds.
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

    // A job is skipped if nobody holds the returned pointer any more when its turn comes.
    std::shared_ptr<const Job> start(std::function<void()> work);
    // Runs all jobs that are left.
    void wait();

private:
    void serve(double milliseconds);
    void serveSoon();

    std::deque<std::weak_ptr<Job>> _jobs;
    int _timer = 0; // the browser's timer for the next jobs; 0 when none is set
};

} // namespace stage

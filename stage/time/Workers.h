#pragma once

#include <atomic>
#include <condition_variable>
#include <deque>
#include <functional>
#include <memory>
#include <mutex>
#include <thread>
#include <vector>

namespace stage
{

// A few threads for work that would delay a rendered frame. Each starts when it is first needed.
class Workers
{
public:
    class Job
    {
    public:
        bool isDone() const;

    private:
        friend class Workers;
        explicit Job(std::function<void()> work) : _work(std::move(work)) {}
        std::function<void()> _work;
        std::atomic<bool> _isDone = false;
    };

    Workers();
    ~Workers();

    // Keep the returned job: a job that nobody holds when its turn comes isn't run.
    std::shared_ptr<const Job> start(std::function<void()> work);
    // Waits until all jobs are done.
    void wait();

private:
    void runJobs();

    std::mutex _mutex;
    std::condition_variable _wakeUp;
    std::condition_variable _allDone;
    std::deque<std::weak_ptr<Job>> _jobs;
    int _busyCount = 0;
    bool _isClosing = false;
    std::vector<std::thread> _threads;
};

} // namespace stage

#pragma once

#include "stage/time/Step.h"
#include "stage/time/Workers.h"

#include <array>
#include <set>
#include <vector>

namespace stage
{

// The stage's clock. It calls the steps of all running owners in the order of their due times; steps due at
// the same time, in the order they were made. Ticks come in between, at their exact times.
class Scheduler
{
public:
    explicit Scheduler(bool waitsForBackground) : _waitsForBackground(waitsForBackground) {}

    double now() const { return _now; }
    void advance(double seconds);
    double tickRate() const { return _tickRate; }
    void setTickRate(double ticksPerSecond);
    Workers& workers() { return _workers; }

    // --- For Steps and Step.
    void add(Step& step);
    // Steps are in the queue only while their owner is running.
    void enqueue(Step& step);
    void dequeue(Step& step);
    void dropIfStillOffStage(Step& step) { _offStageSteps.push_back(step.weak_from_this()); }

private:
    struct Earlier
    {
        bool operator()(const Step* a, const Step* b) const;
    };
    using WeakSteps = std::vector<std::weak_ptr<Step>>;

    double nextTickTime() const { return _tickStart + (_tickCount + 1) / _tickRate; }
    void dropOffStageSteps();
    void callListeners(Step::Beat beat, double elapsed);

    double _now = 0;
    double _tickRate = 30;
    double _tickStart = 0; // when the tick rate was set
    double _tickCount = 0;
    std::uint64_t _lastSerialNumber = 0;
    std::set<Step*, Earlier> _queue;
    std::array<WeakSteps, 4> _listeners; // by beat, in the order they were made
    WeakSteps _offStageSteps;
    bool _waitsForBackground;
    Workers _workers;
};

} // namespace stage

#pragma once

#include <cstdint>
#include <limits>
#include <list>
#include <memory>

namespace stage
{

class Steps;

// One thing that waits or goes on: a call, a timer, a listener, a tween. The owner keeps the step; the
// scheduler calls its onDue() at the due time, and its onBeat() with every beat that it listens to.
class Step : public std::enable_shared_from_this<Step>
{
public:
    static constexpr double NEVER = std::numeric_limits<double>::infinity();
    // In seconds. A step that repeated itself without any delay would stop the clock.
    static constexpr double MIN_DURATION = 0.001;

    enum class Beat : std::uint8_t
    {
        NONE,
        CLOCK, // before the clock advances
        TICK,  // at the rate of Stage::setTickRate()
        FRAME, // after the clock has advanced
    };
    enum class Life : std::uint8_t
    {
        ONCE,     // dropped when its object leaves the stage and isn't back at once
        LASTING,  // goes on when its object comes back
        LIFELONG, // like LASTING, but clear() leaves it alone
    };

    Step(Beat beat, Life life) : _beat(beat), _life(life) {}
    virtual ~Step() = default;

    virtual void onDue() {}
    virtual void onBeat(double elapsed) {}
    // Returns whether this is a tween or animation of at most `maxDuration` that ends within `seconds`.
    virtual bool arrivesWithin(double seconds, double maxDuration) const { return false; }
    // Returns whether the step's owner, or the object that the step moves, is off the stage.
    virtual bool isOffStage() const;

    bool isWaiting() const { return _owner != nullptr; }
    void drop();
    // Drops this step when the clock next advances, if isOffStage() is still true then.
    void dropIfStillOffStage();

protected:
    virtual void onDropped() {}
    double now() const; // by its owner's clock
    double due() const { return _due; }
    void setDue(double due);

private:
    friend class Scheduler;
    friend class Steps;
    void release();

    Steps* _owner = nullptr;
    std::list<std::shared_ptr<Step>>::iterator _place; // in its owner's list
    double _due = NEVER;                               // by its owner's clock
    std::uint64_t _serialNumber = 0;
    Beat _beat;
    Life _life;
};

} // namespace stage

#pragma once

#include <cstdint>
#include <limits>
#include <list>
#include <memory>

namespace stage
{

class Steps;

// One thing that waits or goes on: a call, a timer, a listener, a tween. Its owner keeps it and the scheduler
// calls it: once its time has come, and with every beat it listens to.
class Step : public std::enable_shared_from_this<Step>
{
public:
    static constexpr double NEVER = std::numeric_limits<double>::infinity();
    // The shortest time anything takes, so that what makes itself again can't stop the clock.
    static constexpr double SHORTEST = 0.001;

    enum class Beat : std::uint8_t
    {
        NONE,
        CLOCK,   // a step of the clock begins
        FRAME,   // a frame event
        PICTURE, // a step of the clock has ended, and its picture will be drawn
    };
    enum class Life : std::uint8_t
    {
        ONCE,    // dropped when its object leaves the stage for good
        LASTING, // goes on when its object comes back
        OBJECTS, // as long as the object itself, whatever is cleared
    };

    Step(Beat beat, Life life) : _beat(beat), _life(life) {}
    virtual ~Step() = default;

    virtual void onDue() {}
    virtual void onBeat(double elapsed) {}
    // See Steps::anyArrivesWithin.
    virtual bool arrivesWithin(double seconds, double longest) const { return false; }
    // Whether what it moves has left the stage.
    virtual bool isOffStage() const;

    bool isWaiting() const { return _owner != nullptr; }
    void drop();
    // What it moves has left the stage: dropped unless that is back at the next step of the clock.
    void doubt();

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
    std::list<std::shared_ptr<Step>>::iterator _place; // among its owner's
    double _due = NEVER;                               // by its owner's clock
    std::uint64_t _order = 0;
    Beat _beat;
    Life _life;
};

} // namespace stage

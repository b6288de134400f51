#pragma once

#include "stage/time/Motion.h"
#include "stage/time/Step.h"

namespace stage
{

// Calls apply() with every rendered frame, with a progress that goes from 0 to 1, and once more at the end.
class Transition : public Step
{
public:
    Transition(double seconds, Ease ease, std::function<void()> then);

    void onDue() final;
    void onBeat(double elapsed) final;
    bool arrivesWithin(double seconds, double maxDuration) const final;
    void end(); // jumps to the end; `then` isn't called

protected:
    virtual void begin() {}
    virtual void apply(float progress) = 0;

private:
    double _seconds;
    Ease _ease;
    std::function<void()> _then;
    bool _hasBegun = false;
};

} // namespace stage

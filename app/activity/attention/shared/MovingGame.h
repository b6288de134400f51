#pragma once

#include "app/view/base/BaseGame.h"
#include "stage/Stage.h"

namespace attention
{

// A board that never stands still while it is open. Its rules advance in equal steps, as many a second as the
// clock ticks; what is seen moves with every rendered frame, so also between two steps.
class MovingGame : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    virtual void step() = 0;
    // Draws the board as it is when `part` of the next step has passed, 0 to 1.
    virtual void show(float part) = 0;

    void initControllers() override
    {
        steps().everyFrame([this](double elapsed) { move(elapsed); });
    }

private:
    void move(double elapsed)
    {
        for (_dueSteps += elapsed * stage::Stage::get().tickRate(); isMoving() && _dueSteps >= 1; --_dueSteps)
            step();
        if (isMoving())
            show(static_cast<float>(_dueSteps));
        else
            _dueSteps = 0;
    }
    bool isMoving() const { return hasStarted() && isTouchable(); }

    double _dueSteps = 0; // steps, with the part of the next one that has passed
};

} // namespace attention

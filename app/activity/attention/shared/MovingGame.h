#pragma once

#include "app/view/base/BaseGame.h"
#include "stage/Stage.h"

namespace attention
{

// A game that moves by itself. Its rules advance in equal steps, one per tick of the clock; its display is
// updated with every rendered frame, so also between two steps.
class MovingGame : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    virtual void step() = 0;
    // Draws the board as it is when `stepProgress` of the next step has passed, 0 to 1.
    virtual void show(float stepProgress) = 0;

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

    double _dueSteps = 0; // its fraction is how much of the next step has passed
};

} // namespace attention

#pragma once

#include "stage/base/Random.h"

namespace attention
{

// The course of an endless road, as its driver sees it. Places on it are counted in lines: 0 is the lower
// edge of the screen, LINES - 1 the farthest line in view. Striped and plain parts of the road alternate and
// come nearer. Each straight stretch is followed by a curve to the left or to the right.
//
// Call advance() for each step. In between, `stepProgress` says how much of the next step has passed, 0 to 1.
class RoadCourse
{
public:
    static constexpr int LINES = 150;

    // `horizon` is the line of the vanishing point.
    RoadCourse(stage::Random& random, int horizon, int topSpeed);

    void advance();
    void brake() { _speed = 0; }
    int speed() const { return _speed; } // rises by 1 per step, up to `topSpeed`

    // How far the road has bent to the right at a line; negative if it has bent to the left.
    float bendAt(float line, float stepProgress) const;
    bool isStriped(float line, float stepProgress) const;

private:
    static constexpr int STRIPE_PERIOD = 100; // distance from the start of one striped part to the next

    stage::Random& _random;
    int _horizon, _topSpeed;
    int _speed = 0;
    int _stripePhase = 0;         // how far the stripes have moved, modulo STRIPE_PERIOD
    int _nextStretchLine = LINES; // where the next straight stretch or curve begins
    float _curve = 0, _nextCurve = 0;
};

} // namespace attention

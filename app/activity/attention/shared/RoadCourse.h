#pragma once

#include "stage/base/Random.h"

namespace attention
{

// Where a road without end leads, seen by someone who drives on it. Places on it are counted in lines: 0 is
// the lower edge of the screen, the last one lies at the far end. Stripes come nearer, and after each
// straight stretch a curve comes down the road, to one side or the other.
//
// advance() takes a step. `part` says how much of the next one has passed, 0 to 1, so that all moves evenly.
class RoadCourse
{
public:
    static constexpr int LINES = 150;

    // `horizon` is the line where the road would end if one saw that far.
    RoadCourse(stage::Random& random, int horizon, int topSpeed);

    void advance();
    void brake() { _speed = 0; }
    int speed() const { return _speed; } // rises to its top within the first steps

    // How far the road has swung aside there, to the right.
    float bendAt(float line, float part) const;
    bool isStriped(float line, float part) const;

private:
    static constexpr int STRIPE_PERIOD = 100; // from one light stripe to the next, in units of depth

    stage::Random& _random;
    int _horizon, _topSpeed;
    int _speed = 0;
    int _phase = 0;        // of the stripes
    int _nextFrom = LINES; // the line where the next stretch begins
    float _curve = 0, _nextCurve = 0;
};

} // namespace attention

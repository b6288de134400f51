#pragma once

#include "app/kit/Ring.h"
#include "stage/base/Geometry.h"
#include "stage/base/Random.h"

namespace feedingbee
{

// The endless path of a bee: in waves from one quarter of the garden to the next, always in the same order,
// with a turn on the spot between two legs.
class Flight
{
public:
    // Begins above or below the garden, which is `height` high.
    Flight(float height, stage::Random& random);

    void advance(double seconds);
    stage::Point position() const { return _position; }
    float rotation() const { return _rotation; } // towards the end of the leg

private:
    struct Quarter
    {
        bool isRight, isLow;
    };
    float xIn(Quarter quarter);
    void beginLeg();
    void fly();

    float _height;
    stage::Random& _random;
    Ring<Quarter> _quarters;

    stage::Point _position;
    float _rotation = 0;

    // The current leg.
    stage::Point _start, _end;
    double _legTime = 0; // below 0 the bee still turns
    double _duration = 0;
    float _phase = 0; // of the waves, at the end of the leg
    float _amplitude = 0;
    float _startRotation = 0;
};

} // namespace feedingbee

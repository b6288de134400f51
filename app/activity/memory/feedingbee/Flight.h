#pragma once

#include "app/kit/Ring.h"
#include "stage/base/Geometry.h"
#include "stage/base/Random.h"

namespace feedingbee
{

// The endless path of a bee. Each stretch leads in waves from one quarter of the garden to the next, always
// in the same order. After each stretch, the bee turns on the spot.
class Flight
{
public:
    // Begins above or below the garden, which is `height` high.
    Flight(float height, stage::Random& random);

    void advance(double seconds);
    stage::Point position() const { return _position; }
    float rotation() const { return _rotation; }

private:
    struct Quarter
    {
        bool isRight, isLow;
    };
    float randomXIn(Quarter quarter);
    void beginStretch();
    void fly();

    float _height;
    stage::Random& _random;
    Ring<Quarter> _quarters;

    stage::Point _position;
    float _rotation = 0;

    // The current stretch.
    stage::Point _start, _end;
    double _stretchTime = 0; // below 0 the bee still turns
    double _duration = 0;
    float _phase = 0; // of the waves, at the end of the stretch
    float _amplitude = 0;
    float _startRotation = 0;
};

} // namespace feedingbee

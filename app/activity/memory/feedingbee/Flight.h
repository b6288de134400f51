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
    void moveAlongStretch();

    float _height;
    stage::Random& _random;
    Ring<Quarter> _quarters;

    stage::Point _position;
    float _rotation = 0;

    // The current stretch.
    stage::Point _start, _end;
    double _stretchTime = 0; // negative while the bee turns towards `_end`
    double _duration = 0;
    float _endPhase = 0; // phase of the waves at `_end`
    float _amplitude = 0;
    float _startRotation = 0;
};

} // namespace feedingbee

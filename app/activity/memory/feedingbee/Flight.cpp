#include "app/activity/memory/feedingbee/Flight.h"

using namespace stage;

namespace feedingbee
{

namespace
{

constexpr double TURN_TIME = 1;
// How far beyond the upper or lower edge a bee starts, and how far inside these edges its legs end.
constexpr float MARGIN = 100;

float angleOf(Point direction)
{
    return std::atan2(direction.y, direction.x);
}

} // namespace

Flight::Flight(float height, Random& random) : _height(height), _random(random)
{
    std::vector<Quarter> quarters = {{false, false}, {true, false}, {false, true}, {true, true}};
    random.shuffle(quarters);
    _quarters = Ring(std::move(quarters));

    const Quarter first = _quarters.next();
    _position = {xIn(first), first.isLow ? height + MARGIN : -MARGIN};
    beginLeg();
    _legTime = 0;
    fly();
}

float Flight::xIn(Quarter quarter)
{
    constexpr float RIGHT = 640, WIDTH = 360;
    return static_cast<float>(_random.between(0, WIDTH)) + (quarter.isRight ? RIGHT : 0);
}

void Flight::beginLeg()
{
    const Quarter quarter = _quarters.next();
    const float middle = _height / 2;
    _start = _position;
    _end = {xIn(quarter),
            static_cast<float>(_random.between(0, middle - MARGIN)) + (quarter.isLow ? middle : MARGIN)};
    _legTime = -TURN_TIME;
    _duration = _random.between(4, 6);
    // A whole number of half waves ends on the straight line, where the next leg begins.
    _phase = PI * static_cast<float>(std::round(_random.between(2, 4)));
    _amplitude = static_cast<float>(_random.between(50, 60));
    _startRotation = _rotation;
}

void Flight::advance(double seconds)
{
    _legTime += seconds;
    if (_legTime >= _duration)
    {
        const double excess = _legTime - _duration;
        _position = _end;
        beginLeg();
        _legTime += excess;
    }
    if (_legTime >= 0)
        return fly();
    const auto turned = static_cast<float>(1 + _legTime / TURN_TIME);
    _rotation = _startRotation + (angleOf(_end - _start) - _startRotation) * turned;
}

void Flight::fly()
{
    const Point leg = _end - _start;
    const auto progress = static_cast<float>(_legTime / _duration);
    const float across = _amplitude * std::sin(_phase * progress) / leg.length();
    _position = _start + leg * progress + Point{-leg.y, leg.x} * across;
    _rotation = angleOf(_end - _position);
}

} // namespace feedingbee

#include "app/activity/memory/feedingbee/Flight.h"

using namespace stage;

namespace feedingbee
{

namespace
{

constexpr double TURN_TIME = 1;
// A bee starts this far above or below the garden. Inside the garden, the places where it turns are at least
// this far from the upper and lower edges.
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

    const Quarter firstQuarter = _quarters.next();
    _position = {randomXIn(firstQuarter), firstQuarter.isLow ? height + MARGIN : -MARGIN};
    beginStretch();
    _stretchTime = 0;
    moveAlongStretch();
}

float Flight::randomXIn(Quarter quarter)
{
    constexpr float RIGHT_HALF_X = 640, RANGE_WIDTH = 360;
    return static_cast<float>(_random.between(0, RANGE_WIDTH)) + (quarter.isRight ? RIGHT_HALF_X : 0);
}

void Flight::beginStretch()
{
    const Quarter quarter = _quarters.next();
    const float middle = _height / 2;
    _start = _position;
    _end = {randomXIn(quarter),
            static_cast<float>(_random.between(0, middle - MARGIN)) + (quarter.isLow ? middle : MARGIN)};
    _stretchTime = -TURN_TIME;
    _duration = _random.between(4, 6);
    // With a whole number of half waves, the path ends exactly at `_end`, where the next stretch begins.
    _endPhase = PI * static_cast<float>(std::round(_random.between(2, 4)));
    _amplitude = static_cast<float>(_random.between(50, 60));
    _startRotation = _rotation;
}

void Flight::advance(double seconds)
{
    _stretchTime += seconds;
    if (_stretchTime >= _duration)
    {
        const double excessTime = _stretchTime - _duration;
        _position = _end;
        beginStretch();
        _stretchTime += excessTime;
    }
    if (_stretchTime >= 0)
        return moveAlongStretch();
    const auto turnProgress = static_cast<float>(1 + _stretchTime / TURN_TIME);
    _rotation = _startRotation + (angleOf(_end - _start) - _startRotation) * turnProgress;
}

void Flight::moveAlongStretch()
{
    const Point stretch = _end - _start;
    const auto progress = static_cast<float>(_stretchTime / _duration);
    const float sidewaysRatio = _amplitude * std::sin(_endPhase * progress) / stretch.length();
    _position = _start + stretch * progress + Point{-stretch.y, stretch.x} * sidewaysRatio;
    _rotation = angleOf(_end - _position);
}

} // namespace feedingbee

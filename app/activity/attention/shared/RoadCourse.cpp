#include "app/activity/attention/shared/RoadCourse.h"

#include <algorithm>
#include <cmath>

namespace attention
{

namespace
{

constexpr float CURVE = 0.02f;
constexpr float NEAR_LINE = 8; // where depth is 100

// How far the road has swung aside after `lines` lines of a curve.
float swing(float curve, float lines)
{
    return curve * lines * (lines + 1) / 2;
}

} // namespace

RoadCourse::RoadCourse(stage::Random& random, int horizon, int topSpeed)
    : _random(random), _horizon(horizon), _topSpeed(topSpeed)
{
}

void RoadCourse::advance()
{
    _speed = std::min(_speed + 1, _topSpeed);
    _phase = (_phase + _speed) % STRIPE_PERIOD;
    if (--_nextFrom >= 0)
        return;
    _nextFrom += LINES;
    _curve = _nextCurve;
    if (_curve != 0)
        _nextCurve = 0;
    else
        _nextCurve = _random.below(2) == 0 ? CURVE : -CURVE;
}

float RoadCourse::bendAt(float line, float part) const
{
    const float nextFrom = std::max(static_cast<float>(_nextFrom) - part, 0.f), beyond = line - nextFrom;
    if (beyond <= 0)
        return swing(_curve, line);
    return swing(_curve, nextFrom) + _curve * nextFrom * beyond + swing(_nextCurve, beyond);
}

bool RoadCourse::isStriped(float line, float part) const
{
    const float horizon = static_cast<float>(_horizon);
    const float depth = 100 * (horizon - NEAR_LINE) / (horizon - line);
    const float phase = static_cast<float>(_phase) + static_cast<float>(_speed) * part;
    return std::fmod(depth + phase, static_cast<float>(STRIPE_PERIOD)) > STRIPE_PERIOD / 2;
}

} // namespace attention

#include "app/activity/attention/shared/RoadCourse.h"

#include <algorithm>
#include <cmath>

namespace attention
{

namespace
{

constexpr float CURVATURE = 0.02f;
constexpr float NEAR_LINE = 8; // the line that is at a distance of 100 units from the driver

// Returns how far a curve leads the road aside over the next `lines` lines of the screen.
float bendAfter(float curve, float lines)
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
    _stripePhase = (_stripePhase + _speed) % STRIPE_PERIOD;
    if (--_nextStretchLine >= 0)
        return;
    _nextStretchLine += LINES;
    _curve = _nextCurve;
    if (_curve != 0)
        _nextCurve = 0;
    else
        _nextCurve = _random.below(2) == 0 ? CURVATURE : -CURVATURE;
}

float RoadCourse::bendAt(float line, float stepProgress) const
{
    const float nextStretchLine = std::max(static_cast<float>(_nextStretchLine) - stepProgress, 0.f),
                linesBeyond = line - nextStretchLine;
    if (linesBeyond <= 0)
        return bendAfter(_curve, line);
    return bendAfter(_curve, nextStretchLine) + _curve * nextStretchLine * linesBeyond
        + bendAfter(_nextCurve, linesBeyond);
}

bool RoadCourse::isStriped(float line, float stepProgress) const
{
    const float horizon = static_cast<float>(_horizon);
    const float depth = 100 * (horizon - NEAR_LINE) / (horizon - line);
    const float phase = static_cast<float>(_stripePhase) + static_cast<float>(_speed) * stepProgress;
    return std::fmod(depth + phase, static_cast<float>(STRIPE_PERIOD)) > STRIPE_PERIOD / 2;
}

} // namespace attention

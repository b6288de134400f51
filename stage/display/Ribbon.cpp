/*
 * Draws a thick band along a line of points, with one colour for each edge. Without a wave height,
 * paint() uses the stored points as they are. With one, wavingPoints() makes a finer, displaced
 * copy for each paint from the time that the frame step adds up, and the stored points stay
 * unchanged.
 */
#include "stage/display/Ribbon.h"

#include "stage/draw/Figure.h"
#include "stage/draw/Painter.h"

#include <algorithm>
#include <cmath>

namespace stage
{

Ribbon::Ribbon(std::vector<Point> points, float thickness, Color upperColor, Color lowerColor)
    : _points(std::move(points)), _thickness(thickness), _upperColor(upperColor), _lowerColor(lowerColor)
{
}

void Ribbon::setWave(float height, float length, float period)
{
    const bool hadNoWave = _waveHeight == 0;
    _waveHeight = height;
    _waveLength = length;
    _wavePeriod = period;
    if (hadNoWave)
        steps().everyFrame(
            [this](double elapsed)
            {
                _time += elapsed;
                if (isShown())
                    markChanged();
            });
}

Rect Ribbon::ownBounds() const
{
    Rect bounds;
    // Leaves room for the highest crest and the lowest trough, so the bounds don't change while
    // the wave runs.
    const float halfHeight = _thickness / 2 + _waveHeight;
    for (const Point p : _points)
        bounds = bounds.united({p.x, p.y - halfHeight, 0, 2 * halfHeight});
    return bounds;
}

std::vector<Point> Ribbon::wavingPoints() const
{
    constexpr float STEPS_PER_WAVE = 16;
    // Only the position within the period matters: 7.5 seconds at a period of 2 give 0.75.
    // Reducing it as a double keeps the motion smooth after a long time.
    const auto phase = static_cast<float>(std::fmod(_time / _wavePeriod, 1));
    std::vector<Point> points;
    for (std::size_t i = 0; i < _points.size(); ++i)
    {
        // The first point is paired with itself; its segment has no length, gets one step and
        // yields just that point. Later segments leave out their start, which the one before has
        // already added.
        const Point from = _points[i > 0 ? i - 1 : 0], segment = _points[i] - from;
        // A segment of 100 units with waves of 50 gets 32 steps.
        const int stepCount =
            std::max(1, static_cast<int>(std::ceil(segment.length() / _waveLength * STEPS_PER_WAVE)));
        for (int step = 1; step <= stepCount; ++step)
        {
            const Point p = from + segment * (static_cast<float>(step) / static_cast<float>(stepCount));
            points.push_back({p.x, p.y + _waveHeight * std::sin(2 * PI * (p.x / _waveLength + phase))});
        }
    }
    return points;
}

void Ribbon::paint(Painter& painter, const Matrix& toScreen, float alpha)
{
    const std::vector<Point> points = _waveHeight == 0 ? _points : wavingPoints();
    Figure figure(toScreen.scale());
    figure.band(points, _thickness, vertexColor(_upperColor, 1), vertexColor(_lowerColor, 1));
    figure.paint(painter, toScreen, alpha);
}

} // namespace stage

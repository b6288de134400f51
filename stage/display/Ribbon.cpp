#include "stage/display/Ribbon.h"

#include "stage/draw/Figure.h"
#include "stage/draw/Painter.h"

namespace stage
{

Ribbon::Ribbon(std::vector<Point> points, float thickness, Color upperColor, Color lowerColor)
    : _points(std::move(points)), _thickness(thickness), _upperColor(upperColor), _lowerColor(lowerColor)
{
}

void Ribbon::setPoints(std::vector<Point> points)
{
    _points = std::move(points);
    touchUp();
}

void Ribbon::setWave(float height, float length, float period)
{
    const bool isFirst = _waveHeight == 0;
    _waveHeight = height;
    _waveLength = length;
    _wavePeriod = period;
    if (isFirst)
        steps().always(
            [this](double elapsed)
            {
                _time += elapsed;
                touchUp();
            });
}

Rect Ribbon::ownBounds() const
{
    Rect bounds;
    const float reach = _thickness / 2 + _waveHeight;
    for (const Point p : _points)
        bounds = bounds.united({p.x, p.y - reach, 0, 2 * reach});
    return bounds;
}

void Ribbon::paint(Painter& painter, const Matrix& toScreen, float alpha)
{
    std::vector<Point> points = _points;
    if (_waveHeight != 0)
        for (Point& p : points)
            p.y += _waveHeight
                * std::sin(2 * PI
                           * static_cast<float>(p.x / _waveLength + std::fmod(_time / _wavePeriod, 1)));
    Figure figure(toScreen.scale());
    figure.band(points, _thickness, vertexColor(_upperColor, 1), vertexColor(_lowerColor, 1));
    figure.paint(painter, toScreen, alpha);
}

} // namespace stage

#pragma once

#include "stage/display/Node.h"

#include <vector>

namespace stage
{

// A thick line through points, with a colour along each edge. It can ripple like water.
class Ribbon : public Node
{
public:
    Ribbon(std::vector<Point> points, float thickness, Color upperColor, Color lowerColor);

    // Sends a sine wave along the line; height and length are in units, the period in seconds.
    void setWave(float height, float length, float period);

protected:
    Rect ownBounds() const override;
    void paint(Painter& painter, const Matrix& toScreen, float alpha) override;

private:
    std::vector<Point> wavingPoints() const;

    std::vector<Point> _points;
    float _thickness;
    Color _upperColor, _lowerColor;
    float _waveHeight = 0, _waveLength = 1, _wavePeriod = 1;
    double _time = 0;
};

} // namespace stage

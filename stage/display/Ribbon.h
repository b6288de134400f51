#pragma once

#include "stage/display/Node.h"

#include <vector>

namespace stage
{

// A thick line through points with a colour along each edge, which can ripple as water does.
class Ribbon : public Node
{
public:
    Ribbon(std::vector<Point> points, float thickness, Color upperColor, Color lowerColor);

    // A sine that runs along the line: its height in units, its length in units, its period in seconds.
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

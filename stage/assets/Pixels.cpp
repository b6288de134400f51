/*
 * Keeps a picture as one array of ARGB numbers, row after row, with pixel (x, y) at y * width + x.
 * Outside the picture, get() gives 0 and set() does nothing; fillPolygon() and copy() clip to it.
 */
#include "stage/assets/Pixels.h"

namespace stage
{

Pixels::Pixels(int width, int height, std::uint32_t argb)
    : _width(std::max(width, 0)), _height(std::max(height, 0)),
      _data(static_cast<std::size_t>(_width) * _height, argb)
{
}

std::uint32_t Pixels::get(int x, int y) const
{
    return x >= 0 && y >= 0 && x < _width && y < _height ? _data[static_cast<std::size_t>(y) * _width + x]
                                                         : 0;
}

void Pixels::set(int x, int y, std::uint32_t argb)
{
    if (x >= 0 && y >= 0 && x < _width && y < _height)
        _data[static_cast<std::size_t>(y) * _width + x] = argb;
}

void Pixels::fill(std::uint32_t argb)
{
    std::fill(_data.begin(), _data.end(), argb);
}

// Fills the pixels whose middle lies inside the outline, so that polygons that share an edge share no pixel.
void Pixels::fillPolygon(const std::vector<Point>& points, std::uint32_t argb)
{
    std::vector<float> crossings;
    for (int y = 0; y < _height; ++y)
    {
        const float middleY = y + 0.5f;
        crossings.clear();
        for (std::size_t i = 0; i < points.size(); ++i)
        {
            const Point a = points[i], b = points[(i + 1) % points.size()];
            // Treating the two ends differently counts a corner at exactly middleY once where the
            // outline passes through it. It also skips horizontal edges, which would divide by
            // zero, and keeps the number of crossings even.
            if ((a.y <= middleY) != (b.y <= middleY))
                crossings.push_back(a.x + (middleY - a.y) / (b.y - a.y) * (b.x - a.x));
        }
        std::sort(crossings.begin(), crossings.end());

        // Crossings at 1.5 and 3.5 give the pixels 1 and 3, so 1 and 2 are filled; a neighbour
        // that begins at 3.5 starts with pixel 3.
        const auto firstPixel = [this](float x)
        { return static_cast<int>(std::ceil(std::clamp(x, 0.f, static_cast<float>(_width)) - 0.5f)); };
        const auto row = _data.begin() + static_cast<std::ptrdiff_t>(y) * _width;
        for (std::size_t i = 0; i + 1 < crossings.size(); i += 2)
            std::fill(row + firstPixel(crossings[i]), row + firstPixel(crossings[i + 1]), argb);
    }
}

void Pixels::copy(const Pixels& from, int fromX, int fromY, int width, int height, int toX, int toY)
{
    // Cuts off what lies outside either picture: fromX = -2 and toX = 1 give left = 2, so reading
    // starts at column 0 and writing at column 3.
    const int left = std::max({0, -fromX, -toX}), top = std::max({0, -fromY, -toY});
    const int right = std::min({width, from._width - fromX, _width - toX});
    const int bottom = std::min({height, from._height - fromY, _height - toY});
    if (left >= right)
        return;
    for (int y = top; y < bottom; ++y)
    {
        const auto row = from._data.begin() + static_cast<std::ptrdiff_t>(fromY + y) * from._width + fromX;
        std::copy(row + left, row + right,
                  _data.begin() + static_cast<std::ptrdiff_t>(toY + y) * _width + toX + left);
    }
}

} // namespace stage

#pragma once

#include "stage/base/Color.h"
#include "stage/base/Geometry.h"

#include <cstdint>
#include <vector>

namespace stage
{

// A picture in memory, to read and write pixel by pixel. Colours are 0xAARRGGBB, alpha not multiplied in.
class Pixels
{
public:
    Pixels() = default;
    Pixels(int width, int height, std::uint32_t argb = 0);

    int width() const { return _width; }
    int height() const { return _height; }
    // Reading outside the picture gives 0; writing there does nothing.
    std::uint32_t get(int x, int y) const;
    void set(int x, int y, std::uint32_t argb);
    void fill(std::uint32_t argb);
    void fillPolygon(const std::vector<Point>& points, std::uint32_t argb);
    // Copies a part of another picture, its transparency included.
    void copy(const Pixels& from, int fromX, int fromY, int width, int height, int toX, int toY);

    const std::vector<std::uint32_t>& data() const { return _data; }
    std::vector<std::uint32_t>& data() { return _data; }

private:
    int _width = 0;
    int _height = 0;
    std::vector<std::uint32_t> _data;
};

} // namespace stage

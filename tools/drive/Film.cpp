#include "tools/drive/Film.h"

#include <array>

using stage::Pixels;

namespace
{

constexpr int GAP = 2;

// The mean colour of a square.
std::uint32_t blend(const Pixels& picture, int left, int top, int size)
{
    std::array<int, 3> sums{};
    for (int y = top; y < top + size; ++y)
        for (int x = left; x < left + size; ++x)
            for (int part = 0; part < 3; ++part)
                sums[part] += picture.get(x, y) >> 8 * part & 0xFF;
    std::uint32_t color = 0xFF000000;
    for (int part = 0; part < 3; ++part)
        color |= static_cast<std::uint32_t>(sums[part] / (size * size)) << 8 * part;
    return color;
}

} // namespace

Pixels filmStrip(const std::vector<Pixels>& frames)
{
    const int count = static_cast<int>(frames.size());
    int columns = 1;
    while (columns * columns < count)
        ++columns;
    const int width = frames[0].width() / columns, height = frames[0].height() / columns;
    Pixels strip(columns * width, (count + columns - 1) / columns * height, 0xFF000000);
    for (int i = 0; i < count; ++i)
        for (int y = 0; y < height - GAP; ++y)
            for (int x = 0; x < width - GAP; ++x)
                strip.set(i % columns * width + x, i / columns * height + y,
                          blend(frames[i], x * columns, y * columns, columns));
    return strip;
}

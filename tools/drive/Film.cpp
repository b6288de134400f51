#include "tools/drive/Film.h"

#include <array>

using stage::Pixels;

namespace
{

constexpr int GAP = 2; // pixels between frames

std::uint32_t meanColor(const Pixels& picture, int left, int top, int size)
{
    std::array<int, 3> sums{};
    for (int y = top; y < top + size; ++y)
        for (int x = left; x < left + size; ++x)
            for (int channel = 0; channel < 3; ++channel)
                sums[channel] += picture.get(x, y) >> 8 * channel & 0xFF;
    std::uint32_t color = 0xFF000000;
    for (int channel = 0; channel < 3; ++channel)
        color |= static_cast<std::uint32_t>(sums[channel] / (size * size)) << 8 * channel;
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
                          meanColor(frames[i], x * columns, y * columns, columns));
    return strip;
}

/*
 * Makes one contact sheet of several frames by averaging each square of pixels into a single one,
 * with `columnCount` as both the number of columns and the side of that square.
 */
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

// `frames` must not be empty, since the first one sets the cell size. Five frames of 1280x720 need
// 3 columns and (5 + 2) / 3 = 2 rows; cells of 426x240 make a strip of 1278x480.
Pixels filmStrip(const std::vector<Pixels>& frames)
{
    const int frameCount = static_cast<int>(frames.size());
    int columnCount = 1;
    while (columnCount * columnCount < frameCount)
        ++columnCount;
    const int cellWidth = frames[0].width() / columnCount, cellHeight = frames[0].height() / columnCount;
    Pixels strip(columnCount * cellWidth, (frameCount + columnCount - 1) / columnCount * cellHeight,
                 0xFF000000);
    for (int i = 0; i < frameCount; ++i)
        for (int y = 0; y < cellHeight - GAP; ++y)
            for (int x = 0; x < cellWidth - GAP; ++x)
                strip.set(i % columnCount * cellWidth + x, i / columnCount * cellHeight + y,
                          meanColor(frames[i], x * columnCount, y * columnCount, columnCount));
    return strip;
}

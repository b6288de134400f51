#include "stage/text/Typeface.h"

#include <algorithm>

namespace stage
{

namespace
{

// Each pixel becomes the mean of those around it; twice along each direction is nearly a Gaussian blur.
void soften(Typeface::Shape& shape, int radius)
{
    const int span = 2 * radius + 1;
    std::vector<std::uint8_t> line;
    const auto softenLines = [&](int lineCount, int length, int lineStep, int step)
    {
        line.resize(length);
        for (int i = 0; i < lineCount; ++i)
        {
            std::uint8_t* const firstPixel = shape.alphas.data() + static_cast<std::ptrdiff_t>(i) * lineStep;
            for (int j = 0; j < length; ++j)
                line[j] = firstPixel[static_cast<std::ptrdiff_t>(j) * step];
            int sum = 0;
            for (int j = -radius; j < length; ++j)
            {
                if (j + radius < length)
                    sum += line[j + radius];
                if (j - radius - 1 >= 0)
                    sum -= line[j - radius - 1];
                if (j >= 0)
                    firstPixel[static_cast<std::ptrdiff_t>(j) * step] = static_cast<std::uint8_t>(sum / span);
            }
        }
    };
    for (int pass = 0; pass < 2; ++pass)
    {
        softenLines(shape.height, shape.width, shape.width, 1);
        softenLines(shape.width, shape.height, 1, shape.width);
    }
}

} // namespace

Typeface::Shape Typeface::draw(unsigned glyph, float size, int blur) const
{
    const Shape sharp = shapeOf(glyph, size);
    if (blur == 0 || sharp.alphas.empty())
        return sharp;
    const int margin = 2 * blur;
    Shape shape{.left = sharp.left - margin,
                .top = sharp.top - margin,
                .width = sharp.width + 2 * margin,
                .height = sharp.height + 2 * margin};
    shape.alphas.resize(static_cast<std::size_t>(shape.width) * shape.height);
    for (int row = 0; row < sharp.height; ++row)
        std::copy_n(sharp.alphas.data() + static_cast<std::ptrdiff_t>(row) * sharp.width, sharp.width,
                    shape.alphas.data() + static_cast<std::ptrdiff_t>(row + margin) * shape.width + margin);
    soften(shape, blur);
    return shape;
}

} // namespace stage

/*
 * Draws a glyph's alphas at a given size and blurs them on request. draw() gets the sharp shape
 * from the subclass through shapeOf(), copies it into the middle of a larger empty shape and lets
 * soften() spread it there. The blur works in place, so the room around the glyph must exist
 * before it starts.
 */
#include "stage/text/Typeface.h"

#include <algorithm>

namespace stage
{

namespace
{

// Replaces each pixel by the mean of its neighbours, twice in both directions: nearly a Gaussian blur.
void soften(Typeface::Shape& shape, int radius)
{
    const int span = 2 * radius + 1;
    std::vector<std::uint8_t> line;
    const auto softenLines = [&](int lineCount, int length, int lineStep, int pixelStep)
    {
        line.resize(length);
        for (int i = 0; i < lineCount; ++i)
        {
            std::uint8_t* const firstPixel = shape.alphas.data() + static_cast<std::ptrdiff_t>(i) * lineStep;
            // Copied, since the results overwrite pixels that the moving window still has to
            // subtract.
            for (int j = 0; j < length; ++j)
                line[j] = firstPixel[static_cast<std::ptrdiff_t>(j) * pixelStep];
            int sum = 0;
            // Starts left of the line, so that the window is filled before the first write. Pixels
            // beyond the ends count as 0: with radius 1, 0 0 90 0 0 becomes 0 30 30 30 0.
            for (int j = -radius; j < length; ++j)
            {
                if (j + radius < length)
                    sum += line[j + radius];
                if (j - radius - 1 >= 0)
                    sum -= line[j - radius - 1];
                if (j >= 0)
                    firstPixel[static_cast<std::ptrdiff_t>(j) * pixelStep] =
                        static_cast<std::uint8_t>(sum / span);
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

Typeface::Shape Typeface::draw(unsigned glyphIndex, float size, int blur) const
{
    const Shape sharpShape = shapeOf(glyphIndex, size);
    if (blur == 0 || sharpShape.alphas.empty())
        return sharpShape;
    // Each of the two passes carries the alphas `blur` pixels further, so with blur 3 a glyph 10
    // pixels wide needs 10 + 2 * 6 = 22.
    const int margin = 2 * blur;
    Shape shape{.left = sharpShape.left - margin,
                .top = sharpShape.top - margin,
                .width = sharpShape.width + 2 * margin,
                .height = sharpShape.height + 2 * margin};
    shape.alphas.resize(static_cast<std::size_t>(shape.width) * shape.height);
    for (int row = 0; row < sharpShape.height; ++row)
        std::copy_n(sharpShape.alphas.data() + static_cast<std::ptrdiff_t>(row) * sharpShape.width,
                    sharpShape.width,
                    shape.alphas.data() + static_cast<std::ptrdiff_t>(row + margin) * shape.width + margin);
    soften(shape, blur);
    return shape;
}

} // namespace stage

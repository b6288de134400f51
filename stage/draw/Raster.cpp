/*
 * Paints textured, tinted triangles into an image on the CPU. For each drawing in turn, draw()
 * walks the batches and sets the state that paint() reads for the current batch; paintTriangle()
 * then finds the covered pixels, and paint() shades and blends them. Colors stay premultiplied
 * floats until pixels() turns them into bytes. The effects work on the finished image, so they
 * must come after the last drawing.
 */
#include "stage/draw/Raster.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <map>
#include <numeric>
#include <utility>

namespace stage
{

namespace
{

// Red, green, blue and alpha from 0 to 1, the alpha multiplied in.
using FloatColor = std::array<float, 4>;

FloatColor floatColorOf(std::uint32_t argb)
{
    const float alpha = (argb >> 24) / 255.f;
    return {(argb >> 16 & 0xFF) / 255.f * alpha, (argb >> 8 & 0xFF) / 255.f * alpha,
            (argb & 0xFF) / 255.f * alpha, alpha};
}

std::uint32_t colorOf(const FloatColor& color)
{
    const auto toByte = [](float channel)
    { return static_cast<std::uint32_t>(std::clamp(channel, 0.f, 1.f) * 255 + 0.5f); };
    // An alpha that rounds to zero ends here, which also keeps the divisions below from dividing
    // by zero.
    if (toByte(color[3]) == 0)
        return 0;
    return toByte(color[3]) << 24 | toByte(color[0] / color[3]) << 16 | toByte(color[1] / color[3]) << 8
        | toByte(color[2] / color[3]);
}

// Interpolates between the four pixels around (u, v).
FloatColor sample(const Pixels& page, float u, float v)
{
    // Pixel centers lie at half coordinates. With a width of 4, u = 0.5 gives x = 1.5, so columns
    // 1 and 2 weigh one half each.
    const float x = u * page.width() - 0.5f, y = v * page.height() - 0.5f;
    const float left = std::floor(x), top = std::floor(y);
    FloatColor sum{};
    for (const int row : {0, 1})
        for (const int column : {0, 1})
        {
            const float weight = (column ? x - left : 1 - x + left) * (row ? y - top : 1 - y + top);
            // Beyond the border the outermost pixels are repeated. The clamp needs a page at least
            // one pixel wide, and paintTriangle() turns away pages without width.
            const FloatColor texel =
                floatColorOf(page.get(std::clamp(static_cast<int>(left) + column, 0, page.width() - 1),
                                      std::clamp(static_cast<int>(top) + row, 0, page.height() - 1)));
            for (int i = 0; i < 4; ++i)
                sum[i] += texel[i] * weight;
        }
    return sum;
}

class Raster
{
public:
    Raster(int width, int height) : _width(width), _height(height), _pixels(width * height) {}

    void draw(const Drawing& drawing)
    {
        for (const Drawing::Batch& batch : drawing.batches)
        {
            // The pixels of a page are fetched once per Raster, however many batches and drawings
            // use it.
            const auto [page, isNew] = _pagePixels.try_emplace(batch.page.get());
            if (isNew)
                page->second = batch.page->pixels();
            const Rect imageArea{0, 0, static_cast<float>(_width), static_cast<float>(_height)};
            // Cutting the clip to the image is what keeps paint() from writing outside `_pixels`.
            const Rect clip = batch.clip ? batch.clip->intersection(imageArea) : imageArea;
            // Starts anew with each batch, so a pixel can still be painted by several batches.
            // Left empty, it tells paint() not to check.
            _isPainted.assign(batch.paintsOnce ? _pixels.size() : 0, false);
            _fade = batch.fade.value_or(Fade{});
            for (std::uint32_t i = batch.firstIndex; i < batch.firstIndex + batch.indexCount; i += 3)
            {
                // Indices count from the batch's own first vertex, not from the start of
                // `vertices`.
                const auto corner = [&](int k) -> const Vertex&
                { return drawing.vertices.data()[batch.baseVertex + drawing.indices.data()[i + k]]; };
                paintTriangle(page->second, clip, corner(0), corner(1), corner(2));
            }
        }
    }

    void applyEffects(const PaintedPage::Effects& effects)
    {
        for (FloatColor& pixel : _pixels)
        {
            // With premultiplied colors, all channels equal to alpha means white of the same
            // opacity.
            if (effects.isSilhouette)
                pixel.fill(pixel[3]);
            // Computed before the loop, which changes the channels it is made from. At full
            // strength, opaque red (1, 0, 0) becomes 0.299 in all three.
            const float grey = 0.299f * pixel[0] + 0.587f * pixel[1] + 0.114f * pixel[2];
            for (int i = 0; i < 3; ++i)
                pixel[i] += (grey - pixel[i]) * effects.grey;
        }
        if (effects.blur > 0)
        {
            // Rows first, then columns of that result: for a Gaussian, this equals a blur over the
            // whole square at far less cost.
            blur(effects.blur, _width, _height, 1, _width);
            blur(effects.blur, _height, _width, _width, 1);
        }
    }

    Pixels pixels() const
    {
        Pixels result(_width, _height);
        std::transform(_pixels.begin(), _pixels.end(), result.data().begin(), colorOf);
        return result;
    }

private:
    // Blurs along all lines, which are rows or columns. The steps are distances between indices of `_pixels`.
    void blur(float spread, int length, int lineCount, int pixelStep, int lineStep)
    {
        // Beyond three times the spread the bell curve is almost zero. A spread of 2 gives a reach
        // of 6 and 13 weights.
        const int reach = static_cast<int>(std::ceil(3 * spread));
        std::vector<float> weights;
        for (int i = -reach; i <= reach; ++i)
            weights.push_back(std::exp(-i * i / (2 * spread * spread)));
        const float weightSum = std::accumulate(weights.begin(), weights.end(), 0.f);

        // A copy of the line, since `_pixels` is overwritten while neighbours still need the old
        // values.
        std::vector<FloatColor> line(length);
        for (int start = 0; start < lineCount * lineStep; start += lineStep)
        {
            for (int at = 0; at < length; ++at)
                line[at] = _pixels[start + at * pixelStep];
            for (int at = 0; at < length; ++at)
            {
                FloatColor sum{};
                // Neighbours outside the image are skipped, but the sum is still divided by all
                // weights. They count as transparent, so the picture fades towards its borders.
                for (int i = std::max(-reach, -at); i <= std::min(reach, length - 1 - at); ++i)
                    for (int channel = 0; channel < 4; ++channel)
                        sum[channel] += line[at + i][channel] * weights[i + reach] / weightSum;
                _pixels[start + at * pixelStep] = sum;
            }
        }
    }

    // Twice the signed area of the triangle a, b, (x, y). From (0, 0) to (1, 0), the point (0, 1)
    // gives 1 and (0, -1) gives -1; points on the line give 0.
    static float edgeFunction(const Vertex& a, const Vertex& b, float x, float y)
    {
        return (b.x - a.x) * (y - a.y) - (b.y - a.y) * (x - a.x);
    }
    // Of two triangles that share an edge, only one paints the pixels on that edge.
    static bool ownsEdge(const Vertex& a, const Vertex& b) { return a.y == b.y ? b.x > a.x : b.y < a.y; }

    void paintTriangle(const Pixels& page, const Rect& clip, const Vertex& a, const Vertex& b,
                       const Vertex& c)
    {
        const float area = edgeFunction(a, b, c.x, c.y);
        // Swapping two corners reverses the sign, so the tests below can rely on a positive area.
        if (area < 0)
            return paintTriangle(page, clip, a, c, b);
        if (area == 0 || page.width() == 0)
            return;
        const auto [left, right] = std::minmax({a.x, b.x, c.x});
        const auto [top, bottom] = std::minmax({a.y, b.y, c.y});
        // The ends are exclusive. The starts below are cut off to whole pixels, which rounds down
        // since the clip doesn't reach below zero.
        const int endX = static_cast<int>(std::ceil(std::min(right, clip.right())));
        const int endY = static_cast<int>(std::ceil(std::min(bottom, clip.bottom())));
        for (int y = static_cast<int>(std::max(top, clip.y)); y < endY; ++y)
            for (int x = static_cast<int>(std::max(left, clip.x)); x < endX; ++x)
            {
                const float px = x + 0.5f, py = y + 0.5f;
                // Each weight belongs to the corner opposite its edge. Together they make up
                // `area`.
                const float weightA = edgeFunction(b, c, px, py), weightB = edgeFunction(c, a, px, py),
                            weightC = edgeFunction(a, b, px, py);
                const auto isInside = [](float distance, bool ownsEdge)
                { return distance > 0 || (distance == 0 && ownsEdge); };
                if (isInside(weightA, ownsEdge(b, c)) && isInside(weightB, ownsEdge(c, a))
                    && isInside(weightC, ownsEdge(a, b)))
                    paint(y * _width + x, page, {&a, &b, &c}, {weightA / a.w, weightB / b.w, weightC / c.w});
            }
    }

    void paint(int pixelIndex, const Pixels& page, std::array<const Vertex*, 3> corners,
               std::array<float, 3> weights)
    {
        // Marks the pixel and skips it if an earlier triangle of this batch has painted it.
        if (!_isPainted.empty() && std::exchange(_isPainted[pixelIndex], true))
            return;
        // The weights arrive divided by each corner's `w`, which makes the texture follow the
        // perspective. Halfway between corners with `w` 1 and 2, they stand 1 to 0.5, so the
        // nearer corner counts two thirds.
        const float weightSum = weights[0] + weights[1] + weights[2];
        float u = 0, v = 0;
        FloatColor tint{};
        for (int k = 0; k < 3; ++k)
        {
            const float weight = weights[k] / weightSum;
            u += corners[k]->u * weight;
            v += corners[k]->v * weight;
            // In the order of FloatColor: red, green, blue, alpha.
            constexpr int CHANNEL_SHIFTS[] = {16, 8, 0, 24};
            for (int i = 0; i < 4; ++i)
                tint[i] += (corners[k]->color >> CHANNEL_SHIFTS[i] & 0xFF) / 255.f * weight;
        }
        // The fade depends on the pixel's row, taken at its center. It scales color and alpha
        // alike, as premultiplied colors need.
        for (float& channel : tint)
            channel *= _fade.opacityAt(static_cast<float>(pixelIndex / _width) + 0.5f);
        const FloatColor texel = sample(page, u, v);
        // Only alpha hides what lies below. A tint with color but zero alpha therefore adds its
        // light to the destination.
        const float opacity = texel[3] * tint[3];
        FloatColor& destination = _pixels[pixelIndex];
        for (int i = 0; i < 4; ++i)
            destination[i] = texel[i] * tint[i] + destination[i] * (1 - opacity);
    }

    int _width, _height;
    // Row by row from the top, transparent at first.
    std::vector<FloatColor> _pixels;
    Fade _fade;                   // of the current batch
    std::vector<char> _isPainted; // per pixel, for a batch that paints each pixel only once
    std::map<const TexturePage*, Pixels> _pagePixels;
};

} // namespace

Pixels rasterized(const std::vector<Drawing>& drawings, int width, int height,
                  const PaintedPage::Effects& effects)
{
    Raster raster(width, height);
    for (const Drawing& drawing : drawings)
        raster.draw(drawing);
    raster.applyEffects(effects);
    return raster.pixels();
}

} // namespace stage

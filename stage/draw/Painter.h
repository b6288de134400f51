#pragma once

#include "stage/base/Color.h"
#include "stage/draw/Drawing.h"
#include "stage/draw/Turn.h"

#include <array>
#include <limits>
#include <span>

namespace stage
{

// A colour as a vertex carries it: 0xAARRGGBB, alpha multiplied in.
std::uint32_t multipliedColor(Color color, float alpha);
inline std::uint32_t vertexColor(Color color, float alpha)
{
    return alpha < 1 ? multipliedColor(color, alpha) : 0xFF000000 | color;
}
// Returns the colour with less alpha.
inline std::uint32_t faded(std::uint32_t color, float alpha)
{
    if (alpha >= 1)
        return color;
    const auto part = static_cast<std::uint32_t>(std::max(alpha, 0.f) * 256);
    return ((color & 0x00FF00FF) * part >> 8 & 0x00FF00FF) | ((color >> 8 & 0x00FF00FF) * part & 0xFF00FF00);
}

// Collects what display objects draw of themselves into one Drawing. Pictures, glyphs and shapes share a
// batch while the page and the clip stay the same.
class Painter
{
public:
    // Reuses the memory of a cleared drawing.
    explicit Painter(Drawing memory) : Painter() { _drawing = std::move(memory); }
    // `maxNewShadows`: how many shadows and glows each rendered frame may draw for the first time, so that no
    // frame takes too long.
    explicit Painter(int maxNewShadows = std::numeric_limits<int>::max()) : _maxNewShadows(maxNewShadows) {}
    bool takesNewShadow() { return _newShadowCount++ < _maxNewShadows; }

    // One colour for each corner: upper left, upper right, lower left, lower right.
    using VertexColors = std::array<std::uint32_t, 4>;

    // Draws a part of a page (in its pixels) on an area (in the object's units).
    void quad(TexturePage& page, const Rect& pixels, const Rect& area, const Matrix& toScreen, Color color,
              float alpha)
    {
        quad(page, pixels, area, toScreen, uniform(vertexColor(color, alpha)));
    }
    void quad(TexturePage& page, const Rect& pixels, const Rect& area, const Matrix& toScreen,
              const VertexColors& colors)
    {
        const float perWidth = 1.f / page.width(), perHeight = 1.f / page.height();
        texels(
            page,
            {pixels.x * perWidth, pixels.y * perHeight, pixels.width * perWidth, pixels.height * perHeight},
            area, toScreen, colors);
    }
    // Like quad(), but with the part of the page in texture coordinates from 0 to 1.
    void texels(TexturePage& page, const Rect& part, const Rect& area, const Matrix& toScreen,
                const VertexColors& colors);
    static constexpr VertexColors uniform(std::uint32_t color) { return {color, color, color, color}; }

    static bool isOpaque(const VertexColors& colors)
    {
        return (colors[0] & colors[1] & colors[2] & colors[3]) >> 24 == 0xFF;
    }
    // Says that the last `indexCount` indices cover this area (in the object's units) with opaque colours:
    // what lies below needn't be painted there.
    void cover(const Rect& area, const Matrix& toScreen, int indexCount = 6)
    {
        if (area.width * area.height * toScreen.a * toScreen.d >= MIN_COVERED)
            coverLarge(area, toScreen, indexCount);
    }

    // Room for a mesh, which the caller writes there. Both spans are valid until the next add().
    struct Room
    {
        std::span<Vertex> vertices;
        std::span<std::uint16_t> indices; // add `base` to each
        std::uint16_t base;
    };
    Room add(TexturePage& page, int vertexCount, int indexCount)
    {
        const std::size_t first = _drawing.vertices.size();
        if (&page != _page || first + vertexCount > _baseEnd)
            beginBatch(page, vertexCount);
        Drawing::Batch& batch = _drawing.batches.back();
        batch.indexCount += indexCount;
        return {{_drawing.vertices.extend(vertexCount), static_cast<std::size_t>(vertexCount)},
                {_drawing.indices.extend(indexCount), static_cast<std::size_t>(indexCount)},
                static_cast<std::uint16_t>(first - batch.baseVertex)};
    }

    // A page with white texels, for what has no picture: the current page, if it has some.
    TexturePage& plainPage();

    // Clips what follows to this rectangle, in pixels, and to those pushed before. Fades it out towards the
    // upper and lower edge, over `fadeAbove` and `fadeBelow` pixels.
    void pushClip(const Rect& clip, float fadeAbove = 0, float fadeBelow = 0);
    void popClip();

    // Tilts all that is drawn between the two calls as a whole, clips included.
    void beginPerspective(const Turn& turn);
    void endPerspective();
    // Moves the last vertices by `offset` on the screen, after all turns.
    void shiftLast(int vertexCount, Point offset);

    // For translucent figures that cross themselves: with `true`, each pixel is painted only by the first
    // triangle that covers it, until the next call.
    void setPaintsOnce(bool paintsOnce);

    const Drawing& drawing() const { return _drawing; }
    Drawing takeDrawing();
    // Empties the drawing; its memory stays.
    void clear();

private:
    [[gnu::cold]] void beginBatch(TexturePage& page, int vertexCount);
    [[gnu::cold]] void coverLarge(const Rect& area, const Matrix& toScreen, int indexCount);

    // The number of pixels from which an opaque area is worth a batch of its own.
    static constexpr float MIN_COVERED = 50000;

    Drawing _drawing;
    const TexturePage* _page = nullptr; // of the current batch; null when the next add() must begin one
    std::size_t _baseEnd = 0;           // end of the vertices that the batch's indices can reach
    bool _paintsOnce = false;
    int _maxNewShadows;
    int _newShadowCount = 0;
    struct Clip
    {
        Rect area;
        std::optional<Fade> fade;
    };
    std::vector<Clip> _clips;
    struct OpenTurn
    {
        Turn turn;
        std::size_t firstVertex;
    };
    std::vector<OpenTurn> _turns; // the outermost first
    struct Shift
    {
        std::size_t firstVertex;
        int vertexCount;
        Point offset;
    };
    void apply(const Shift& shift);
    std::vector<Shift> _shifts; // applied once the outermost turn ends
};

inline void Painter::texels(TexturePage& page, const Rect& part, const Rect& area, const Matrix& m,
                            const VertexColors& colors)
{
    const Room room = add(page, 4, 6);
    const float right = part.x + part.width, bottom = part.y + part.height;
    const Point corner = m.apply(Point{area.x, area.y});
    const Point across{m.a * area.width, m.b * area.width}, down{m.c * area.height, m.d * area.height};
    Vertex* vertex = room.vertices.data();
    vertex[0] = {corner.x, corner.y, 1, part.x, part.y, colors[0]};
    vertex[1] = {corner.x + across.x, corner.y + across.y, 1, right, part.y, colors[1]};
    vertex[2] = {corner.x + down.x, corner.y + down.y, 1, part.x, bottom, colors[2]};
    vertex[3] = {corner.x + across.x + down.x, corner.y + across.y + down.y, 1, right, bottom, colors[3]};
    std::uint16_t* index = room.indices.data();
    for (const int i : {0, 1, 2, 2, 1, 3})
        *index++ = static_cast<std::uint16_t>(room.base + i);
}

} // namespace stage

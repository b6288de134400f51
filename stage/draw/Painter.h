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
// Returns a vertex colour multiplied by `alpha`.
inline std::uint32_t faded(std::uint32_t color, float alpha)
{
    if (alpha >= 1)
        return color;
    const auto factor = static_cast<std::uint32_t>(std::max(alpha, 0.f) * 256);
    return ((color & 0x00FF00FF) * factor >> 8 & 0x00FF00FF)
        | ((color >> 8 & 0x00FF00FF) * factor & 0xFF00FF00);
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
    bool reserveNewShadow() { return _newShadowCount++ < _maxNewShadows; }

    // One colour for each corner: upper left, upper right, lower left, lower right.
    using VertexColors = std::array<std::uint32_t, 4>;

    // Draws a part of a page (in its pixels) on an area (in the object's units).
    void drawQuad(TexturePage& page, const Rect& pixelsInPage, const Rect& area, const Matrix& toScreen,
                  Color color, float alpha)
    {
        drawQuad(page, pixelsInPage, area, toScreen, sameColors(vertexColor(color, alpha)));
    }
    void drawQuad(TexturePage& page, const Rect& pixelsInPage, const Rect& area, const Matrix& toScreen,
                  const VertexColors& colors)
    {
        const float inverseWidth = 1.f / page.width(), inverseHeight = 1.f / page.height();
        drawUvQuad(page,
                   {pixelsInPage.x * inverseWidth, pixelsInPage.y * inverseHeight,
                    pixelsInPage.width * inverseWidth, pixelsInPage.height * inverseHeight},
                   area, toScreen, colors);
    }
    // Like drawQuad(), but with the part of the page in texture coordinates from 0 to 1.
    void drawUvQuad(TexturePage& page, const Rect& part, const Rect& area, const Matrix& toScreen,
                    const VertexColors& colors);
    static constexpr VertexColors sameColors(std::uint32_t color) { return {color, color, color, color}; }

    static bool isOpaque(const VertexColors& colors)
    {
        return (colors[0] & colors[1] & colors[2] & colors[3]) >> 24 == 0xFF;
    }
    // Call this when the last `indexCount` indices make the whole area (in the object's units) opaque, so
    // that nothing is painted behind it.
    void markOpaque(const Rect& area, const Matrix& toScreen, int indexCount = 6)
    {
        if (area.width * area.height * toScreen.a * toScreen.d >= MIN_OPAQUE_PIXELS)
            makeOpaqueBatch(area, toScreen, indexCount);
    }

    // Memory for a mesh, to be filled by the caller. Both spans are valid until the next add().
    struct MeshBuffer
    {
        std::span<Vertex> vertices;
        std::span<std::uint16_t> indices; // `base + i` stands for vertices[i]
        std::uint16_t base;
    };
    MeshBuffer add(TexturePage& page, int vertexCount, int indexCount)
    {
        const std::size_t firstVertex = _drawing.vertices.size();
        if (&page != _page || firstVertex + vertexCount > _reachableEnd)
            beginBatch(page, vertexCount);
        Drawing::Batch& batch = _drawing.batches.back();
        batch.indexCount += indexCount;
        return {{_drawing.vertices.extend(vertexCount), static_cast<std::size_t>(vertexCount)},
                {_drawing.indices.extend(indexCount), static_cast<std::size_t>(indexCount)},
                static_cast<std::uint16_t>(firstVertex - batch.baseVertex)};
    }

    // Returns a page with white texels, for drawing plain colours: the current page, if it has some.
    TexturePage& plainPage();

    // Until popClip(), clips all drawing to this rectangle, in pixels, and to those pushed before. Fades out
    // the drawing towards the rectangle's upper and lower edge, over `fadeAbove` and `fadeBelow` pixels.
    void pushClip(const Rect& clip, float fadeAbove = 0, float fadeBelow = 0);
    void popClip();

    // Turns all that is drawn between the two calls as a whole, clips included.
    void beginPerspective(const Turn& turn);
    void endPerspective();
    // Moves the last `vertexCount` vertices by `offset` pixels, after all turns are applied to them.
    void shiftLast(int vertexCount, Point offset);

    // While this is on, each pixel is painted only by the first triangle that covers it, so that a
    // translucent figure isn't darker where it crosses itself.
    void setPaintsOnce(bool paintsOnce);

    const Drawing& drawing() const { return _drawing; }
    Drawing takeDrawing();
    // Empties the drawing, but keeps its allocated memory.
    void clear();

private:
    [[gnu::cold]] void beginBatch(TexturePage& page, int vertexCount);
    [[gnu::cold]] void makeOpaqueBatch(const Rect& area, const Matrix& toScreen, int indexCount);

    // The number of pixels from which an opaque area is worth a batch of its own.
    static constexpr float MIN_OPAQUE_PIXELS = 50000;

    Drawing _drawing;
    const TexturePage* _page = nullptr; // of the current batch; null when the next add() must begin one
    std::size_t _reachableEnd = 0;      // end of the vertices that the batch's indices can reach
    bool _paintsOnce = false;
    int _maxNewShadows;
    int _newShadowCount = 0;
    struct ClipArea
    {
        Rect area;
        std::optional<Fade> fade;
    };
    std::vector<ClipArea> _clips;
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

inline void Painter::drawUvQuad(TexturePage& page, const Rect& part, const Rect& area, const Matrix& m,
                                const VertexColors& colors)
{
    const MeshBuffer buffer = add(page, 4, 6);
    const float right = part.x + part.width, bottom = part.y + part.height;
    const Point corner = m.apply(Point{area.x, area.y});
    const Point across{m.a * area.width, m.b * area.width}, down{m.c * area.height, m.d * area.height};
    Vertex* vertex = buffer.vertices.data();
    vertex[0] = {corner.x, corner.y, 1, part.x, part.y, colors[0]};
    vertex[1] = {corner.x + across.x, corner.y + across.y, 1, right, part.y, colors[1]};
    vertex[2] = {corner.x + down.x, corner.y + down.y, 1, part.x, bottom, colors[2]};
    vertex[3] = {corner.x + across.x + down.x, corner.y + across.y + down.y, 1, right, bottom, colors[3]};
    std::uint16_t* index = buffer.indices.data();
    for (const int i : {0, 1, 2, 2, 1, 3})
        *index++ = static_cast<std::uint16_t>(buffer.base + i);
}

} // namespace stage

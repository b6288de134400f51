#pragma once

#include "stage/base/Color.h"
#include "stage/draw/Drawing.h"

#include <array>
#include <span>

namespace stage
{

// Red, green, blue and alpha as a vertex carries them.
std::uint32_t vertexColor(Color color, float alpha);
// The same colour with less alpha.
std::uint32_t faded(std::uint32_t vertexColor, float alpha);

// Collects what display objects draw of themselves into one Drawing. Pictures, letters and shapes mix freely:
// a new run begins only with another page or clip.
class Painter
{
public:
    // One colour for each corner: upper left, upper right, lower left, lower right.
    using Corners = std::array<std::uint32_t, 4>;

    // A part of a page (in its pixels) on an area (in the object's units).
    void quad(TexturePage& page, const Rect& pixels, const Rect& area, const Matrix& toScreen, Color color,
              float alpha)
    {
        const std::uint32_t packed = vertexColor(color, alpha);
        quad(page, pixels, area, toScreen, Corners{packed, packed, packed, packed});
    }
    void quad(TexturePage& page, const Rect& pixels, const Rect& area, const Matrix& toScreen,
              const Corners& colors);

    // Room for a figure of its own; write its vertices, and its indices counted from 0. Both spans are good
    // until the next call.
    struct Room
    {
        std::span<Vertex> vertices;
        std::span<std::uint16_t> indices; // add `base` to each
        std::uint16_t base;
    };
    Room add(TexturePage& page, int noVertices, int noIndices);

    // A page with white texels for what has no picture; the running one if it has some.
    TexturePage& plainPage();

    // Rectangles in pixels; each holds within the one before.
    void pushClip(const Rect& clip);
    void popClip();

    std::size_t mark() const { return _drawing.vertices.size(); }
    // All that was drawn since the mark.
    std::span<Vertex> since(std::size_t mark) { return std::span(_drawing.vertices).subspan(mark); }

    const Drawing& drawing() const { return _drawing; }
    Drawing takeDrawing() { return std::exchange(_drawing, {}); }
    // Ready for the next picture; the memory stays.
    void clear();

private:
    Drawing _drawing;
    std::vector<Rect> _clips;
};

} // namespace stage

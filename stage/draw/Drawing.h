#pragma once

#include "stage/assets/TexturePage.h"
#include "stage/base/Geometry.h"
#include "stage/base/Ref.h"

#include <algorithm>
#include <cstdint>
#include <memory>
#include <optional>
#include <vector>

namespace stage
{

struct Vertex
{
    float x, y;
    float w; // perspective: 1 unless tilted by a Turn
    float u, v;
    std::uint32_t color; // 0xAARRGGBB, alpha multiplied in
};

// A vector of plain values that leaves new ones uninitialized, since callers write them at once.
template <class T> class Buffer
{
public:
    std::size_t size() const { return _size; }
    T* data() const { return _data.get(); }
    T* begin() const { return _data.get(); }
    T* end() const { return _data.get() + _size; }

    // Adds `count` values and returns the first; the pointer is valid until the next call.
    T* extend(std::size_t count)
    {
        if (_size + count > _capacity)
            grow(_size + count);
        _size += count;
        return _data.get() + _size - count;
    }
    void clear() { _size = 0; }

private:
    [[gnu::noinline]] void grow(std::size_t needed)
    {
        _capacity = std::max(needed, 2 * _capacity);
        std::unique_ptr<T[]> larger(new T[_capacity]);
        std::copy(begin(), end(), larger.get());
        _data = std::move(larger);
    }

    std::unique_ptr<T[]> _data;
    std::size_t _size = 0;
    std::size_t _capacity = 0;
};

// How a drawing fades out towards the upper and the lower edge of its clip, in pixels.
struct Fade
{
    float top = 0, bottom = 0;             // y where the drawing is fully transparent
    float topHeight = 0, bottomHeight = 0; // distance from there to full opacity

    float opacityAt(float y) const
    {
        const auto opacity = [](float distance, float height)
        { return height > 0 ? std::clamp(distance / height, 0.f, 1.f) : 1; };
        return opacity(y - top, topHeight) * opacity(bottom - y, bottomHeight);
    }
};

// Triangles in their order, ready for the GPU: what a Painter makes of a display tree. Coordinates are pixels
// from the target's upper left corner.
struct Drawing
{
    // Triangles that share a page and a clip.
    struct Batch
    {
        Ref<TexturePage> page;
        std::optional<Rect> clip;
        std::uint32_t baseVertex; // vertex that the indices count from
        std::uint32_t firstIndex;
        std::uint32_t indexCount;
        bool paintsOnce = false; // each pixel is painted only by the first triangle that covers it
        std::optional<Fade> fade;
        std::optional<Rect> opaqueArea; // in whole pixels
    };

    Buffer<Vertex> vertices;
    Buffer<std::uint16_t> indices;
    std::vector<Batch> batches;

    bool isEmpty() const { return batches.empty(); }
    void clear() // keeps the allocated memory
    {
        vertices.clear();
        indices.clear();
        batches.clear();
    }
    // The box around all that shows.
    Rect bounds() const;
    void scaleAndMove(float scale, Point origin);
    // A hash of what the drawing shows.
    std::uint64_t fingerprint() const;
};

} // namespace stage

/*
 * Gathers vertices and indices into one Drawing, split into batches wherever the page, the clip or
 * another state of the batch changes. Such a change sets `_page` to null, which makes the next
 * add() begin a batch with the new state. Turns and shifts work on vertices already written: they
 * remember positions in the vertex list and change the vertices once the turn ends. Drawing's own
 * methods measure, scale and hash the finished result.
 */
#include "stage/draw/Painter.h"

#include <cstring>
#include <utility>

namespace stage
{

namespace
{

// Indices have 16 bits.
constexpr std::size_t MAX_VERTICES = 65536;

// How far, in pixels, filtering blends a picture's edge with what lies beside it.
constexpr float SOFT_EDGE_WIDTH = 1.5f;

std::uint32_t toByte(float channel)
{
    // The cast cuts off the fraction, so 0.5 is added to round: a channel of 0.5 gives 127.5 + 0.5
    // = 128.
    return static_cast<std::uint32_t>(std::clamp(channel, 0.f, 1.f) * 255 + 0.5f);
}

// Returns the hash extended by the data: like FNV-1a, but eight bytes at a time, except for the last few.
std::uint64_t extendedHash(std::uint64_t hash, const void* data, std::size_t size)
{
    const char* bytes = static_cast<const char*>(data);
    for (; size >= 8; bytes += 8, size -= 8)
    {
        // Copied, because the data needn't be aligned for a 64-bit read.
        std::uint64_t word;
        std::memcpy(&word, bytes, 8);
        hash = (hash ^ word) * 0x100000001B3ull;
        // Multiplying carries differences only to higher bits; this brings them back down.
        hash ^= hash >> 29;
    }
    for (; size > 0; ++bytes, --size)
        hash = (hash ^ static_cast<unsigned char>(*bytes)) * 0x100000001B3ull;
    return hash;
}

} // namespace

// Ignores the upper byte of `color`. For example, 0xFF8000 with an alpha of 0.5 becomes
// 0x80804000.
std::uint32_t multipliedColor(Color color, float alpha)
{
    const auto channel = [=](int shift) { return toByte((color >> shift & 0xFF) / 255.f * alpha) << shift; };
    return toByte(alpha) << 24 | channel(16) | channel(8) | channel(0);
}

// Follows the indices rather than the vertices, so that each batch's clip cuts only what that
// batch draws.
Rect Drawing::bounds() const
{
    Rect result;
    for (const Batch& batch : batches)
    {
        Point min{1e9f, 1e9f}, max{-1e9f, -1e9f};
        for (std::uint32_t i = batch.firstIndex; i < batch.firstIndex + batch.indexCount; ++i)
        {
            const Vertex& v = vertices.data()[batch.baseVertex + indices.data()[i]];
            min = {std::min(min.x, v.x), std::min(min.y, v.y)};
            max = {std::max(max.x, v.x), std::max(max.y, v.y)};
        }
        const Rect box{min.x, min.y, max.x - min.x, max.y - min.y};
        result = result.united(batch.clip ? box.intersection(*batch.clip) : box);
    }
    return result;
}

void Drawing::scaleAndMove(float scale, Point origin)
{
    for (Vertex& v : vertices)
    {
        v.x = v.x * scale + origin.x;
        v.y = v.y * scale + origin.y;
    }
    const Matrix matrix{scale, 0, 0, scale, origin.x, origin.y};
    for (Batch& batch : batches)
    {
        if (batch.clip)
            batch.clip = matrix.apply(*batch.clip);
        if (batch.fade)
            batch.fade = Fade{batch.fade->top * scale + origin.y, batch.fade->bottom * scale + origin.y,
                              batch.fade->topHeight * scale, batch.fade->bottomHeight * scale};
        batch.opaqueArea.reset(); // its edges may lie within a pixel now
    }
}

// A page counts by its address and version, so new content with a new version changes the result
// even if the vertices stay the same. Because of the addresses, results from different runs can't
// be compared.
std::uint64_t Drawing::fingerprint() const
{
    std::uint64_t hash =
        extendedHash(0xCBF29CE484222325ull, vertices.data(), vertices.size() * sizeof(Vertex));
    for (const Batch& batch : batches)
    {
        const TexturePage* page = batch.page.get();
        const std::uint32_t version = page->version();
        hash = extendedHash(hash, &page, sizeof page);
        hash = extendedHash(hash, &version, sizeof version);
        if (batch.clip)
            hash = extendedHash(hash, &*batch.clip, sizeof(Rect));
        if (batch.fade)
            hash = extendedHash(hash, &*batch.fade, sizeof(Fade));
    }
    return hash;
}

void Painter::beginBatch(TexturePage& page, int vertexCount)
{
    const auto firstVertex = static_cast<std::uint32_t>(_drawing.vertices.size());
    std::uint32_t baseVertex = firstVertex;
    // Keeps the previous base while 16-bit indices still reach the new vertices. With base 0 and
    // 65534 vertices, four more would end at 65538, so the base moves to 65534. The check for
    // batches matters after clear(), which leaves `_reachableEnd` as it was.
    if (!_drawing.batches.empty() && firstVertex + vertexCount <= _reachableEnd)
        baseVertex = _drawing.batches.back().baseVertex;
    _reachableEnd = baseVertex + MAX_VERTICES;
    _page = &page;
    Drawing::Batch batch{.page = Ref<TexturePage>(&page),
                         .baseVertex = baseVertex,
                         .firstIndex = static_cast<std::uint32_t>(_drawing.indices.size()),
                         .paintsOnce = _paintsOnce};
    if (!_clips.empty())
    {
        batch.clip = _clips.back().area;
        batch.fade = _clips.back().fade;
    }
    _drawing.batches.push_back(std::move(batch));
}

void Painter::makeOpaqueBatch(const Rect& area, const Matrix& toScreen, int indexCount)
{
    // Turned or slanted areas don't stay upright rectangles, and a fade makes them translucent.
    if (toScreen.b != 0 || toScreen.c != 0 || !_turns.empty() || (!_clips.empty() && _clips.back().fade))
        return;
    Rect visible = toScreen.apply(area);
    if (!_clips.empty())
        visible = visible.intersection(_clips.back().area);
    // Rounds inwards, to whole pixels that the soft edge doesn't touch: 10.2 to 300.7 becomes 12
    // to 299.
    const float left = std::ceil(visible.left() + SOFT_EDGE_WIDTH),
                right = std::floor(visible.right() - SOFT_EDGE_WIDTH);
    const float top = std::ceil(visible.top() + SOFT_EDGE_WIDTH),
                bottom = std::floor(visible.bottom() - SOFT_EDGE_WIDTH);
    if (right <= left || bottom <= top || (right - left) * (bottom - top) < MIN_OPAQUE_PIXELS)
        return;
    const auto count = static_cast<std::uint32_t>(indexCount);
    Drawing::Batch opaqueBatch = _drawing.batches.back();
    if (opaqueBatch.indexCount < count)
        return; // the indices span several batches
    // Splits the batch: of 30 indices with a count of 6, the first 24 stay and the last 6 move to
    // a copy with the same page, clip and base.
    if (opaqueBatch.indexCount > count)
    {
        const std::uint32_t earlierCount = opaqueBatch.indexCount - count;
        _drawing.batches.back().indexCount = earlierCount;
        opaqueBatch.firstIndex += earlierCount;
        opaqueBatch.indexCount = count;
        _drawing.batches.push_back(std::move(opaqueBatch));
    }
    _drawing.batches.back().opaqueArea = Rect{left, top, right - left, bottom - top};
    // Later drawings must not join the opaque batch.
    _page = nullptr;
}

TexturePage& Painter::plainPage()
{
    if (!_drawing.batches.empty() && _drawing.batches.back().page->hasWhiteTexel())
        return *_drawing.batches.back().page;
    static const Ref<TexturePage> PLAIN_PAGE =
        make<TexturePage>(4, 4, Point{2, 2}, [] { return Pixels(4, 4, 0xFFFFFFFF); });
    return *PLAIN_PAGE;
}

// Batches store clips in final pixels, so the clip is projected at once, through the innermost
// turn first, as the vertices will be. A clip without a fade of its own keeps the outer one.
void Painter::pushClip(const Rect& clip, float fadeAbove, float fadeBelow)
{
    Rect projected = clip;
    for (auto openTurn = _turns.rbegin(); openTurn != _turns.rend(); ++openTurn)
        projected = openTurn->turn.project(projected);
    std::optional<Fade> fade;
    if (fadeAbove > 0 || fadeBelow > 0)
        fade = Fade{projected.top(), projected.bottom(), fadeAbove, fadeBelow};
    else if (!_clips.empty())
        fade = _clips.back().fade;
    _clips.push_back({_clips.empty() ? projected : _clips.back().area.intersection(projected), fade});
    _page = nullptr;
}

void Painter::popClip()
{
    _clips.pop_back();
    _page = nullptr;
}

// Don't call clear() or takeDrawing() before the matching endPerspective(), since the stored
// vertex position would lie beyond the end.
void Painter::beginPerspective(const Turn& turn)
{
    _turns.push_back({turn, _drawing.vertices.size()});
}

void Painter::endPerspective()
{
    const auto [turn, firstVertex] = _turns.back();
    _turns.pop_back();
    // An outer turn's range includes the vertices of inner turns, which are thus projected again
    // when it ends.
    for (Vertex* v = _drawing.vertices.begin() + firstVertex; v != _drawing.vertices.end(); ++v)
        turn.project(*v);
    if (_turns.empty())
        for (const Shift& shift : std::exchange(_shifts, {}))
            apply(shift);
}

void Painter::shiftLast(int vertexCount, Point offset)
{
    // Stores a position instead of a pointer, as the vertices may move in memory when more are
    // added.
    const Shift shift{_drawing.vertices.size() - vertexCount, vertexCount, offset};
    if (_turns.empty())
        apply(shift);
    else
        _shifts.push_back(shift);
}

void Painter::apply(const Shift& shift)
{
    for (Vertex& v : std::span(_drawing.vertices.begin() + shift.firstVertex, shift.vertexCount))
    {
        v.x += shift.offset.x;
        v.y += shift.offset.y;
    }
}

void Painter::setPaintsOnce(bool paintsOnce)
{
    _paintsOnce = paintsOnce;
    _page = nullptr;
}

// Also renews the allowance of new shadows, which takeDrawing() doesn't. Open clips stay in force
// after both.
void Painter::clear()
{
    _drawing.clear();
    _page = nullptr;
    _newShadowCount = 0;
}

Drawing Painter::takeDrawing()
{
    _page = nullptr;
    return std::exchange(_drawing, {});
}

} // namespace stage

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
constexpr float SOFT_EDGE = 1.5f;

std::uint32_t byte(float part)
{
    return static_cast<std::uint32_t>(std::clamp(part, 0.f, 1.f) * 255 + 0.5f);
}

// FNV-1a, eight bytes at a time.
std::uint64_t mixed(std::uint64_t hash, const void* data, std::size_t size)
{
    const char* bytes = static_cast<const char*>(data);
    for (; size >= 8; bytes += 8, size -= 8)
    {
        std::uint64_t word;
        std::memcpy(&word, bytes, 8);
        hash = (hash ^ word) * 0x100000001B3ull;
        hash ^= hash >> 29;
    }
    for (; size > 0; ++bytes, --size)
        hash = (hash ^ static_cast<unsigned char>(*bytes)) * 0x100000001B3ull;
    return hash;
}

} // namespace

std::uint32_t multipliedColor(Color color, float alpha)
{
    const auto part = [=](int shift) { return byte((color >> shift & 0xFF) / 255.f * alpha) << shift; };
    return byte(alpha) << 24 | part(16) | part(8) | part(0);
}

Rect Drawing::bounds() const
{
    Rect result;
    for (const Run& run : runs)
    {
        Point least{1e9f, 1e9f}, most{-1e9f, -1e9f};
        for (std::uint32_t i = run.first; i < run.first + run.count; ++i)
        {
            const Vertex& v = vertices.data()[run.base + indices.data()[i]];
            least = {std::min(least.x, v.x), std::min(least.y, v.y)};
            most = {std::max(most.x, v.x), std::max(most.y, v.y)};
        }
        const Rect box{least.x, least.y, most.x - least.x, most.y - least.y};
        result = result.united(run.clip ? box.common(*run.clip) : box);
    }
    return result;
}

void Drawing::place(float scale, Point origin)
{
    for (Vertex& v : vertices)
    {
        v.x = v.x * scale + origin.x;
        v.y = v.y * scale + origin.y;
    }
    const Matrix matrix{scale, 0, 0, scale, origin.x, origin.y};
    for (Run& run : runs)
    {
        if (run.clip)
            run.clip = matrix.apply(*run.clip);
        if (run.fade)
            run.fade = Fade{run.fade->top * scale + origin.y, run.fade->bottom * scale + origin.y,
                            run.fade->above * scale, run.fade->below * scale};
        run.solid.reset(); // its edges may lie within a pixel now
    }
}

std::uint64_t Drawing::fingerprint() const
{
    std::uint64_t hash = mixed(0xCBF29CE484222325ull, vertices.data(), vertices.size() * sizeof(Vertex));
    for (const Run& run : runs)
    {
        const TexturePage* page = run.page.get();
        const std::uint32_t version = page->version();
        hash = mixed(hash, &page, sizeof page);
        hash = mixed(hash, &version, sizeof version);
        if (run.clip)
            hash = mixed(hash, &*run.clip, sizeof(Rect));
        if (run.fade)
            hash = mixed(hash, &*run.fade, sizeof(Fade));
    }
    return hash;
}

void Painter::beginRun(TexturePage& page, int vertexCount)
{
    const auto vertex = static_cast<std::uint32_t>(_drawing.vertices.size());
    std::uint32_t base = vertex;
    if (!_drawing.runs.empty() && vertex + vertexCount <= _baseEnd)
        base = _drawing.runs.back().base;
    _baseEnd = base + MAX_VERTICES;
    _page = &page;
    Drawing::Run run{.page = Ref<TexturePage>(&page),
                     .base = base,
                     .first = static_cast<std::uint32_t>(_drawing.indices.size()),
                     .isEven = _isEven};
    if (!_clips.empty())
    {
        run.clip = _clips.back().area;
        run.fade = _clips.back().fade;
    }
    _drawing.runs.push_back(std::move(run));
}

void Painter::coverLarge(const Rect& area, const Matrix& toScreen, int indexCount)
{
    if (toScreen.b != 0 || toScreen.c != 0 || !_turns.empty() || (!_clips.empty() && _clips.back().fade))
        return;
    Rect seen = toScreen.apply(area);
    if (!_clips.empty())
        seen = seen.common(_clips.back().area);
    const float left = std::ceil(seen.left() + SOFT_EDGE), right = std::floor(seen.right() - SOFT_EDGE);
    const float top = std::ceil(seen.top() + SOFT_EDGE), bottom = std::floor(seen.bottom() - SOFT_EDGE);
    if (right <= left || bottom <= top || (right - left) * (bottom - top) < LEAST_COVERED)
        return;
    const auto count = static_cast<std::uint32_t>(indexCount);
    Drawing::Run own = _drawing.runs.back();
    if (own.count < count)
        return; // the indices span several runs
    if (own.count > count)
    {
        const std::uint32_t before = own.count - count;
        _drawing.runs.back().count = before;
        own.first += before;
        own.count = count;
        _drawing.runs.push_back(std::move(own));
    }
    _drawing.runs.back().solid = Rect{left, top, right - left, bottom - top};
    _page = nullptr;
}

TexturePage& Painter::plainPage()
{
    if (!_drawing.runs.empty() && _drawing.runs.back().page->hasWhite())
        return *_drawing.runs.back().page;
    static const Ref<TexturePage> PLAIN =
        make<TexturePage>(4, 4, Point{2, 2}, [] { return Pixels(4, 4, 0xFFFFFFFF); });
    return *PLAIN;
}

void Painter::pushClip(const Rect& clip, float fadeAbove, float fadeBelow)
{
    Rect seen = clip;
    for (auto running = _turns.rbegin(); running != _turns.rend(); ++running)
        seen = running->turn.bend(seen);
    std::optional<Fade> fade;
    if (fadeAbove > 0 || fadeBelow > 0)
        fade = Fade{seen.top(), seen.bottom(), fadeAbove, fadeBelow};
    else if (!_clips.empty())
        fade = _clips.back().fade;
    _clips.push_back({_clips.empty() ? seen : _clips.back().area.common(seen), fade});
    _page = nullptr;
}

void Painter::popClip()
{
    _clips.pop_back();
    _page = nullptr;
}

void Painter::beginTurn(const Turn& turn)
{
    _turns.push_back({turn, _drawing.vertices.size()});
}

void Painter::endTurn()
{
    const auto [turn, first] = _turns.back();
    _turns.pop_back();
    for (Vertex* v = _drawing.vertices.begin() + first; v != _drawing.vertices.end(); ++v)
        turn.bend(*v);
    if (_turns.empty())
        for (const Shift& shift : std::exchange(_shifts, {}))
            apply(shift);
}

void Painter::shiftLast(int vertexCount, Point offset)
{
    const Shift shift{_drawing.vertices.size() - vertexCount, vertexCount, offset};
    if (_turns.empty())
        apply(shift);
    else
        _shifts.push_back(shift);
}

void Painter::apply(const Shift& shift)
{
    for (Vertex& v : std::span(_drawing.vertices.begin() + shift.first, shift.vertexCount))
    {
        v.x += shift.offset.x;
        v.y += shift.offset.y;
    }
}

void Painter::setEven(bool isEven)
{
    _isEven = isEven;
    _page = nullptr;
}

void Painter::clear()
{
    _drawing.clear();
    _page = nullptr;
    _newShadows = 0;
}

Drawing Painter::takeDrawing()
{
    _page = nullptr;
    return std::exchange(_drawing, {});
}

} // namespace stage

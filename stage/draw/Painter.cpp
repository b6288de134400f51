#include "stage/draw/Painter.h"

#include <cstring>

namespace stage
{

namespace
{

// Indices have 16 bits.
constexpr std::size_t MAX_VERTICES = 65536;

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

std::uint32_t vertexColor(Color color, float alpha)
{
    if (alpha >= 1)
        return 0xFF000000 | (color & 0xFF) << 16 | (color & 0xFF00) | (color >> 16 & 0xFF);
    return byte(alpha) << 24 | byte((color & 0xFF) / 255.f * alpha) << 16
        | byte((color >> 8 & 0xFF) / 255.f * alpha) << 8 | byte((color >> 16 & 0xFF) / 255.f * alpha);
}

std::uint32_t faded(std::uint32_t color, float alpha)
{
    if (alpha >= 1)
        return color;
    const auto part = static_cast<std::uint32_t>(std::max(alpha, 0.f) * 256);
    return ((color & 0x00FF00FF) * part >> 8 & 0x00FF00FF) | ((color >> 8 & 0x00FF00FF) * part & 0xFF00FF00);
}

std::uint64_t Drawing::fingerprint() const
{
    std::uint64_t hash = mixed(0xCBF29CE484222325ull, vertices.data(), vertices.size() * sizeof(Vertex));
    for (const Run& run : runs)
    {
        const TexturePage* page = run.page.get();
        hash = mixed(hash, &page, sizeof page);
        if (run.clip)
            hash = mixed(hash, &*run.clip, sizeof(Rect));
    }
    return hash;
}

void Painter::quad(TexturePage& page, const Rect& pixels, const Rect& area, const Matrix& m,
                   const Corners& colors)
{
    const auto [vertices, indices, base] = add(page, 4, 6);
    const float perWidth = 1.f / page.width(), perHeight = 1.f / page.height();
    const float left = pixels.x * perWidth, right = (pixels.x + pixels.width) * perWidth;
    const float top = pixels.y * perHeight, bottom = (pixels.y + pixels.height) * perHeight;

    const Point corner = m.apply(Point{area.x, area.y});
    const Point across{m.a * area.width, m.b * area.width}, down{m.c * area.height, m.d * area.height};
    vertices[0] = {corner.x, corner.y, 1, left, top, colors[0]};
    vertices[1] = {corner.x + across.x, corner.y + across.y, 1, right, top, colors[1]};
    vertices[2] = {corner.x + down.x, corner.y + down.y, 1, left, bottom, colors[2]};
    vertices[3] = {corner.x + across.x + down.x, corner.y + across.y + down.y, 1, right, bottom, colors[3]};

    constexpr std::uint16_t ORDER[] = {0, 1, 2, 2, 1, 3};
    for (int i = 0; i < 6; ++i)
        indices[i] = static_cast<std::uint16_t>(base + ORDER[i]);
}

Painter::Room Painter::add(TexturePage& page, int noVertices, int noIndices)
{
    const std::size_t vertex = _drawing.vertices.size(), index = _drawing.indices.size();
    const std::optional<Rect> clip = _clips.empty() ? std::nullopt : std::optional(_clips.back());
    Drawing::Run* run = _drawing.runs.empty() ? nullptr : &_drawing.runs.back();
    const bool isFull = run && vertex + noVertices - run->base > MAX_VERTICES;
    if (!run || run->page.get() != &page || isFull || run->clip != clip)
    {
        const std::uint32_t base = run && !isFull ? run->base : static_cast<std::uint32_t>(vertex);
        run = &_drawing.runs.emplace_back(
            Drawing::Run{Ref<TexturePage>(&page), clip, base, static_cast<std::uint32_t>(index), 0});
    }
    run->count += noIndices;
    _drawing.vertices.resize(vertex + noVertices);
    _drawing.indices.resize(index + noIndices);
    return {std::span(_drawing.vertices).subspan(vertex), std::span(_drawing.indices).subspan(index),
            static_cast<std::uint16_t>(vertex - run->base)};
}

TexturePage& Painter::plainPage()
{
    if (!_drawing.runs.empty() && _drawing.runs.back().page->hasWhite())
        return *_drawing.runs.back().page;
    static const Ref<TexturePage> PLAIN =
        make<TexturePage>(4, 4, Point{2, 2}, [] { return Pixels(4, 4, 0xFFFFFFFF); });
    return *PLAIN;
}

void Painter::pushClip(const Rect& clip)
{
    _clips.push_back(_clips.empty() ? clip : _clips.back().common(clip));
}

void Painter::popClip()
{
    _clips.pop_back();
}

void Painter::clear()
{
    _drawing.vertices.clear();
    _drawing.indices.clear();
    _drawing.runs.clear();
}

} // namespace stage

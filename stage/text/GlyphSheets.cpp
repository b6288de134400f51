/*
 * Draws glyphs once and keeps them in texture pages. find() rounds the wanted size up to a step
 * and looks the glyph up; on a miss, draw() renders it, takes room from findRoom() on the newest
 * sheet and returns where it lies. Pictures point to the pages of _sheets, so the two are always
 * cleared together. Boxes are in em, so one picture serves many sizes on the screen.
 */
#include "stage/text/GlyphSheets.h"

#include <algorithm>
#include <cmath>

namespace stage
{

namespace
{

constexpr float SMALLEST_SIZE = 16; // pixels; each size step is sqrt(2) times the one before
// The largest size is thus 16 * 2^5 = 512 pixels; glyphs wanted larger are stretched.
constexpr int LAST_SIZE_STEP = 10;
constexpr float LARGE_SIZE = 100; // pixels; larger glyphs aren't oversampled
constexpr float OVERSAMPLING = 1.4f;
constexpr int MAX_SHEETS = 4;
constexpr int WHITE_SIZE = 3; // texels; the side of each sheet's white square, for drawing shapes

} // namespace

std::size_t GlyphSheets::Hash::operator()(const Key& key) const
{
    // Fields may overlap: blur 64 at step 0 packs like blur 0 at step 1. That costs only time,
    // since Key's operator== tells the two apart.
    const std::size_t packedFields =
        key.glyphIndex * 4096u + static_cast<unsigned>(key.sizeStep) * 64u + static_cast<unsigned>(key.blur);
    return std::hash<const void*>()(key.typeface) ^ (packedFields * 0x9E3779B97F4A7C15u);
}

GlyphSheets::Picture GlyphSheets::find(const Typeface& typeface, unsigned glyphIndex, float pixelSize,
                                       float blur)
{
    // For 24 pixels, 33.6 are wanted; 2 * log2(33.6 / 16) is about 2.14, so step 3 is taken and
    // the glyph is drawn at about 45.3 pixels.
    const float wantedSize = pixelSize > LARGE_SIZE ? pixelSize : pixelSize * OVERSAMPLING;
    const int sizeStep =
        std::clamp(static_cast<int>(std::ceil(2 * std::log2(wantedSize / SMALLEST_SIZE))), 0, LAST_SIZE_STEP);
    const float size = SMALLEST_SIZE * std::exp2(static_cast<float>(sizeStep) / 2);
    // In whole pixels of the drawn size, and at least 1, so that a slight blur doesn't round away
    // to none.
    const int pixelBlur = blur > 0 ? std::max(1, static_cast<int>(std::lround(blur * size))) : 0;
    const Key key = {&typeface, glyphIndex, sizeStep, pixelBlur};
    if (const auto known = _pictures.find(key); known != _pictures.end())
        return known->second;
    const Picture picture = draw(key, size);
    // Stored only after draw(), which may empty _pictures. Empty pictures are stored as well, so
    // that a space isn't drawn again and again.
    return _pictures[key] = picture;
}

GlyphSheets::Picture GlyphSheets::draw(const Key& key, float size)
{
    const Typeface::Shape shape = key.typeface->draw(key.glyphIndex, size, key.blur);
    const int width = shape.width + 2, height = shape.height + 2; // with a transparent texel around the glyph
    if (shape.alphas.empty() || width > SHEET_SIZE || height > SHEET_SIZE - WHITE_SIZE)
        return {};

    int x = 0, y = 0;
    if (_sheets.empty() || !findRoom(_sheets.back(), width, height, x, y))
    {
        if (_sheets.size() == MAX_SHEETS)
        {
            // With all sheets used up, everything is dropped, and glyphs are drawn anew as they
            // are asked for.
            _sheets.clear();
            _pictures.clear();
        }
        _sheets.push_back(makeSheet());
        findRoom(_sheets.back(), width, height, x, y);
    }

    Sheet& sheet = _sheets.back();
    Pixels pixels(width, height);
    for (int row = 0; row < shape.height; ++row)
        for (int column = 0; column < shape.width; ++column)
        {
            const std::uint32_t alpha = shape.alphas[row * shape.width + column];
            (*sheet.alphas)[(y + 1 + row) * SHEET_SIZE + x + 1 + column] = static_cast<std::uint8_t>(alpha);
            pixels.set(column + 1, row + 1, alpha << 24 | WHITE);
        }
    sheet.page->patch(x, y, std::move(pixels));

    const auto toRect = [](int left, int top, int width, int height)
    {
        return Rect{static_cast<float>(left), static_cast<float>(top), static_cast<float>(width),
                    static_cast<float>(height)};
    };
    // The box includes the transparent border, hence the -1. At size 32, a shape starting at 2
    // gets a box from (2 - 1) / 32 em.
    const Rect pixelBox = toRect(shape.left - 1, shape.top - 1, width, height);
    return {sheet.page.get(),
            toRect(x, y, width, height),
            {pixelBox.x / size, pixelBox.y / size, pixelBox.width / size, pixelBox.height / size}};
}

GlyphSheets::Sheet GlyphSheets::makeSheet()
{
    const auto alphas = std::make_shared<Alphas>(SHEET_SIZE * SHEET_SIZE);
    for (int i = 0; i < WHITE_SIZE * WHITE_SIZE; ++i)
        (*alphas)[i / WHITE_SIZE * SHEET_SIZE + i % WHITE_SIZE] = 0xFF;
    // Shares the alphas instead of copying them, so a later call also includes the glyphs added
    // since.
    const auto makePixels = [alphas]
    {
        Pixels pixels(SHEET_SIZE, SHEET_SIZE);
        std::ranges::transform(*alphas, pixels.data().begin(),
                               [](std::uint8_t alpha)
                               { return static_cast<std::uint32_t>(alpha) << 24 | WHITE; });
        return pixels;
    };
    constexpr float MIDDLE = WHITE_SIZE / 2.f;
    // The first row holds the white square and a transparent line below it. It counts as full, so
    // no glyph lands there, and findRoom() can rely on there being a last row.
    return {make<TexturePage>(SHEET_SIZE, SHEET_SIZE, Point{MIDDLE, MIDDLE}, makePixels),
            alphas,
            {{0, WHITE_SIZE + 1, SHEET_SIZE}}};
}

bool GlyphSheets::findRoom(Sheet& sheet, int width, int height, int& x, int& y)
{
    // Uses the least high row with room for the glyph, or a new row if all are full or much too high.
    Row* best = nullptr;
    for (Row& row : sheet.rows)
        if (row.height >= height && row.height <= height + height / 4 + 4
            && row.usedWidth + width <= SHEET_SIZE && (!best || row.height < best->height))
            best = &row;
    if (!best)
    {
        // Rows are stacked without gaps, so free space begins where the last one ends.
        const Row& last = sheet.rows.back();
        if (last.y + last.height + height > SHEET_SIZE)
            return false;
        best = &sheet.rows.emplace_back(Row{last.y + last.height, height, 0});
    }
    x = std::exchange(best->usedWidth, best->usedWidth + width);
    y = best->y;
    return true;
}

} // namespace stage

#pragma once

#include "stage/base/Geometry.h"
#include "stage/text/Fonts.h"
#include "stage/text/Text.h"

#include <string_view>
#include <vector>

namespace stage
{

// Where each glyph of a text stands. Private to the stage's text.
class TextLayout
{
public:
    // Words that share a size; the first span starts at 0.
    struct Span
    {
        std::size_t start = 0; // in bytes
        float size = 24;
    };
    TextLayout(std::string_view text, const std::vector<Span>& spans, const TextStyle& style, Fonts& fonts);

    struct Glyph
    {
        const BitmapFont::Glyph* bitmapGlyph = nullptr; // if null, `typeface` and `index` are set
        const Typeface* typeface = nullptr;
        unsigned index = 0;
        int span = 0;
        float size = 0;
        Point pen; // where it begins on the base line, in the field
    };
    const std::vector<Glyph>& glyphs() const { return _glyphs; }
    Size fieldSize() const { return _fieldSize; }
    Rect textBounds() const { return _textBounds; }
    int lineCount() const { return static_cast<int>(_lines.size()); }

private:
    // A glyph before it is placed; widths are in units, at full size.
    struct Item
    {
        Glyph glyph;
        char32_t character = 0;
        float kerning = 0; // to the glyph before, on the same line
        float advance = 0;
    };
    struct Line
    {
        std::size_t begin = 0, end = 0;
        float width = 0;
        float size = 0; // of its largest glyphs
    };

    void read(std::string_view text, const std::vector<Span>& spans, const TextStyle& style, Fonts& fonts);
    // `scale` is 1 at the full size. Returns false when a word had to be broken.
    bool breakLines(float scale, const TextStyle& style);
    void place(float scale, const TextStyle& style);
    bool fits(float scale, const TextStyle& style);
    float textHeight(float scale, const TextStyle& style) const;

    std::vector<Item> _items;
    std::vector<Line> _lines;
    std::vector<Glyph> _glyphs;
    float _lastSpanSize = 0; // also the size of an empty last line
    Size _fieldSize;
    Rect _textBounds;
};

} // namespace stage

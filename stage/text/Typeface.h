#pragma once

#include <cstdint>
#include <vector>

namespace stage
{

// The glyphs of one font: how much room each takes, and its shape at any size. Widths come from the font's
// design, not from its pixels, so that text is laid out alike on every screen. Private to the stage's text.
class Typeface
{
public:
    virtual ~Typeface() = default;

    struct Glyph
    {
        unsigned index = 0; // 0: this typeface lacks the character
        float advance = 0;  // in em
    };
    virtual Glyph find(char32_t character) = 0;
    // In em; below 0 when the two glyphs stand nearer than their widths say.
    virtual float kerning(const Glyph& left, const Glyph& right) const = 0;

    // A glyph's alphas; `left` and `top` count from the pen on the base line, y down.
    struct Shape
    {
        int left = 0, top = 0, width = 0, height = 0;
        std::vector<std::uint8_t> alphas = {};
    };
    // `size` and `blur` are in pixels.
    Shape draw(unsigned glyphIndex, float size, int blur) const;

private:
    virtual Shape shapeOf(unsigned glyphIndex, float size) const = 0;
};

} // namespace stage

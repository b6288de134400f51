#pragma once

#include <cstdint>
#include <vector>

namespace stage
{

// The letters of one font: how much room each takes, and its shape at any size. Widths come from the design,
// not from the pixels, so that every screen lays out alike. Private to the stage's text.
class Typeface
{
public:
    virtual ~Typeface() = default;

    struct Glyph
    {
        unsigned index = 0; // 0: this typeface lacks the letter
        float advance = 0;  // in em
    };
    virtual Glyph find(char32_t letter) = 0;
    // By how much the second of two neighbours stands nearer (below 0) than their widths say, in em.
    virtual float kerning(const Glyph& left, const Glyph& right) const = 0;

    // A letter's shape as alphas; `left` and `top` place it from the pen on the base line, y down.
    struct Shape
    {
        int left = 0, top = 0, width = 0, height = 0;
        std::vector<std::uint8_t> alphas = {};
    };
    // Sizes in pixels.
    Shape draw(unsigned glyph, float size, int blur) const;

private:
    virtual Shape shapeOf(unsigned glyph, float size) const = 0;
};

} // namespace stage

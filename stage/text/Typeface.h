#pragma once

#include <cstdint>
#include <filesystem>
#include <memory>
#include <string>
#include <unordered_map>
#include <vector>

namespace stage
{

// The letters of one font file: how much room each takes, and its shape at any size. Widths come from the
// design, not from the pixels, so that every screen lays out alike. Private to the stage's text.
class Typeface
{
public:
    // Null when it is no font with outlines. `outline`: by how much the strokes are thickened, in em.
    static std::unique_ptr<Typeface> read(std::string file, float outline = 0);
    // The device's may be long: it is read as letters are wanted.
    static std::unique_ptr<Typeface> open(const std::filesystem::path& file, float outline = 0);
    ~Typeface();

    struct Glyph
    {
        unsigned index = 0; // 0: this typeface lacks the letter
        float advance = 0;  // in em
    };
    const Glyph& find(char32_t letter);
    // By how much the second of two neighbours stands nearer (below 0) than their widths say, in em.
    float kerning(const Glyph& left, const Glyph& right) const;

    // A letter's shape as alphas; `left` and `top` place it from the pen on the base line, y down.
    struct Shape
    {
        int left = 0, top = 0, width = 0, height = 0;
        std::vector<std::uint8_t> alphas;
    };
    // Sizes in pixels.
    Shape draw(unsigned glyph, float size, int blur) const;

private:
    struct Face;
    explicit Typeface(std::unique_ptr<Face> face);
    static std::unique_ptr<Typeface> make(std::unique_ptr<Face> face, float outline);

    std::unique_ptr<Face> _face;
    std::unordered_map<char32_t, Glyph> _glyphs;
};

} // namespace stage

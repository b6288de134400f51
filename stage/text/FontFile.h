#pragma once

#include "stage/text/Typeface.h"

#include <filesystem>
#include <memory>
#include <string>
#include <unordered_map>

namespace stage
{

// The typeface of a font file. Private to the stage's text.
class FontFile : public Typeface
{
public:
    // Null when `content` is no scalable font. `thickening`: by how much the strokes are thickened, in em.
    static std::unique_ptr<Typeface> read(std::string content, float thickening = 0);
    // Reads glyph by glyph, since the device's fonts may be large. `faceIndex`: which typeface, if the file
    // holds several.
    static std::unique_ptr<Typeface> open(const std::filesystem::path& file, float thickening = 0,
                                          int faceIndex = 0);
    ~FontFile() override;

    Glyph find(char32_t character) override;
    float kerning(const Glyph& left, const Glyph& right) const override;

private:
    struct Face;
    explicit FontFile(std::unique_ptr<Face> face);
    static std::unique_ptr<Typeface> make(std::unique_ptr<Face> face, float thickening);
    Shape shapeOf(unsigned glyphIndex, float size) const override;

    std::unique_ptr<Face> _face;
    std::unordered_map<char32_t, Glyph> _glyphs;
};

} // namespace stage

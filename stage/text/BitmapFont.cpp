/*
 * Builds a table of glyphs from an XML description and looks them up by character. Lengths are
 * divided by the font's size, so they hold for a font of size 1 and can be scaled to any other.
 */
#include "stage/text/BitmapFont.h"

#include "stage/text/Utf8.h"

namespace stage
{

BitmapFont::BitmapFont(const Xml& document,
                       const std::function<Ref<Texture>(const std::string& name)>& findPicture)
{
    const auto size = static_cast<float>(document.number("size", 1));
    const auto ascent = static_cast<float>(document.number("ascent"));
    for (const Xml& element : document.children("glyph"))
    {
        const std::string character = element.attribute("char");
        if (character.empty())
            continue;
        std::size_t position = 0;
        // Only the first character of the attribute counts. A later glyph for the same character
        // overwrites the earlier one.
        Glyph& glyph = _glyphs[nextCharacter(character, position)];
        glyph.picture = findPicture(element.attribute("picture"));
        glyph.advance = static_cast<float>(element.number("advance")) / size;
        const Rect& area = glyph.picture->drawn().area;
        const auto x = static_cast<float>(element.number("x")), y = static_cast<float>(element.number("y"));
        // Heights count from the ascent: with size 50, ascent 40, y 10 and area.y 0, the top lies
        // at -0.6.
        glyph.box = {(x + area.x) / size, (y - ascent + area.y) / size, area.width / size,
                     area.height / size};
    }
}

const BitmapFont::Glyph* BitmapFont::find(char32_t character) const
{
    const auto found = _glyphs.find(character);
    return found == _glyphs.end() ? nullptr : &found->second;
}

} // namespace stage

#include "stage/text/BitmapFont.h"

#include "stage/text/Utf8.h"

namespace stage
{

BitmapFont::BitmapFont(const Xml& document,
                       const std::function<Ref<Texture>(const std::string& name)>& picture)
{
    const auto size = static_cast<float>(document.number("size", 1));
    const auto ascent = static_cast<float>(document.number("ascent"));
    for (const Xml& glyph : document.children("glyph"))
    {
        const std::string sign = glyph.attribute("char");
        if (sign.empty())
            continue;
        std::size_t position = 0;
        Letter& letter = _letters[nextLetter(sign, position)];
        letter.picture = picture(glyph.attribute("picture"));
        letter.advance = static_cast<float>(glyph.number("advance")) / size;
        const Rect& area = letter.picture->drawn().area;
        const auto x = static_cast<float>(glyph.number("x")), y = static_cast<float>(glyph.number("y"));
        letter.box = {(x + area.x) / size, (y - ascent + area.y) / size, area.width / size,
                      area.height / size};
    }
}

const BitmapFont::Letter* BitmapFont::find(char32_t letter) const
{
    const auto found = _letters.find(letter);
    return found == _letters.end() ? nullptr : &found->second;
}

} // namespace stage

#pragma once

#include "stage/assets/Texture.h"
#include "stage/base/Geometry.h"
#include "stage/data/Xml.h"

#include <functional>
#include <string>
#include <unordered_map>

namespace stage
{

// Glyphs that are painted pictures, with colours of their own. Private to the stage's text.
class BitmapFont
{
public:
    // `findPicture` returns the picture that the document names.
    BitmapFont(const Xml& document, const std::function<Ref<Texture>(const std::string& name)>& findPicture);

    // In em; the box is relative to the pen on the base line.
    struct Glyph
    {
        Ref<Texture> picture;
        Rect box;
        float advance = 0;
    };
    const Glyph* find(char32_t character) const; // null when there is none

private:
    std::unordered_map<char32_t, Glyph> _glyphs;
};

} // namespace stage

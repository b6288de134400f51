#pragma once

#include "stage/assets/TexturePage.h"
#include "stage/base/Geometry.h"
#include "stage/text/Typeface.h"

#include <unordered_map>
#include <vector>

namespace stage
{

// The letters that were drawn so far, on sheets of graphics memory. A letter is drawn at one of a few sizes,
// a little larger than it is shown, so that it may slide, turn and grow and stay crisp. Private to the
// stage's text.
class GlyphSheets
{
public:
    // `shown`: its size on the screen in pixels; `blur` in em.
    struct Picture
    {
        TexturePage* page = nullptr; // null for a letter without a shape
        Rect pixels;                 // in the page
        Rect box;                    // in em, from the pen on the base line
    };
    const Picture& find(const Typeface& typeface, unsigned glyph, float shown, float blur = 0);
};

} // namespace stage

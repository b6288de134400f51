/*
 * Measures and draws the glyphs of font files with FreeType. read() and open() each fill a Face,
 * which make() checks and wraps in a FontFile. find() and kerning() turn font units into em, so
 * their results hold for every size, while shapeOf() sets a size on the face and draws at it. All
 * open faces share one library and one stroker.
 */
#include "stage/text/FontFile.h"

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_ADVANCES_H
#include FT_GLYPH_H
#include FT_STROKER_H

#include <algorithm>
#include <cmath>

namespace stage
{

namespace
{

// The font library, which all typefaces share.
struct Library
{
    FT_Library handle = nullptr;
    FT_Stroker stroker = nullptr;

    Library()
    {
        FT_Init_FreeType(&handle);
        FT_Stroker_New(handle, &stroker);
    }
    ~Library()
    {
        FT_Stroker_Done(stroker);
        FT_Done_FreeType(handle);
    }
};

std::shared_ptr<Library> library()
{
    // Being weak, this pointer keeps nothing alive: the library closes with its last face, and the
    // next face opens a new one.
    static std::weak_ptr<Library> weakLibrary;
    std::shared_ptr<Library> liveLibrary = weakLibrary.lock();
    if (!liveLibrary)
        weakLibrary = liveLibrary = std::make_shared<Library>();
    return liveLibrary;
}

} // namespace

struct FontFile::Face
{
    std::shared_ptr<Library> library = stage::library();
    std::string content; // of the font file, if it was read whole
    FT_Face handle = nullptr;
    float thickening = 0;
    bool hasKerning = false;

    // The members go only after this body has run, so the handle is closed while its library and
    // its content still exist.
    ~Face()
    {
        if (handle)
            FT_Done_Face(handle);
    }
};

std::unique_ptr<Typeface> FontFile::read(std::string content, float thickening)
{
    auto face = std::make_unique<Face>();
    // FreeType doesn't copy the bytes, so they must stay in the Face, unmoved, for as long as the
    // handle is open.
    face->content = std::move(content);
    FT_New_Memory_Face(face->library->handle, reinterpret_cast<const FT_Byte*>(face->content.data()),
                       static_cast<FT_Long>(face->content.size()), 0, &face->handle);
    return make(std::move(face), thickening);
}

std::unique_ptr<Typeface> FontFile::open(const std::filesystem::path& file, float thickening, int faceIndex)
{
    auto face = std::make_unique<Face>();
    FT_New_Face(face->library->handle, file.string().c_str(), faceIndex, &face->handle);
    return make(std::move(face), thickening);
}

std::unique_ptr<Typeface> FontFile::make(std::unique_ptr<Face> face, float thickening)
{
    // The handle is still null if FreeType couldn't open the font. An em of 0 units would be a
    // divisor in find() and kerning().
    if (!face->handle || !FT_IS_SCALABLE(face->handle) || face->handle->units_per_EM == 0)
        return nullptr;
    face->thickening = thickening;
    face->hasKerning = FT_HAS_KERNING(face->handle);
    return std::unique_ptr<Typeface>(new FontFile(std::move(face)));
}

FontFile::FontFile(std::unique_ptr<Face> face) : _face(std::move(face)) {}

FontFile::~FontFile() = default;

Typeface::Glyph FontFile::find(char32_t character)
{
    // A missing character is stored too, with index 0, so the font is asked just once for each.
    const auto [place, isNew] = _glyphs.try_emplace(character);
    Glyph& glyph = place->second;
    if (isNew)
    {
        const FT_Face face = _face->handle;
        FT_Fixed advance = 0;
        glyph.index = FT_Get_Char_Index(face, character);
        FT_Get_Advance(face, glyph.index, FT_LOAD_NO_SCALE, &advance);
        // An advance of 1200 units in an em of 2000 becomes 0.6 em.
        glyph.advance = static_cast<float>(advance) / face->units_per_EM;
    }
    return glyph;
}

float FontFile::kerning(const Glyph& left, const Glyph& right) const
{
    if (!_face->hasKerning)
        return 0;
    FT_Vector kerning{};
    FT_Get_Kerning(_face->handle, left.index, right.index, FT_KERNING_UNSCALED, &kerning);
    return static_cast<float>(kerning.x) / _face->handle->units_per_EM;
}

Typeface::Shape FontFile::shapeOf(unsigned index, float size) const
{
    Shape shape;
    const FT_Face face = _face->handle;
    // Sizes are in 64ths of a point. At 72 dpi a point is a pixel, so size 16 is passed as 1024.
    FT_Set_Char_Size(face, 0, std::lround(size * 64), 72, 72);
    FT_Glyph glyph = nullptr;
    if (FT_Load_Glyph(face, index, FT_LOAD_NO_HINTING | FT_LOAD_NO_BITMAP) != 0
        || FT_Get_Glyph(face->glyph, &glyph) != 0)
        return shape;
    if (_face->thickening > 0)
    {
        const FT_Stroker stroker = _face->library->stroker;
        // The radius is half the thickening, since the outline grows on both sides of a stroke:
        // 0.028 em at size 100 is 1.4 pixels per side, passed as 90.
        FT_Stroker_Set(stroker, std::lround(_face->thickening * size * 64 / 2), FT_STROKER_LINECAP_ROUND,
                       FT_STROKER_LINEJOIN_ROUND, 0);
        FT_Glyph_StrokeBorder(&glyph, stroker, false, true);
    }
    if (FT_Glyph_To_Bitmap(&glyph, FT_RENDER_MODE_NORMAL, nullptr, true) == 0)
    {
        const auto* bitmapGlyph = reinterpret_cast<FT_BitmapGlyph>(glyph);
        const FT_Bitmap& bitmap = bitmapGlyph->bitmap;
        shape = {.left = bitmapGlyph->left,
                 .top = -bitmapGlyph->top,
                 .width = static_cast<int>(bitmap.width),
                 .height = static_cast<int>(bitmap.rows)};
        for (int row = 0; row < shape.height; ++row)
        {
            // Rows are copied one by one because `pitch` may exceed the width.
            const unsigned char* const line = bitmap.buffer + row * bitmap.pitch;
            shape.alphas.insert(shape.alphas.end(), line, line + shape.width);
        }
    }
    // The calls above replace the glyph when they succeed, so this frees whichever one is left.
    FT_Done_Glyph(glyph);
    return shape;
}

} // namespace stage

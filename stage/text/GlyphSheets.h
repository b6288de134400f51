#pragma once

#include "stage/assets/TexturePage.h"
#include "stage/base/Geometry.h"
#include "stage/text/Typeface.h"

#include <memory>
#include <unordered_map>
#include <vector>

namespace stage
{

// A cache of drawn glyphs, in a few large textures. Each glyph is drawn at one of a few sizes, usually a
// little larger than on the screen, so that it stays crisp while it moves, rotates or grows. Private to the
// stage's text.
class GlyphSheets
{
public:
    struct Picture
    {
        TexturePage* page = nullptr; // null for a glyph without pixels or too large for a sheet
        Rect pixelsInPage;
        Rect box; // in em, from the pen on the base line
    };
    // `pixelSize`: the glyph's size on the screen, in pixels; `blur`: in em.
    Picture find(const Typeface& typeface, unsigned glyphIndex, float pixelSize, float blur = 0);

private:
    static constexpr int SHEET_SIZE = 1024;
    using Alphas = std::vector<std::uint8_t>;

    struct Key
    {
        const Typeface* typeface;
        unsigned glyphIndex;
        int sizeStep;
        int blur;
        bool operator==(const Key&) const = default;
    };
    struct Hash
    {
        std::size_t operator()(const Key& key) const;
    };
    struct Row
    {
        int y, height;
        int usedWidth;
    };
    struct Sheet
    {
        Ref<TexturePage> page;
        std::shared_ptr<Alphas> alphas;
        std::vector<Row> rows;
    };

    Picture draw(const Key& key, float size);
    static Sheet makeSheet();
    // Sets `x` and `y` to free room on the sheet. Returns false when there is none.
    static bool findRoom(Sheet& sheet, int width, int height, int& x, int& y);

    std::unordered_map<Key, Picture, Hash> _pictures;
    std::vector<Sheet> _sheets;
};

} // namespace stage

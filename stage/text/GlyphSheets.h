#pragma once

#include "stage/assets/TexturePage.h"
#include "stage/base/Geometry.h"
#include "stage/text/Typeface.h"

#include <memory>
#include <unordered_map>
#include <vector>

namespace stage
{

// Glyphs that were drawn before, in a few large textures. Each is drawn at one of a few sizes, usually a
// little larger than it shows, so that it stays crisp while it moves, rotates or grows. Private to the
// stage's text.
class GlyphSheets
{
public:
    struct Picture
    {
        TexturePage* page = nullptr; // null for a glyph that isn't drawn
        Rect pixels;                 // in the page
        Rect box;                    // in em, from the pen on the base line
    };
    // `pixelSize`: the glyph's size on the screen, in pixels; `blur`: in em.
    Picture find(const Typeface& typeface, unsigned glyph, float pixelSize, float blur = 0);

private:
    static constexpr int SHEET_SIZE = 1024;
    using Alphas = std::vector<std::uint8_t>;

    struct Key
    {
        const Typeface* typeface;
        unsigned glyph;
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
        int end; // x where its free room begins
    };
    struct Sheet
    {
        Ref<TexturePage> page;
        std::shared_ptr<Alphas> alphas;
        std::vector<Row> rows;
    };

    Picture draw(const Key& key, float size);
    static Sheet makeSheet();
    // Finds room on the sheet; false when there is none.
    static bool place(Sheet& sheet, int width, int height, int& x, int& y);

    std::unordered_map<Key, Picture, Hash> _pictures;
    std::vector<Sheet> _sheets;
};

} // namespace stage

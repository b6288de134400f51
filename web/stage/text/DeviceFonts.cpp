#include "stage/text/DeviceFonts.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdlib>
#include <emscripten.h>
#include <memory>

namespace stage
{

namespace
{

// The width in em.
EM_JS(float, widthOf, (char32_t character), { return Module.glyphs.widthOf(character); });
// Writes left, top, width and height to `box`, and returns the alphas, for the caller to free.
EM_JS(std::uint8_t*, drawGlyph, (char32_t character, float size, int* box), {
    const drawn = Module.glyphs.draw(character, size);
    HEAP32.set([ drawn.left, drawn.top, drawn.width, drawn.height ], box >> 2);
    const address = _malloc(drawn.alphas.length);
    HEAPU8.set(drawn.alphas, address);
    return address;
});

// Draws with the browser's fonts, whose files a page can't read.
class BrowserTypeface : public Typeface
{
public:
    Glyph find(char32_t character) override { return {.index = character, .advance = widthOf(character)}; }
    float kerning(const Glyph&, const Glyph&) const override { return 0; }

private:
    Shape shapeOf(unsigned character, float size) const override
    {
        std::array<int, 4> box{};
        const std::unique_ptr<std::uint8_t, decltype(&std::free)> alphas{
            drawGlyph(character, size, box.data()), &std::free};
        const auto [left, top, width, height] = box;
        return {.left = left,
                .top = top,
                .width = width,
                .height = height,
                .alphas = {alphas.get(), alphas.get() + static_cast<std::ptrdiff_t>(width) * height}};
    }
};

} // namespace

Typeface* DeviceFonts::find(char32_t)
{
    if (_typefaces.empty())
        _typefaces.push_back(std::make_unique<BrowserTypeface>());
    return _typefaces.front().get();
}

std::filesystem::path DeviceFonts::file(const std::string&)
{
    return {};
}

} // namespace stage

/*
 * Holds a text with its style and appended parts, and paints it. Changes to words, size or style
 * drop the layout, which layout() builds again when something measures or paints the text. Each
 * part becomes a span of the layout, and paint() uses a glyph's span to find its colour. The glyph
 * pictures come from the shared sheets, in the resolution that the screen matrix calls for.
 */
#include "stage/text/Text.h"

#include "stage/Stage.h"
#include "stage/draw/Painter.h"
#include "stage/text/TextLayout.h"

#include <algorithm>
#include <cmath>

namespace stage
{

namespace
{

// The offset and the blur are in the text's own units, so the shadow scales and turns with the
// text.
constexpr Point SHADOW_OFFSET = {1.5f, 2.5f};
constexpr float SHADOW_BLUR = 1.3f;
constexpr float SHADOW_ALPHA = 0.55f;
constexpr Color SHADOW_COLOR = SHADE;

// Turns a box in em around the pen into the text's units: with the pen at 50 and size 20, an x of
// 0.1 becomes 52.
Rect placedBox(const Rect& box, const TextLayout::Glyph& glyph, Point offset)
{
    return {glyph.pen.x + offset.x + box.x * glyph.size, glyph.pen.y + offset.y + box.y * glyph.size,
            box.width * glyph.size, box.height * glyph.size};
}

} // namespace

Text::Text(std::string text, TextStyle style) : _text(std::move(text)), _style(std::move(style)) {}

Text::~Text() = default;

void Text::dropLayout()
{
    _layout = nullptr;
    markChanged();
}

void Text::setText(std::string text)
{
    // Equal words aren't enough to stop here: if some were appended, their own looks must go.
    if (text == _text && _parts.empty())
        return;
    _text = std::move(text);
    _parts.clear();
    dropLayout();
}

void Text::setColor(Color color)
{
    // Colours are looked up while painting, so the layout stays valid.
    _style.color = color;
    markChanged();
}

void Text::setSize(float width, float height)
{
    if (width == _style.width && height == _style.height)
        return;
    _style.width = width;
    _style.height = height;
    dropLayout();
}

void Text::setStyle(TextStyle style)
{
    // Appended parts remain. Those without a colour or size of their own follow the new style.
    _style = std::move(style);
    dropLayout();
}

void Text::append(std::string words, Run run)
{
    // The start is a byte offset and must be taken before the words are added.
    _parts.push_back({_text.size(), run});
    _text += words;
    dropLayout();
}

const TextLayout& Text::layout() const
{
    if (!_layout)
    {
        // Span 0 is the text's own style, so part n is span n + 1; paint() relies on this.
        std::vector<TextLayout::Span> spans = {{0, _style.size}};
        for (const auto& [start, run] : _parts)
            spans.push_back({start, run.size.value_or(_style.size)});
        _layout = std::make_unique<TextLayout>(_text, spans, _style, Stage::get().fonts());
    }
    return *_layout;
}

Rect Text::textBounds() const
{
    return layout().textBounds();
}

int Text::lineCount() const
{
    return layout().lineCount();
}

Rect Text::ownBounds() const
{
    const Size size = layout().fieldSize();
    return {0, 0, size.width, size.height};
}

void Text::paint(Painter& painter, const Matrix& toScreen, float alpha)
{
    // The larger of the two axes' scales counts, so a text stretched to double width only is still
    // drawn for 2 pixels per unit.
    const float pixelsPerUnit =
        std::max(std::hypot(toScreen.a, toScreen.b), std::hypot(toScreen.c, toScreen.d));
    // Nothing would show, and GlyphSheets::find() takes the logarithm of the size.
    if (pixelsPerUnit == 0)
        return;
    GlyphSheets& sheets = Stage::get().fonts().sheets();
    const auto draw = [&](const TextLayout::Glyph& glyph, Point offset, float blur, Color color, float alpha)
    {
        const auto [page, pixelsInPage, box] =
            sheets.find(*glyph.typeface, glyph.index, glyph.size * pixelsPerUnit, blur / glyph.size);
        if (page)
            painter.drawQuad(*page, pixelsInPage, placedBox(box, glyph, offset), toScreen, color, alpha);
    };

    const std::vector<TextLayout::Glyph>& glyphs = layout().glyphs();
    // All shadows come before the first letter, so that none falls on a neighbouring letter.
    // Bitmap glyphs cast none.
    if (_style.hasShadow)
        for (const TextLayout::Glyph& glyph : glyphs)
            if (glyph.typeface)
                draw(glyph, SHADOW_OFFSET, SHADOW_BLUR, SHADOW_COLOR, SHADOW_ALPHA * alpha);
    for (const TextLayout::Glyph& glyph : glyphs)
    {
        // A glyph has either a typeface or a bitmap glyph, never both.
        if (glyph.typeface)
        {
            const bool isAppended = glyph.span > 0;
            const Color color =
                isAppended ? _parts[glyph.span - 1].run.color.value_or(_style.color) : _style.color;
            draw(glyph, {}, 0, color, alpha);
        }
        else
            painter.drawUvQuad(glyph.bitmapGlyph->picture->page(), glyph.bitmapGlyph->picture->drawn().part,
                               placedBox(glyph.bitmapGlyph->box, glyph, {}), toScreen,
                               Painter::sameColors(vertexColor(WHITE, alpha)));
    }
}

} // namespace stage

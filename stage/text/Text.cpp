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

constexpr Point SHADOW_OFFSET = {1.5f, 2.5f};
constexpr float SHADOW_BLUR = 1.3f;
constexpr float SHADOW_ALPHA = 0.55f;
constexpr Color SHADOW_COLOR = SHADE;

Rect placed(const Rect& box, const TextLayout::Letter& letter, Point offset)
{
    return {letter.pen.x + offset.x + box.x * letter.size, letter.pen.y + offset.y + box.y * letter.size,
            box.width * letter.size, box.height * letter.size};
}

} // namespace

Text::Text(std::string text, TextStyle style) : _text(std::move(text)), _style(std::move(style)) {}

Text::~Text() = default;

void Text::change()
{
    _layout = nullptr;
    touchUp();
}

void Text::setText(std::string text)
{
    if (text == _text && _parts.empty())
        return;
    _text = std::move(text);
    _parts.clear();
    change();
}

void Text::setColor(Color color)
{
    _style.color = color;
    touchUp();
}

void Text::setSize(float width, float height)
{
    if (width == _style.width && height == _style.height)
        return;
    _style.width = width;
    _style.height = height;
    change();
}

void Text::setStyle(TextStyle style)
{
    _style = std::move(style);
    change();
}

void Text::append(std::string words, Run run)
{
    _parts.push_back({_text.size(), run});
    _text += words;
    change();
}

const TextLayout& Text::layout() const
{
    if (!_layout)
    {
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
    const float pixelsPerUnit =
        std::max(std::hypot(toScreen.a, toScreen.b), std::hypot(toScreen.c, toScreen.d));
    if (pixelsPerUnit == 0)
        return;
    GlyphSheets& sheets = Stage::get().fonts().sheets();
    const auto draw =
        [&](const TextLayout::Letter& letter, Point offset, float blur, Color color, float alpha)
    {
        const auto [page, pixels, box] =
            sheets.find(*letter.typeface, letter.glyph, letter.size * pixelsPerUnit, blur / letter.size);
        if (page)
            painter.quad(*page, pixels, placed(box, letter, offset), toScreen, color, alpha);
    };

    const std::vector<TextLayout::Letter>& letters = layout().letters();
    if (_style.hasShadow)
        for (const TextLayout::Letter& letter : letters)
            if (letter.typeface)
                draw(letter, SHADOW_OFFSET, SHADOW_BLUR, SHADOW_COLOR, SHADOW_ALPHA * alpha);
    for (const TextLayout::Letter& letter : letters)
    {
        if (letter.typeface)
        {
            const bool isPart = letter.span > 0;
            const Color color =
                isPart ? _parts[letter.span - 1].run.color.value_or(_style.color) : _style.color;
            draw(letter, {}, 0, color, alpha);
        }
        else
            painter.texels(letter.painted->picture->page(), letter.painted->picture->drawn().part,
                           placed(letter.painted->box, letter, {}), toScreen,
                           Painter::uniform(vertexColor(WHITE, alpha)));
    }
}

} // namespace stage

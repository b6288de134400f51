#include "stage/text/Text.h"

#include "stage/Stage.h"
#include "stage/text/TextLayout.h"

namespace stage
{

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
        std::vector<TextLayout::Span> spans = {{0, _style.size, _style.isBold}};
        for (const auto& [start, run] : _parts)
            spans.push_back({start, run.size.value_or(_style.size), run.isBold.value_or(_style.isBold)});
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

void Text::paint(Painter& painter, const Matrix& toScreen, float alpha) {}

} // namespace stage

#include "stage/controls/TextInput.h"

#include "stage/Stage.h"
#include "stage/controls/Look.h"
#include "stage/display/SlicedImage.h"
#include "stage/text/Utf8.h"

namespace stage
{

namespace
{

constexpr float AIR = 14;
constexpr float CURSOR_WIDTH = 3;

} // namespace

TextInput::TextInput(float width, float height, TextInputOptions options)
    : _size{width, height}, _options(std::move(options)), _sheet(add<Shape>()), _window(add<Node>())
{
    TextStyle& style = _options.style;
    style.width = 0;
    style.height = height;
    style.alignY = AlignY::MIDDLE;
    if (_options.field)
        addAt(*make<SlicedImage>(_options.field, Insets::all(16), width, height), 0);
    else if (style.color == WHITE)
        style.color = look::INK;

    _window->setClip(Rect{0, 0, width - 2 * AIR, height});
    _window->setX(AIR);
    _shown = _window->add<Text>("", style);
    _cursor = _window->add<Quad>(CURSOR_WIDTH, style.size * 1.2f, look::MAIN_KEY);
    _cursor->setY((height - style.size * 1.2f) / 2);
    refresh();
    // On release, so that a drag that starts here brings no keyboard.
    onTouch(
        [this](const Touch& touch)
        {
            if (touch.ended())
                focus();
        });
}

TextInput::~TextInput()
{
    if (std::exchange(_hasFocus, false) && Stage::exists())
        Stage::get().setTextFocus(nullptr);
}

std::string TextInput::text() const
{
    if (!_options.isPassword)
        return _text;
    std::string dots;
    for (std::size_t i = countLetters(_text); i > 0; --i)
        dots += "•";
    return dots;
}

void TextInput::setText(std::string text)
{
    _text = std::move(text);
    refresh();
}

void TextInput::focus()
{
    if (_hasFocus)
        return;
    Stage::get().setTextFocus(this);
    _hasFocus = true;
    refresh();
}

void TextInput::leave()
{
    if (!_hasFocus)
        return;
    _hasFocus = false;
    Stage::get().setTextFocus(nullptr);
    refresh();
}

void TextInput::type(const std::string& letters)
{
    const std::string before = _text;
    std::size_t count = countLetters(_text);
    for (std::size_t position = 0; position < letters.size();)
    {
        const std::size_t start = position;
        const char32_t letter = nextLetter(letters, position);
        const bool isWanted = letter >= ' ' && letter != 0x7F && !(_options.isEmail && letter == ' ');
        if (isWanted && count < static_cast<std::size_t>(_options.maxLength))
        {
            _text.append(letters, start, position - start);
            ++count;
        }
    }
    change(before);
}

void TextInput::erase()
{
    const std::string before = _text;
    eraseLastLetter(_text);
    change(before);
}

void TextInput::change(const std::string& before)
{
    if (_text == before)
        return;
    refresh();
    if (const auto listener = _onChange)
        listener();
}

void TextInput::pressReturn()
{
    const Ref<TextInput> kept(this);
    leave();
    if (const auto listener = _onReturn)
        listener();
}

void TextInput::refresh()
{
    _sheet->clear();
    if (!_options.field)
        drawSheet();
    if (_hasFocus)
        _sheet->rectLine({1.5f, 1.5f, _size.width - 3, _size.height - 3},
                         {.thickness = 3, .color = look::MAIN_KEY}, Radii::all(11));

    const bool isPrompt = _text.empty() && !_hasFocus;
    _shown->setText(isPrompt ? _options.prompt : text());
    _shown->setAlpha(isPrompt ? 0.5f : 1);

    // While it is written, the end of a long line stays in sight.
    const float width = _text.empty() ? 0 : _shown->width();
    const float room = _size.width - 2 * AIR - CURSOR_WIDTH - 2;
    _shown->setX(_hasFocus ? std::min(0.f, room - width) : 0);
    _cursor->setX(_shown->x() + width + 2);
    _cursor->setVisible(_hasFocus);
}

// Pressed into the ground: the shade lies along its upper edge.
void TextInput::drawSheet()
{
    const Rect field = {0, 0, _size.width, _size.height};
    const Rect paper = {2, 3, _size.width - 4, _size.height - 5};
    _sheet->rect(field, {.color = SHADE, .alpha = 0.45f, .toColor = LIGHT, .toAlpha = 0.35f}, Radii::all(12));
    _sheet->rect(paper, {.color = look::mixed(LIGHT, SHADE, 0.12f), .toColor = LIGHT}, Radii::all(10));
}

} // namespace stage

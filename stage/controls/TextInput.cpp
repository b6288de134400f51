/*
 * Edits one line of UTF-8 text. Typed characters and keys arrive through the TextFocus interface
 * and change `_text` and the byte position `_position`; refresh() then derives the picture from
 * these and `_hasFocus`, so it has to follow a change to them. New text from type() and write()
 * passes the filter in accepted(), whereas setText() takes its text as it is. The focus is settled
 * with the stage: focus() registers the field, leave() and the destructor withdraw it.
 */
#include "stage/controls/TextInput.h"

#include "stage/Stage.h"
#include "stage/controls/Look.h"
#include "stage/display/SlicedImage.h"
#include "stage/text/Utf8.h"

#include <algorithm>

namespace stage
{

namespace
{

constexpr float PADDING = 14;
constexpr float CURSOR_WIDTH = 3;

void findFields(Node& node, std::vector<TextInput*>& fields)
{
    if (auto* const field = dynamic_cast<TextInput*>(&node))
    {
        // A field counts as reachable if a finger on its middle would hit the field or something
        // inside it, so covered ones drop out.
        const Point middle = field->boundsIn(Stage::get().root()).center();
        const Node* const touched = Stage::get().root().hit(middle);
        if (touched && field->contains(*touched))
            fields.push_back(field);
    }
    else
        for (const Ref<Node>& child : node.children())
            findFields(*child, fields);
}

} // namespace

TextInput::TextInput(float width, float height, TextInputOptions options)
    : _size{width, height}, _options(std::move(options)), _sheet(add<Shape>()), _line(add<Node>())
{
    TextStyle& style = _options.style;
    style.width = 0;
    style.height = height;
    style.alignY = AlignY::MIDDLE;
    if (_options.fieldPicture)
        addAt(*make<SlicedImage>(_options.fieldPicture, Insets::all(16), width, height), 0);
    else if (style.color == WHITE)
        style.color = look::INK_COLOR;

    _line->setClip(Rect{0, 0, width - 2 * PADDING, height});
    _line->setX(PADDING);
    _shownText = _line->add<Text>("", style);
    _cursor = _line->add<Quad>(CURSOR_WIDTH, style.size * 1.2f, look::MAIN_KEY_COLOR);
    _cursor->setY((height - style.size * 1.2f) / 2);
    refresh();
    // Takes the focus on release, so that a drag that starts here brings no keyboard.
    onTouch(
        [this](const Touch& touch)
        {
            if (touch.ended())
                focus();
        });
}

TextInput::~TextInput()
{
    // Keeps the stage from holding a pointer to a destroyed field. The stage itself may be gone
    // before the field is.
    if (std::exchange(_hasFocus, false) && Stage::exists())
        Stage::get().setTextFocus(nullptr);
}

std::vector<TextInput*> TextInput::reachableFields()
{
    std::vector<TextInput*> fields;
    findFields(Stage::get().root(), fields);
    return fields;
}

std::string TextInput::text() const
{
    return asShown(_text);
}

std::string TextInput::asShown(const std::string& text) const
{
    if (!_options.isPassword)
        return text;
    std::string dots;
    // One dot for each character, not for each byte, so that the prefix measured in refresh()
    // matches the cursor's place.
    for (std::size_t i = countCharacters(text); i > 0; --i)
        dots += "•";
    return dots;
}

void TextInput::setText(std::string text)
{
    _text = std::move(text);
    moveCursor(_text.size());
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
    // Cleared first, so that a call of leave() from within setTextFocus() would end at once.
    _hasFocus = false;
    Stage::get().setTextFocus(nullptr);
    refresh();
}

std::string TextInput::accepted(const std::string& characters, std::size_t fieldLength) const
{
    std::string result;
    for (std::size_t position = 0; position < characters.size();)
    {
        const std::size_t start = position;
        const char32_t character = nextCharacter(characters, position);
        const bool isWanted =
            character >= ' ' && character != 0x7F && !(_options.isEmail && character == ' ');
        // The limit counts characters, not bytes. With 62 in the field and a limit of 64, "abcd"
        // adds only "ab".
        if (isWanted && fieldLength < static_cast<std::size_t>(_options.maxLength))
        {
            result.append(characters, start, position - start);
            ++fieldLength;
        }
    }
    return result;
}

void TextInput::type(const std::string& characters)
{
    const std::string typed = accepted(characters, countCharacters(_text));
    changeText(std::string(_text).insert(_position, typed), _position + typed.size());
}

void TextInput::write(const std::string& text, int countAfterCursor)
{
    _text = accepted(text, 0);
    // Steps back by whole characters of the accepted text: "hello" with a count of 2 puts the
    // cursor at 3.
    std::size_t position = _text.size();
    for (; countAfterCursor > 0; --countAfterCursor)
        position = characterBefore(_text, position);
    moveCursor(position);
}

void TextInput::press(TextKey key)
{
    // Both neighbours are byte positions: in "aéb" with the cursor at 3, before the b, they are 1
    // and 4. At the end of the text the next position stays put, so that DELETE removes nothing.
    const std::size_t previousPosition = characterBefore(_text, _position);
    std::size_t nextPosition = _position;
    if (nextPosition < _text.size())
        nextCharacter(_text, nextPosition);
    switch (key)
    {
    case TextKey::RETURN:
        return pressReturn();
    case TextKey::ERASE:
        return changeText(std::string(_text).erase(previousPosition, _position - previousPosition),
                          previousPosition);
    case TextKey::DELETE:
        return changeText(std::string(_text).erase(_position, nextPosition - _position), _position);
    case TextKey::LEFT:
        return moveCursor(previousPosition);
    case TextKey::RIGHT:
        return moveCursor(nextPosition);
    case TextKey::START:
        return moveCursor(0);
    case TextKey::END:
        return moveCursor(_text.size());
    case TextKey::NEXT_FIELD:
        return moveFocus(1);
    case TextKey::PREVIOUS_FIELD:
        return moveFocus(-1);
    }
}

void TextInput::moveCursor(std::size_t position)
{
    _position = position;
    refresh();
}

void TextInput::changeText(std::string text, std::size_t cursorPosition)
{
    // Also met when all typed characters were refused or there was nothing to erase.
    if (text == _text)
        return;
    _text = std::move(text);
    moveCursor(cursorPosition);
}

void TextInput::pressReturn()
{
    // The listener may remove the field or set another listener, so the field is held and the
    // listener copied. Leaving comes first, so that the listener can pass the focus on.
    const Ref<TextInput> keptAlive(this);
    leave();
    if (const auto listener = _onReturn)
        listener();
}

void TextInput::moveFocus(int direction)
{
    const std::vector<TextInput*> fields = reachableFields();
    const auto self = std::ranges::find(fields, this);
    if (self == fields.end())
        return;
    const auto fieldCount = static_cast<int>(fields.size());
    // Wraps around at both ends: of three fields, -1 from the first gives (0 - 1 + 3) % 3 = 2, the
    // last.
    fields[(self - fields.begin() + direction + fieldCount) % fieldCount]->focus();
}

void TextInput::refresh()
{
    _sheet->clear();
    if (!_options.fieldPicture)
        drawSheet();
    if (_hasFocus)
        _sheet->rectLine({1.5f, 1.5f, _size.width - 3, _size.height - 3},
                         {.thickness = 3, .color = look::MAIN_KEY_COLOR}, Radii::all(11));

    const bool showsPrompt = _text.empty() && !_hasFocus;
    _shownText->setText(showsPrompt ? _options.prompt : text());
    _shownText->setAlpha(showsPrompt ? 0.5f : 1);

    // While a long line is written, the part with the cursor stays in sight.
    const auto widthOf = [this](const std::string& text)
    { return text.empty() ? 0 : make<Text>(asShown(text), _shownText->style())->width(); };
    const float width = widthOf(_text), cursorX = widthOf(_text.substr(0, _position));
    const float visibleWidth = _size.width - 2 * PADDING - CURSOR_WIDTH - 2;
    // Moves the text only as far as the cursor needs. A field of 300 units shows 267 of text; with
    // the cursor at 400, x must lie between -400 and -133, so a text at 0 goes to -133. The bounds
    // are in order only if the field is at least 33 units wide.
    const float x = std::clamp(_shownText->x(), -cursorX, visibleWidth - cursorX);
    // After erasing, this pulls a long text right again, so that no gap stays at its end. Without
    // focus, the start is shown.
    _shownText->setX(_hasFocus ? std::clamp(x, std::min(0.f, visibleWidth - width), 0.f) : 0);
    _cursor->setX(_shownText->x() + cursorX + (_position < _text.size() ? -1 : 2));
    _cursor->setVisible(_hasFocus);
}

// Draws the field as if pressed into the ground: the shade lies along its upper edge.
void TextInput::drawSheet()
{
    const Rect field = {0, 0, _size.width, _size.height};
    // Inset by 3 units at the top and 2 at the other sides, so that the shaded rim is widest
    // above.
    const Rect paper = {2, 3, _size.width - 4, _size.height - 5};
    _sheet->rect(field, {.color = SHADE, .alpha = 0.45f, .toColor = LIGHT, .toAlpha = 0.35f}, Radii::all(12));
    _sheet->rect(paper, {.color = look::mixed(LIGHT, SHADE, 0.12f), .toColor = LIGHT}, Radii::all(10));
}

} // namespace stage

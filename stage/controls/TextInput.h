#pragma once

#include "stage/assets/Texture.h"
#include "stage/controls/TextFocus.h"
#include "stage/display/Quad.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

#include <functional>
#include <vector>

namespace stage
{

struct TextInputOptions
{
    std::string prompt; // shown while the field is empty and has no focus
    int maxLength = 64; // characters
    bool isPassword = false;
    bool isEmail = false;
    TextStyle style; // on the light sheet, white is replaced by dark ink
    // A picture of a dark field, in place of the light sheet. Its outer 16 units at each side aren't
    // stretched.
    Ref<Texture> fieldPicture = {};
};

// A field for one line of text. Touching it brings the keyboard up; Return, or a touch elsewhere, ends the
// writing. The Tab key leads to the next field.
class TextInput : public Node, private TextFocus
{
public:
    TextInput(float width, float height, TextInputOptions options = {});
    ~TextInput() override;

    // Returns all fields that a finger could reach now, in the order of the display tree.
    static std::vector<TextInput*> reachableFields();

    const std::string& value() const { return _text; } // what has been written
    std::string text() const override;                 // the value, but dots for a password
    void setText(std::string text);
    // Replaces the text, leaving out characters that the field refuses. The cursor is placed
    // `countAfterCursor` characters before the end.
    void write(const std::string& text, int countAfterCursor);
    const TextInputOptions& options() const { return _options; }
    bool hasFocus() const { return _hasFocus; }
    void focus();
    void leave() override;
    void onReturn(std::function<void()> listener) { _onReturn = std::move(listener); }

protected:
    Rect ownBounds() const override { return {0, 0, _size.width, _size.height}; }

private:
    void type(const std::string& characters) override;
    void press(TextKey key) override;
    const Node& field() const override { return *this; }
    void moveCursor(std::size_t position);
    void changeText(std::string text, std::size_t cursorPosition);
    void pressReturn();
    void moveFocus(int direction); // 1: to the next field, -1: to the one before
    std::string accepted(const std::string& characters, std::size_t fieldLength) const;
    std::string asShown(const std::string& text) const;
    void refresh();
    void drawSheet();

    Size _size;
    TextInputOptions _options;
    std::string _text;
    std::size_t _position = 0; // the cursor's, in bytes from the start of `_text`
    bool _hasFocus = false;
    Ref<Shape> _sheet;
    Ref<Node> _line; // holds text and cursor; cuts off what is too long for the field
    Ref<Text> _shownText;
    Ref<Quad> _cursor;
    std::function<void()> _onReturn;
};

} // namespace stage

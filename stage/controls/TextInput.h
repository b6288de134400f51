#pragma once

#include "stage/display/Node.h"
#include "stage/text/Text.h"

#include <functional>

namespace stage
{

struct TextInputOptions
{
    std::string prompt; // shown while it is empty
    int maxLength = 64; // letters
    bool isPassword = false;
    bool isEmail = false;
    TextStyle style;
};

// A line to write in. Touching it brings the keyboard up; Return, or a touch elsewhere, ends it.
class TextInput : public Node
{
public:
    TextInput(float width, float height, TextInputOptions options = {});

    std::string text() const override { return _text; }
    void setText(std::string text);
    bool hasFocus() const { return _hasFocus; }
    void focus();
    void leave();
    void onChange(std::function<void()> listener) { _onChange = std::move(listener); }
    void onReturn(std::function<void()> listener) { _onReturn = std::move(listener); }

protected:
    Rect ownBounds() const override { return {0, 0, _size.width, _size.height}; }

private:
    friend class Stage;
    void type(const std::string& letters);
    void erase();
    void refresh();

    Size _size;
    TextInputOptions _options;
    std::string _text;
    bool _hasFocus = false;
    Ref<Text> _shown;
    Ref<Node> _cursor;
    std::function<void()> _onChange;
    std::function<void()> _onReturn;
};

} // namespace stage

#pragma once

#include "stage/display/Node.h"

#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace stage
{

class TextLayout;

enum class Align
{
    LEFT,
    CENTER,
    RIGHT
};
enum class AlignY
{
    TOP,
    MIDDLE,
    BOTTOM
};

// How a text is set. A width or height of 0 makes the field as wide or high as the text. Lines wrap at
// `width`, except in a field too low for two of them.
struct TextStyle
{
    float size = 24;
    Color color = WHITE;
    float width = 0;
    float height = 0;
    Align align = Align::LEFT;
    AlignY alignY = AlignY::TOP;
    // "_sans", the usual typeface, or the name under which a bitmap font was registered.
    std::string font = "_sans";
    bool hasShadow = false; // a soft one, for white text on colour
    float lineSpacing = 0;
    bool shrinksToFit = false; // makes a text smaller that doesn't fit its field
};

// Written words. Sizes are in stage units. Letters are drawn for the device's real pixels, so scaled ones are
// crisp, too. A text can be measured before it is on the stage. Spaces are kept as they are written.
class Text : public Node
{
public:
    explicit Text(std::string text, TextStyle style = {});
    ~Text() override;

    std::string text() const override { return _text; }
    void setText(std::string text);
    void setColor(Color color);
    void setSize(float width, float height) override; // the field's size
    const TextStyle& style() const { return _style; }
    void setStyle(TextStyle style);

    // How an appended part differs from the text's style.
    struct Run
    {
        std::optional<Color> color;
        std::optional<float> size;
    };
    // Appends words in a look of their own: text->append("1240", {.color = 0xFFFF00});
    void append(std::string words, Run run = {});

    // The box around the lines of text, within the field.
    Rect textBounds() const;
    int lineCount() const;

protected:
    Size size() const override { return {_style.width, _style.height}; }
    Rect ownBounds() const override;
    void paint(Painter& painter, const Matrix& toScreen, float alpha) override;

private:
    struct Part
    {
        std::size_t start = 0;
        Run run;
    };
    const TextLayout& layout() const;
    void dropLayout();

    std::string _text;
    TextStyle _style;
    std::vector<Part> _parts;
    mutable std::unique_ptr<TextLayout> _layout; // null until it is asked for
};

} // namespace stage

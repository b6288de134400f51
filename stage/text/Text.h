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

// How a text is set. A width of 0 fits the field to the text; with a width and no height, lines wrap and the
// height fits. With a width and a height, the text is placed in the field.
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

// Written words. Sizes are in stage units and the letters crisp at the device's real pixels, also when
// scaled. A text can be measured before it is on the stage. Spaces are kept as they are written.
class Text : public Node
{
public:
    explicit Text(std::string text, TextStyle style = {});
    ~Text() override;

    std::string text() const override { return _text; }
    void setText(std::string text);
    void setColor(Color color);
    void setSize(float width, float height) override; // of the field
    const TextStyle& style() const { return _style; }
    void setStyle(TextStyle style);

    // What differs from the style in a part of the text.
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

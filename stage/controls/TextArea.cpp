/*
 * Makes a scroller whose one item is a text, laid out in the window's width less the padding.
 */
#include "stage/controls/TextArea.h"

namespace stage
{

namespace
{

constexpr float PADDING = 14;

}

TextArea::TextArea(float width, float height, std::string text, TextStyle style)
    : Scroller(width, height, {.padding = PADDING})
{
    style.width = width - 2 * PADDING;
    style.height = 0;
    _words = make<Text>(std::move(text), style);
    addItem(_words);
}

void TextArea::setText(std::string text)
{
    _words->setText(std::move(text));
    // The new text may differ in height, on which the scroll range depends.
    arrange();
    scrollTo(0);
}

} // namespace stage

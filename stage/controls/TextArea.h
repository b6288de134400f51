#pragma once

#include "stage/controls/Scroller.h"
#include "stage/text/Text.h"

namespace stage
{

// A longer text that is read by scrolling.
class TextArea : public Scroller
{
public:
    TextArea(float width, float height, std::string text, TextStyle style = {});

    std::string text() const override { return _words->text(); }
    void setText(std::string text);

private:
    Ref<Text> _words;
};

} // namespace stage

#pragma once

#include "app/model/UpperCase.h"
#include "stage/display/Image.h"
#include "stage/text/Text.h"

namespace observation
{

// A word as a row of cells, a letter in each. Positioned by its centre; its name is the word.
class WordBlock : public stage::Node
{
public:
    WordBlock(const stage::Ref<stage::Texture>& cellPicture, const std::string& word, stage::TextStyle style)
    {
        setName(word);
        style.width = cellPicture->width();
        style.height = cellPicture->height();
        style.align = stage::Align::CENTER;
        style.alignY = stage::AlignY::MIDDLE;
        float x = 0;
        for (const char letter : upperCase(word))
        {
            add<stage::Image>(cellPicture)->setX(x);
            add<stage::Text>(std::string{letter}, style)->setX(x);
            x += cellPicture->width();
        }
        alignPivot();
    }
};

} // namespace observation

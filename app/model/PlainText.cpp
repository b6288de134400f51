#include "app/model/PlainText.h"

#include "stage/text/Utf8.h"

std::string plainText(const std::string& text, std::size_t mostLetters)
{
    std::string plain;
    std::size_t count = 0;
    for (std::size_t position = 0; position < text.size() && count < mostLetters;)
    {
        const std::size_t start = position;
        const char32_t letter = stage::nextLetter(text, position);
        if (letter < 0x20 || (letter >= 0x7F && letter < 0xA0))
            continue;
        plain.append(text, start, position - start);
        ++count;
    }
    return plain;
}

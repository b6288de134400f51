#include "app/model/PlainText.h"

#include "stage/text/Utf8.h"

std::string plainText(const std::string& text, std::size_t maxCharacters)
{
    std::string plain;
    std::size_t count = 0;
    for (std::size_t position = 0; position < text.size() && count < maxCharacters;)
    {
        const std::size_t start = position;
        const char32_t character = stage::nextCharacter(text, position);
        if (character < 0x20 || (character >= 0x7F && character < 0xA0))
            continue;
        plain.append(text, start, position - start);
        ++count;
    }
    return plain;
}

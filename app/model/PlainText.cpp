/*
 * Drops control characters from a text and limits its length in characters, not bytes, by copying
 * the bytes of one decoded character at a time.
 */
#include "app/model/PlainText.h"

#include "stage/text/Utf8.h"

std::string plainText(const std::string& text, std::size_t maxCharacters)
{
    std::string result;
    std::size_t characterCount = 0;
    for (std::size_t position = 0; position < text.size() && characterCount < maxCharacters;)
    {
        const std::size_t start = position;
        const char32_t character = stage::nextCharacter(text, position);
        // Line breaks and tabs go too, without a space in their place, and don't count towards the
        // limit.
        if (character < 0x20 || (character >= 0x7F && character < 0xA0))
            continue;
        result.append(text, start, position - start);
        ++characterCount;
    }
    return result;
}

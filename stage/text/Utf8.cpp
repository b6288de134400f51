/*
 * Decodes UTF-8 character by character; nextCharacter() takes at least one byte even from bad
 * input, so a loop over a text comes to its end.
 */
#include "stage/text/Utf8.h"

namespace stage
{

namespace
{

bool isContinuation(char byte)
{
    return (byte & 0xC0) == 0x80;
}

} // namespace

char32_t nextCharacter(std::string_view text, std::size_t& position)
{
    constexpr char32_t UNREADABLE = 0xFFFD;
    constexpr char32_t SMALLEST_BY_LENGTH[] = {0, 0, 0x80, 0x800, 0x10000};

    const auto first = static_cast<unsigned char>(text[position++]);
    if (first < 0x80)
        return first;
    const int length = first >= 0xF8 ? 0 : first >= 0xF0 ? 4 : first >= 0xE0 ? 3 : first >= 0xC0 ? 2 : 0;
    if (length == 0)
        return UNREADABLE;
    // Keeps the payload bits of the first byte: for C3 A9, 0xC3 & 0x1F is 3, and 3 << 6 | 0x29
    // gives U+00E9.
    char32_t character = first & (0x7F >> length);
    for (int i = 1; i < length; ++i)
    {
        // The byte that doesn't fit stays unread, so the next call starts with it.
        if (position == text.size() || !isContinuation(text[position]))
            return UNREADABLE;
        character = character << 6 | (text[position++] & 0x3F);
    }
    // Refuses surrogates, and characters written in more bytes than they need, such as C0 80 for
    // 0.
    const bool isCharacter = character >= SMALLEST_BY_LENGTH[length] && character <= 0x10FFFF
        && (character < 0xD800 || character > 0xDFFF);
    return isCharacter ? character : UNREADABLE;
}

std::size_t characterBefore(std::string_view text, std::size_t position)
{
    while (position > 0 && isContinuation(text[--position]))
        ;
    return position;
}

std::size_t countCharacters(std::string_view text)
{
    std::size_t count = 0;
    for (std::size_t position = 0; position < text.size(); ++count)
        nextCharacter(text, position);
    return count;
}

} // namespace stage

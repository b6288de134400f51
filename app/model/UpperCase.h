/*
 * Converts byte by byte; the unsigned cast keeps toupper's argument in its valid range.
 */
#pragma once

#include <cctype>
#include <string>

// Changes English letters only.
inline std::string upperCase(std::string text)
{
    for (char& letter : text)
        letter = static_cast<char>(std::toupper(static_cast<unsigned char>(letter)));
    return text;
}

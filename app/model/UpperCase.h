#pragma once

#include <cctype>
#include <string>

// "SPACE PERCEPTION". Letters beyond those of English stay as they are.
inline std::string upperCase(std::string text)
{
    for (char& letter : text)
        letter = static_cast<char>(std::toupper(static_cast<unsigned char>(letter)));
    return text;
}

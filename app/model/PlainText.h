#pragma once

#include <string>

// What somebody else wrote, without control characters such as line breaks, and cut off after `maxCharacters`
// characters.
std::string plainText(const std::string& text, std::size_t maxCharacters = std::string::npos);

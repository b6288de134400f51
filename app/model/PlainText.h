#pragma once

#include <string>

// What somebody else wrote, as one line of plain text: without control characters, and cut off after
// `maxCharacters` characters.
std::string plainText(const std::string& text, std::size_t maxCharacters = std::string::npos);

#pragma once

#include <string>

// What somebody else wrote, as one line of plain letters: without control characters, and cut off where it is
// longer than it has reason to be.
std::string plainText(const std::string& text, std::size_t mostLetters = std::string::npos);

#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace stage
{

// Numbers are read and written with a decimal point, whatever the device's language.

// The shortest text that reads back as the same number; whole numbers up to 2^53 without an exponent.
std::string numberText(double value);

// Reads "-1.5" or "0xF0E0D0", also with white space around. Nothing when the text is no finite number.
std::optional<double> readNumber(std::string_view text);

// Drops the fraction and clamps to the int range.
int wholeNumber(double value);

} // namespace stage

/*
 * Converts between numbers and text with from_chars() and to_chars(), which ignore the locale, and
 * brings doubles into the int range.
 */
#include "stage/data/NumberText.h"

#include <charconv>
#include <cmath>
#include <cstdint>
#include <limits>

namespace stage
{

std::string numberText(double value)
{
    constexpr double LARGEST_EXACT_INTEGER = 9007199254740992; // 2^53
    char text[32];
    // The detour by an integer keeps 1e15 from being written as "1e+15". NaN and infinity fail
    // this test and go to the other branch.
    const bool isWhole = std::abs(value) <= LARGEST_EXACT_INTEGER && value == std::trunc(value);
    const auto [end, error] = isWhole
        ? std::to_chars(text, text + sizeof text, static_cast<std::int64_t>(value))
        : std::to_chars(text, text + sizeof text, value);
    return {text, end};
}

std::optional<double> readNumber(std::string_view text)
{
    constexpr std::string_view WHITESPACE = " \t\r\n";
    const auto first = text.find_first_not_of(WHITESPACE);
    if (first == std::string_view::npos)
        return {};
    text = text.substr(first, text.find_last_not_of(WHITESPACE) - first + 1);

    const char* const end = text.data() + text.size();
    // from_chars() doesn't take the prefix itself. Values above 0xFFFFFFFF give nothing.
    if (text.starts_with("0x") || text.starts_with("0X"))
    {
        std::uint32_t value = 0;
        const auto [rest, error] = std::from_chars(text.data() + 2, end, value, 16);
        return error == std::errc{} && rest == end ? std::optional<double>(value) : std::nullopt;
    }
    double value = 0;
    // from_chars() refuses a plus sign, so it is skipped. `rest` must reach the end, so "12px"
    // gives nothing.
    const auto [rest, error] = std::from_chars(text.data() + text.starts_with('+'), end, value);
    return error == std::errc{} && rest == end && std::isfinite(value) ? std::optional(value) : std::nullopt;
}

int wholeNumber(double value)
{
    if (std::isnan(value))
        return 0;
    // Converting a double outside the int range is undefined, so it is clamped first: 1e12 gives
    // 2147483647, and -2.9 gives -2.
    constexpr double LOWEST = std::numeric_limits<int>::min(), HIGHEST = std::numeric_limits<int>::max();
    return static_cast<int>(value < LOWEST ? LOWEST : value > HIGHEST ? HIGHEST : value);
}

} // namespace stage

/*
 * Rounds a number to a whole one and puts the language's separator between groups of three digits.
 */
#include "app/model/Numbers.h"

namespace
{

const char* thousandsSeparatorOf(std::string_view language)
{
    constexpr std::string_view DOT_LANGUAGES = "da de el es hr id it nl pt ro sl sr tr vi",
                               SPACE_LANGUAGES = "bg cs et fi fr hu lt lv nb no pl ru sk sv uk";
    // Only the first two letters count, so "de-AT" is treated as "de".
    const std::string_view name = language.substr(0, 2);
    const auto isIn = [name](std::string_view names)
    { return !name.empty() && names.find(name) != names.npos; };
    return isIn(DOT_LANGUAGES) ? "." : isIn(SPACE_LANGUAGES) ? "\u00A0" : ",";
}

} // namespace

std::string groupedText(double value, std::string_view language)
{
    const std::string digits = std::to_string(std::llround(std::abs(value)));
    // Looks at the rounded digits, so -0.4 becomes "0" and not "-0".
    std::string text = value < 0 && digits != "0" ? "-" : "";
    for (std::size_t i = 0; i < digits.size(); ++i)
    {
        // Groups are counted from the right: in 12345, three digits remain at index 2, which gives
        // 12,345.
        if (i > 0 && (digits.size() - i) % 3 == 0)
            text += thousandsSeparatorOf(language);
        text += digits[i];
    }
    return text;
}

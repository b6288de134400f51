/*
 * Turns a date into text by looking up the language's pattern in a small table and handing it to
 * strftime(). A language that no row matches gets the year-first default.
 */
#include "app/model/DateText.h"

#include <ctime>
#include <sstream>

namespace
{

struct Format
{
    const char* languages; // codes like "en-US", or only their first letters
    const char *dateFormat, *timeFormat;
};
// The first match wins, so "en-US" has to stand before the row with "en", which would match it
// too.
constexpr Format FORMATS[] = {
    {"en-US", "%-m/%-d/%y", "%-I:%M %p"},
    {"cs da de fi nb no pl ru sk tr uk", "%d.%m.%Y", "%H:%M"},
    {"el en es fr id it pt vi", "%d/%m/%Y", "%H:%M"},
    {"ja zh", "%Y/%m/%d", "%H:%M"},
};
constexpr Format DEFAULT_FORMAT = {"", "%Y-%m-%d", "%H:%M"};

const Format& formatOf(const std::string& language)
{
    for (const Format& format : FORMATS)
    {
        std::istringstream names(format.languages);
        for (std::string name; names >> name;)
            if (language.starts_with(name))
                return format;
    }
    return DEFAULT_FORMAT;
}

std::string formatted(const stage::Date& date, const char* format)
{
    // Counts years from 1900 and months from 0. The weekday isn't filled in, so a format mustn't
    // ask for it.
    std::tm parts{};
    parts.tm_year = date.year - 1900;
    parts.tm_mon = date.month - 1;
    parts.tm_mday = date.day;
    parts.tm_hour = date.hour;
    parts.tm_min = date.minute;
    char text[64];
    // A text that doesn't fit gives length 0, hence an empty string.
    return {text, std::strftime(text, sizeof text, format, &parts)};
}

} // namespace

std::string shortDateText(const stage::Date& date, const std::string& language)
{
    return formatted(date, formatOf(language).dateFormat);
}

std::string shortTimeText(const stage::Date& date, const std::string& language)
{
    return formatted(date, formatOf(language).timeFormat);
}

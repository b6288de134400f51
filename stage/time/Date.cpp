/*
 * Converts between calendar fields, the system's clock and text. Moments counted since 1970 become
 * local time in localDate(); from then on the fields are plain numbers, which toSeconds() counts
 * as if they were UTC. So weekday() and plusSeconds() know no time zone or daylight saving, and
 * their days have 24 hours.
 */
#include "stage/time/Date.h"

#include <algorithm>
#include <charconv>
#include <chrono>
#include <ctime>

namespace stage
{

namespace
{

std::chrono::sys_seconds toSeconds(const Date& date)
{
    using namespace std::chrono;
    const sys_days day = year{date.year} / month(date.month) / date.day;
    return day + hours{date.hour} + minutes{date.minute} + seconds{date.second};
}

Date localDate(std::time_t moment)
{
    std::tm local{};
    localtime_r(&moment, &local);
    return {local.tm_year + 1900, local.tm_mon + 1, local.tm_mday, local.tm_hour, local.tm_min, local.tm_sec};
}

// Takes the next number out of `text`, with the one separator before it.
int takeNumber(std::string_view& text, int fallback)
{
    // Drops one separator, so that the "-" in "2021-03" isn't read as a minus sign.
    if (!text.empty() && (text.front() < '0' || text.front() > '9'))
        text.remove_prefix(1);
    int number = fallback;
    const char* end = text.data() + text.size();
    // Without digits, from_chars() leaves `number` at the fallback and consumes nothing.
    text.remove_prefix(std::from_chars(text.data(), end, number).ptr - text.data());
    return number;
}

} // namespace

Date Date::now()
{
    return localDate(std::time(nullptr));
}

Date Date::fromMilliseconds(double sinceEpoch)
{
    constexpr double MAX_MILLISECONDS = 1e14; // some 3,000 years
    // Limited before the cast, since converting a double beyond the range of time_t is undefined.
    return localDate(
        static_cast<std::time_t>(std::clamp(sinceEpoch, -MAX_MILLISECONDS, MAX_MILLISECONDS) / 1000));
}

Date Date::parse(std::string_view text)
{
    Date date;
    date.year = takeNumber(text, date.year);
    date.month = std::clamp(takeNumber(text, 1), 1, 12);
    // Needs the year and month from above: 2021-02-31 becomes February 28.
    date.day = std::clamp(takeNumber(text, 1), 1, daysInMonth(date.year, date.month));
    // A missing time reads as midnight, not as the struct's default of 12:00.
    date.hour = std::clamp(takeNumber(text, 0), 0, 23);
    date.minute = std::clamp(takeNumber(text, 0), 0, 59);
    date.second = std::clamp(takeNumber(text, 0), 0, 59);
    return date;
}

int Date::weekday() const
{
    // Rounds down, so that moments before 1970 fall on their own day too: 1969-12-31 12:00 belongs
    // to day -1, not 0.
    const auto day = std::chrono::floor<std::chrono::days>(toSeconds(*this));
    return static_cast<int>(std::chrono::weekday{day}.c_encoding());
}

int Date::daysInMonth(int year, int month)
{
    const std::chrono::year_month_day_last last = std::chrono::year{year} / month / std::chrono::last;
    return static_cast<int>(static_cast<unsigned>(last.day()));
}

Date Date::plusSeconds(long long seconds) const
{
    using namespace std::chrono;
    const sys_seconds moment = toSeconds(*this) + std::chrono::seconds{seconds};
    const sys_days day = floor<days>(moment);
    const year_month_day date{day};
    const hh_mm_ss timeOfDay{moment - day};
    return {static_cast<int>(date.year()),
            static_cast<int>(static_cast<unsigned>(date.month())),
            static_cast<int>(static_cast<unsigned>(date.day())),
            static_cast<int>(timeOfDay.hours().count()),
            static_cast<int>(timeOfDay.minutes().count()),
            static_cast<int>(timeOfDay.seconds().count())};
}

Date Date::monthBefore() const
{
    // The fields left out take their defaults: day 1, at 12:00.
    return month == 1 ? Date{year - 1, 12} : Date{year, month - 1};
}

std::string Date::dayText() const
{
    return std::to_string(year) + "-" + std::to_string(month) + "-" + std::to_string(day);
}

} // namespace stage

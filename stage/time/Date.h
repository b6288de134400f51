#pragma once

#include <compare>
#include <string>
#include <string_view>

namespace stage
{

// A day and a time of the calendar, as the player's clock shows them.
struct Date
{
    int year = 2021;
    int month = 1; // from 1
    int day = 1;
    int hour = 12;
    int minute = 0;
    int second = 0;

    static Date now();
    static Date fromMilliseconds(double sinceEpoch); // since 1970 in UTC, as services send a time
    static Date parse(std::string_view text);        // "2021-03-05T09:00"; the time may be missing

    int weekday() const; // 0 is Sunday
    static int daysInMonth(int year, int month);
    Date plusSeconds(long long seconds) const;
    Date monthBefore() const;    // the first day of that month
    std::string dayText() const; // "2021-3-5"

    auto operator<=>(const Date&) const = default;
};

} // namespace stage

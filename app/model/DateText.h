#pragma once

#include "stage/time/Date.h"

#include <array>
#include <string>

inline constexpr std::array MONTHS = {"January", "February", "March",     "April",   "May",      "June",
                                      "July",    "August",   "September", "October", "November", "December"};

// Return a date or time in the short form of a language: "6/25/26", "9:41 PM".
std::string shortDateText(const stage::Date& date, const std::string& language);
std::string shortTimeText(const stage::Date& date, const std::string& language);

#pragma once

#include <cmath>
#include <string>
#include <string_view>

// Rounds halves up, for negative values too: -12.25 to one decimal is -12.2.
inline double roundHalfUp(double value, int decimals = 0)
{
    const double factor = std::pow(10, decimals);
    return std::floor(value * factor + 0.5) / factor;
}

inline double percentOf(double score, double fullScore)
{
    return fullScore > 0 ? 100 * score / fullScore : 0;
}

// Returns the rounded value with the language's thousands separators: "12,345" in English.
std::string groupedText(double value, std::string_view language = "en-US");

// The share of a standard normal population below z, to five decimals; z is clamped to -4.09 ... 4.09.
inline double normalShareBelow(double z)
{
    constexpr double MAX_Z = 4.09;
    const double distance = std::fmin(std::abs(z), MAX_Z);
    const double share = roundHalfUp(0.5 * std::erfc(-distance / std::sqrt(2.0)), 5);
    return z < 0 ? 1 - share : share;
}

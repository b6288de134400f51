#pragma once

#include <cstdio>
#include <functional>
#include <string>

namespace stage
{

// Hears every line that is logged, on whatever thread that happens. For tests.
inline std::function<void(const std::string& sentence)> onLogLine;

// One plain sentence for whoever looks after the app. Never a token, a key or what a player wrote.
inline void logLine(const std::string& sentence)
{
    std::fputs((sentence + "\n").c_str(), stderr);
    if (onLogLine)
        onLogLine(sentence);
}

} // namespace stage

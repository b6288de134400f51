#pragma once

#include <cstdio>
#include <functional>
#include <string>

namespace stage
{

// Called by logLine() with every sentence, on the thread that logs it. For tests.
inline std::function<void(const std::string& sentence)> onLogLine;

// Logs one plain sentence for whoever looks after the app. Never log a token, a key or what a player wrote.
inline void logLine(const std::string& sentence)
{
    std::fputs((sentence + "\n").c_str(), stderr);
    if (onLogLine)
        onLogLine(sentence);
}

} // namespace stage

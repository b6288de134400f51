#pragma once

#include <cstdio>
#include <string>

namespace stage
{

// One plain sentence for whoever looks after the app. Never a token, a key or what a player wrote.
inline void logLine(const std::string& sentence)
{
    std::fputs((sentence + "\n").c_str(), stderr);
}

} // namespace stage

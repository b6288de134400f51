#pragma once

#include <string_view>

// Versions are compared part by part: 2.1.3 is newer than 2.1, and 2.10 than 2.9.
bool isNewerVersion(std::string_view version, std::string_view otherVersion);

/*
 * Takes one number at a time off the front of both versions until two differ or both are used up.
 */
#include "app/model/Version.h"

#include <charconv>

namespace
{

int takeFirstPart(std::string_view& version)
{
    const auto dot = version.find('.');
    const std::string_view part = version.substr(0, dot);
    version.remove_prefix(dot == std::string_view::npos ? version.size() : dot + 1);
    // Stays 0 when the part is empty or has no leading digits, so 2.1 and 2.1.0 count as equal.
    int number = 0;
    std::from_chars(part.data(), part.data() + part.size(), number);
    return number;
}

} // namespace

bool isNewerVersion(std::string_view version, std::string_view otherVersion)
{
    while (!version.empty() || !otherVersion.empty())
        if (const int part = takeFirstPart(version), otherPart = takeFirstPart(otherVersion);
            part != otherPart)
            return part > otherPart;
    return false;
}

#include "app/model/Version.h"

#include <charconv>

namespace
{

int takePart(std::string_view& version)
{
    const auto dot = version.find('.');
    const std::string_view part = version.substr(0, dot);
    version.remove_prefix(dot == std::string_view::npos ? version.size() : dot + 1);
    int number = 0;
    std::from_chars(part.data(), part.data() + part.size(), number);
    return number;
}

} // namespace

bool isNewerVersion(std::string_view version, std::string_view than)
{
    while (!version.empty() || !than.empty())
        if (const int part = takePart(version), other = takePart(than); part != other)
            return part > other;
    return false;
}

#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace stage
{

// The parts of a list like "hen, cow,\n pig", without the white space around them. Empty parts are left out.
std::vector<std::string> splitList(std::string_view text);

} // namespace stage

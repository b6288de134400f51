#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace stage
{

// The parts of "hen, cow,\n pig", without the white space around them. Empty ones are left out.
std::vector<std::string> splitList(std::string_view text);

} // namespace stage

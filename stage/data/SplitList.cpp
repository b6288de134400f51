/*
 * Cuts a text at its commas and trims each part, taking one part off the front per round.
 */
#include "stage/data/SplitList.h"

namespace stage
{

std::vector<std::string> splitList(std::string_view text)
{
    constexpr const char* WHITE_SPACE = " \t\r\n";
    std::vector<std::string> parts;
    while (!text.empty())
    {
        const std::string_view part = text.substr(0, text.find(','));
        // The 1 removes the comma. The last part has none, so the size of the text is the limit.
        text.remove_prefix(std::min(part.size() + 1, text.size()));
        if (const auto first = part.find_first_not_of(WHITE_SPACE); first != part.npos)
            parts.emplace_back(part.substr(first, part.find_last_not_of(WHITE_SPACE) + 1 - first));
    }
    return parts;
}

} // namespace stage

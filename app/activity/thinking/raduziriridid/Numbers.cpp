/*
 * Makes the numbers of a pyramid and handles the text a player types as an answer, without any
 * state of its own.
 */
#include "app/activity/thinking/raduziriridid/Numbers.h"

namespace raduziriridid
{

int randomNumber(stage::Random& random)
{
    const int magnitude = 1 + random.below(19);
    return random.below(2) == 0 ? magnitude : -magnitude;
}

Numbers floorBeneath(const Numbers& upperFloor, int first)
{
    Numbers floor = {first};
    // From {12, 5} and first 7 this makes 7, 12 - 7 = 5 and 5 - 5 = 0: one number more than above.
    for (const int sum : upperFloor)
        floor.push_back(sum - floor.back());
    return floor;
}

std::optional<std::string> textAfter(std::string text, char key)
{
    constexpr std::size_t MAX_CHARACTERS = 5; // more than enough, as no answer has over three digits
    if (key == BACKSPACE)
        return text.substr(0, text.empty() ? 0 : text.size() - 1);
    if (key == MINUS && !text.empty())
        return text == "-" ? std::nullopt : std::optional(text);
    if (text.size() == MAX_CHARACTERS)
        return {};
    return text + key;
}

bool isNumber(const std::string& text, int number)
{
    // std::stoi throws on text without digits, so the empty text and a lone minus are ruled out
    // first.
    return !text.empty() && text != "-" && std::stoi(text) == number;
}

} // namespace raduziriridid

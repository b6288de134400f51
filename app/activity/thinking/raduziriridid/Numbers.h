#pragma once

#include "stage/base/Random.h"

#include <optional>
#include <string>
#include <vector>

namespace raduziriridid
{

// One of a pyramid's floors, from left to right.
using Numbers = std::vector<int>;

// From 1 to 19, of either sign.
int randomNumber(stage::Random& random);
// The floor that begins with `first`, and in which each number above is the sum of the two beneath it.
Numbers floorBeneath(const Numbers& above, int first);

constexpr char BACKSPACE = '\b', MINUS = '-';

// The text after another key: a digit, BACKSPACE or MINUS. Nothing when the key is refused.
std::optional<std::string> textAfter(std::string text, char key);
bool isNumber(const std::string& text, int number);

} // namespace raduziriridid

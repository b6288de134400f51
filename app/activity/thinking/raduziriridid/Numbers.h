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
int drawNumber(stage::Random& random);
// The floor that begins with that number and on which each one above is the sum of the two beneath it.
Numbers floorBeneath(const Numbers& above, int first);

constexpr char BACKSPACE = '\b', MINUS = '-';

// What is written after another key: a digit, or one of these. Nothing where the key means nothing.
std::optional<std::string> typed(std::string text, char key);
bool isNumber(const std::string& text, int number);

} // namespace raduziriridid

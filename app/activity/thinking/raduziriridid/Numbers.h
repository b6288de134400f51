#pragma once

#include "stage/base/Random.h"

#include <optional>
#include <string>
#include <vector>

namespace raduziriridid
{

// The numbers of one of a pyramid's floors, from left to right.
using Numbers = std::vector<int>;

// Returns a number from 1 to 19, of either sign.
int randomNumber(stage::Random& random);
// Returns the floor beneath `upperFloor` that begins with `first`. Each number is the sum of the two below.
Numbers floorBeneath(const Numbers& upperFloor, int first);

constexpr char BACKSPACE = '\b', MINUS = '-';

// Returns `text` after `key` (a digit, BACKSPACE or MINUS) was pressed, or nothing if the key is refused.
std::optional<std::string> textAfter(std::string text, char key);
bool isNumber(const std::string& text, int number);

} // namespace raduziriridid

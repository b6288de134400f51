#pragma once

#include <cstddef>
#include <string>
#include <string_view>

namespace stage
{

// Returns the character at `position`, and moves `position` past it. Invalid bytes read as U+FFFD.
char32_t nextCharacter(std::string_view text, std::size_t& position);

// Returns where the character before `position` begins.
std::size_t characterBefore(std::string_view text, std::size_t position);

std::size_t countCharacters(std::string_view text);

} // namespace stage

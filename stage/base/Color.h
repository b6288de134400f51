#pragma once

#include <cstdint>

namespace stage
{

// 0xRRGGBB; transparency is always said apart, as an alpha from 0 to 1.
using Color = std::uint32_t;

constexpr Color WHITE = 0xFFFFFF;
constexpr Color BLACK = 0x000000;

} // namespace stage

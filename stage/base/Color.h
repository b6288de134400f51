#pragma once

#include <cstdint>

namespace stage
{

// 0xRRGGBB; transparency is a separate alpha, from 0 to 1.
using Color = std::uint32_t;

constexpr Color WHITE = 0xFFFFFF;
constexpr Color BLACK = 0x000000;
// Light and shade as on a sunny afternoon, instead of pure white and black.
constexpr Color LIGHT = 0xFFFBE8;
constexpr Color SHADE = 0x0B2438;

} // namespace stage

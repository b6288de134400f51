/*
 * Darkens a colour and strengthens its hue by cubing each channel's share of the strongest
 * channel.
 */
#include "app/view/base/Colors.h"

#include <algorithm>
#include <cmath>

stage::Color colors::deepened(Color color, float strongestValue)
{
    const auto channel = [color](int shift) { return static_cast<float>(color >> shift & 0xFF); };
    // The floor of 1 keeps black from dividing by zero.
    const float strongest = std::max({channel(16), channel(8), channel(0), 1.f});
    // For 0x804000 and 255, the channels become 255, 31 and 0.
    const auto dimmed = [&](int shift)
    { return static_cast<Color>(strongestValue * std::pow(channel(shift) / strongest, 3.f)) << shift; };
    return dimmed(16) | dimmed(8) | dimmed(0);
}

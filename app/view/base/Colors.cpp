#include "app/view/base/Colors.h"

#include <algorithm>
#include <cmath>

stage::Color colors::deepened(Color color, float light)
{
    const auto part = [color](int shift) { return static_cast<float>(color >> shift & 0xFF); };
    const float strongest = std::max({part(16), part(8), part(0), 1.f});
    const auto dimmed = [&](int shift)
    { return static_cast<Color>(light * std::pow(part(shift) / strongest, 3.f)) << shift; };
    return dimmed(16) | dimmed(8) | dimmed(0);
}

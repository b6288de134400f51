/*
 * Builds filters from style values; fields that a kind doesn't use keep their defaults, so filters
 * with equal settings compare as equal.
 */
#include "stage/display/Filter.h"

namespace stage
{

Filter Filter::shadow(ShadowStyle style)
{
    // Distance and angle become an offset: 4 units at PI / 4 give about 2.83 each way.
    return {.kind = Kind::SHADOW,
            .color = style.color,
            .alpha = style.alpha,
            .blurUnits = style.blur,
            .offset = {style.distance * std::cos(style.angle), style.distance * std::sin(style.angle)}};
}

Filter Filter::glow(GlowStyle style)
{
    return {.kind = Kind::GLOW,
            .color = style.color,
            .alpha = style.alpha,
            .blurUnits = style.blur,
            .strength = style.strength};
}

Filter Filter::blur(float units)
{
    return {.kind = Kind::BLUR, .blurUnits = units};
}

Filter Filter::grey(float amount)
{
    return {.kind = Kind::GREY, .strength = amount};
}

} // namespace stage

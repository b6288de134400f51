#pragma once

#include "stage/base/Color.h"
#include "stage/base/Geometry.h"

namespace stage
{

// An effect on a whole subtree, see Node::setFilter. The defaults are our house style.
class Filter
{
public:
    struct ShadowStyle
    {
        float distance = 4;
        float angle = PI / 4;
        Color color = BLACK;
        float alpha = 0.5f;
        float blur = 1.5f;
    };
    struct GlowStyle
    {
        Color color = 0xFFFF00;
        float alpha = 1;
        float blur = 5;
        float strength = 1; // above 1 the glow is denser
    };

    static Filter shadow() { return shadow(ShadowStyle{}); }
    static Filter shadow(ShadowStyle style);
    static Filter glow(GlowStyle style);
    static Filter blur(float units = 4);
    static Filter grey(float amount = 1);

    enum class Kind
    {
        SHADOW,
        GLOW,
        BLUR,
        GREY
    };

    Kind kind = Kind::BLUR;
    Color color = BLACK;
    float alpha = 1;
    float blurUnits = 0;
    float strength = 1;
    Point offset;

    bool operator==(const Filter&) const = default;
};

} // namespace stage

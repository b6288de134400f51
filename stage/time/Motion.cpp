/*
 * Bends a motion's even time into its progress; the IN and OUT curves of a pair share one formula,
 * since each is the other mirrored as 1 - f(1 - t).
 */
#include "stage/time/Motion.h"

#include <cmath>

namespace stage
{

namespace
{

float power(float base, int exponent)
{
    // `exponent` must be at least 1; with 3, the loop multiplies twice.
    float result = base;
    while (--exponent > 0)
        result *= base;
    return result;
}

// Overshoots and swings into place: amplitude 1, a period of 0.3 of the motion.
float elasticOut(float time)
{
    constexpr float PERIOD = 0.3f;
    // The shift by a quarter period makes the sine -1 at time 0, so the curve starts at 0.
    return std::exp2(-10 * time) * std::sin((time - PERIOD / 4) * 2 * PI / PERIOD) + 1;
}

} // namespace

float eased(Ease ease, float time)
{
    // Makes the end exact: elasticOut(1) is still off by about 0.0005.
    if (time <= 0 || time >= 1)
        return time <= 0 ? 0.f : 1.f;
    switch (ease)
    {
    case Ease::LINEAR:
        return time;
    case Ease::QUAD_IN:
        return power(time, 2);
    case Ease::QUAD_OUT:
        return 1 - power(1 - time, 2);
    case Ease::CUBIC_IN:
        return power(time, 3);
    case Ease::CUBIC_OUT:
        return 1 - power(1 - time, 3);
    case Ease::QUINT_IN:
        return power(time, 5);
    case Ease::QUINT_OUT:
        return 1 - power(1 - time, 5);
    case Ease::ELASTIC_IN:
        return 1 - elasticOut(1 - time);
    case Ease::ELASTIC_OUT:
        return elasticOut(time);
    }
    return time;
}

} // namespace stage

/*
 * Projects points onto the screen and back, turning them by 45 degrees and then tilting them by
 * the declination.
 */
#include "app/kit/Isometric.h"

#include <cmath>
#include <numbers>

namespace
{

constexpr double SINE_45 = std::numbers::sqrt2 / 2; // also the cosine

} // namespace

Isometric::Isometric(double declination)
    : _sine(std::sin(declination * std::numbers::pi / 180)),
      _cosine(std::cos(declination * std::numbers::pi / 180))
{
}

stage::Point Isometric::mapToScreen(double x, double y, double z) const
{
    const double depth = (z - x) * SINE_45;
    return {static_cast<float>((x + z) * SINE_45), static_cast<float>(y * _cosine - depth * _sine)};
}

Isometric::GroundPoint Isometric::mapToGround(double screenX, double screenY) const
{
    // Inverts mapToScreen() for y = 0, the ground itself. Divides by the sine, so the declination
    // must not be 0.
    const double depth = -screenY / _sine;
    return {(screenX - depth) * SINE_45, (screenX + depth) * SINE_45};
}

#pragma once

#include <algorithm>

namespace fastclick
{

// How a flower grows and fades, and what it is worth, by its age in seconds.
namespace bloom
{

constexpr double PACE = 30; // steps a second
constexpr int LIFE = 112;   // steps
constexpr double LIFE_TIME = LIFE / PACE;

constexpr float widthAt(double age)
{
    constexpr double FIRST = 32, GROWTH = 4, WIDEST_STEP = 55;
    const double step = age * PACE;
    return static_cast<float>(FIRST + GROWTH * (step < WIDEST_STEP ? step : 2 * WIDEST_STEP - step));
}

constexpr int pointsAt(double age)
{
    constexpr int MAX_POINTS = 20;
    return std::max(1, MAX_POINTS * (LIFE - static_cast<int>(age * PACE)) / LIFE);
}

} // namespace bloom

} // namespace fastclick

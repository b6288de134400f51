#pragma once

#include <algorithm>

namespace fastclick
{

// How wide a flower is, and how many points it is worth, by its age in seconds.
namespace bloom
{

constexpr double STEPS_PER_SECOND = 30;
constexpr int LIFE_STEPS = 112;
constexpr double LIFE_TIME = LIFE_STEPS / STEPS_PER_SECOND;

constexpr float widthAt(double age)
{
    constexpr double FIRST_WIDTH = 32, GROWTH_PER_STEP = 4, WIDEST_STEP = 55;
    const double step = age * STEPS_PER_SECOND;
    return static_cast<float>(FIRST_WIDTH
                              + GROWTH_PER_STEP * (step < WIDEST_STEP ? step : 2 * WIDEST_STEP - step));
}

constexpr int pointsAt(double age)
{
    constexpr int MAX_POINTS = 20;
    return std::max(1, MAX_POINTS * (LIFE_STEPS - static_cast<int>(age * STEPS_PER_SECOND)) / LIFE_STEPS);
}

} // namespace bloom

} // namespace fastclick

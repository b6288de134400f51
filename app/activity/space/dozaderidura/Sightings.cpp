#include "app/activity/space/dozaderidura/Sightings.h"

#include <algorithm>
#include <cmath>
#include <numeric>

using namespace stage;

namespace dozaderidura
{

namespace
{

constexpr int SIDE_COUNT = 12;

} // namespace

Sightings::Sightings(Random& random) : _random(random), _sides(SIDE_COUNT)
{
    std::iota(_sides.begin(), _sides.end(), 0);
    random.shuffle(_sides);
}

std::vector<Point> Sightings::next(int level)
{
    constexpr float MAX_EDGE_DISTANCE = 80, SPREAD = 40;
    std::vector<Point> places;
    for (int i = 0; i <= dummyCount(level); ++i)
    {
        const float angle = static_cast<float>(_sides[i]) * 2 * PI / SIDE_COUNT;
        const float distance =
            lensRadius(level) - MAX_EDGE_DISTANCE + static_cast<float>(_random.between(0, SPREAD));
        places.push_back({distance * std::cos(angle), distance * std::sin(angle)});
    }
    std::ranges::rotate(_sides, _sides.begin() + 1);
    return places;
}

} // namespace dozaderidura

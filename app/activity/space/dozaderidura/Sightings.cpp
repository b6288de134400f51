/*
 * Spreads the figures of a level around the outer part of the lens, each in its own direction from
 * a shuffled list.
 */
#include "app/activity/space/dozaderidura/Sightings.h"

#include <algorithm>
#include <cmath>
#include <numeric>

using namespace stage;

namespace dozaderidura
{

namespace
{

constexpr int DIRECTION_COUNT = 12;

} // namespace

Sightings::Sightings(Random& random) : _random(random), _directions(DIRECTION_COUNT)
{
    std::iota(_directions.begin(), _directions.end(), 0);
    random.shuffle(_directions);
}

std::vector<Point> Sightings::nextPlaces(int level)
{
    constexpr float MAX_EDGE_DISTANCE = 80, DISTANCE_RANGE = 40;
    std::vector<Point> places;
    // Each figure takes its own entry of _directions, so the number of dummies has to stay below
    // DIRECTION_COUNT.
    for (int i = 0; i <= dummyCount(level); ++i)
    {
        const float angle = static_cast<float>(_directions[i]) * 2 * PI / DIRECTION_COUNT;
        // At level 1 the radius is 200, so figures lie 120 to 160 from the middle.
        const float distance =
            lensRadius(level) - MAX_EDGE_DISTANCE + static_cast<float>(_random.between(0, DISTANCE_RANGE));
        places.push_back({distance * std::cos(angle), distance * std::sin(angle)});
    }
    std::ranges::rotate(_directions, _directions.begin() + 1);
    return places;
}

} // namespace dozaderidura

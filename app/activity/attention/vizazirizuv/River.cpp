#include "app/activity/attention/vizazirizuv/River.h"

#include "stage/Stage.h"

#include <algorithm>
#include <cmath>
#include <numeric>

using namespace stage;

namespace vizazirizuv
{

namespace
{

constexpr int FIRST_SPEED = 16, SPEED_PER_LEVEL = 2; // units per step
constexpr float MAX_SHIFT = 30;                      // units per step, of a boat that changes lanes
constexpr int QUIET_TILES = 3;                       // without boats, before the map begins
constexpr float SOURCE_X = Stage::WIDTH + Stage::OUT_OF_SIGHT, MOUTH_X = -Stage::OUT_OF_SIGHT;

} // namespace

River::River(Random random, Size hero, std::vector<Size> boats, float laneDistance)
    : _random(random), _heroSize(hero), _boatSizes(std::move(boats)), _laneDistance(laneDistance)
{
    std::vector<int> numbers(_boatSizes.size());
    std::iota(numbers.begin(), numbers.end(), 0);
    _indices = Ring<int>::shuffled(std::move(numbers), _random);
    begin(1);
}

// Groups of one to three boats, equally many in each lane, and after each group room to change lanes. The
// room at the front separates the groups from the previous map.
Ring<River::Place> River::makeMap(Random& random)
{
    constexpr int ROOM_TILES = 2;
    std::vector<std::pair<int, int>> groups; // number of boats, lane
    for (const int lane : {-1, 1})
        for (const int boatCount : {1, 1, 1, 1, 1, 2, 2, 2, 3})
            groups.emplace_back(boatCount, lane);
    random.shuffle(groups);

    std::vector<Place> places(ROOM_TILES, {false, 0});
    for (const auto& [boatCount, lane] : groups)
    {
        places.insert(places.end(), boatCount, {true, lane});
        places.insert(places.end(), ROOM_TILES, {false, 0});
    }
    return Ring<Place>(std::move(places));
}

void River::begin(int level)
{
    _level = level;
    _tile = _firstTile = (level - 1) * TILES_PER_LEVEL;
    _distance = _tile * static_cast<int>(TILE);
    goOn();
}

void River::goOn()
{
    _map = makeMap(_random);
    _boats.clear();
    _heroY = laneY(_random.below(2) == 0 ? -1 : 1);
    _targetLane = 0;
}

float River::speed() const
{
    return static_cast<float>(FIRST_SPEED + SPEED_PER_LEVEL * (_level - 1));
}

float River::heroShift() const
{
    const float distanceToLane = laneY(_targetLane) - _heroY;
    return _targetLane == 0 ? 0 : std::clamp(distanceToLane, -MAX_SHIFT, MAX_SHIFT);
}

bool River::changeLane()
{
    if (_targetLane != 0)
        return false;
    _targetLane = _heroY < 0 ? 1 : -1;
    return true;
}

River::Step River::advance()
{
    _distance += static_cast<int>(speed());
    for (Boat& boat : _boats)
        boat.x -= speed();
    if (!_boats.empty() && _boats.front().x < MOUTH_X)
        _boats.pop_front();
    const float shift = heroShift();
    _heroY += shift;
    if (std::abs(shift) < MAX_SHIFT) // the boat is in its lane
        _targetLane = 0;

    if (const auto hit = std::ranges::find_if(_boats, [this](const Boat& boat) { return touches(boat); });
        hit != _boats.end())
    {
        _hitBoat = *hit;
        _boats.erase(hit);
        return Step::CRASH;
    }

    const int tile = _distance / static_cast<int>(TILE);
    if (tile == _tile)
        return Step::UNEVENTFUL;
    _tile = tile;
    const bool isNewLevel = tile / TILES_PER_LEVEL >= _level;
    if (isNewLevel)
    {
        ++_level;
        _map = makeMap(_random);
    }
    if (tile - _firstTile >= QUIET_TILES)
        if (const Place place = _map.next(); place.isTaken)
            addBoat(place.lane);
    return isNewLevel ? Step::NEW_LEVEL : Step::NEW_TILE;
}

void River::addBoat(int lane)
{
    _boats.push_back({_indices.next(), SOURCE_X, laneY(lane)});
}

bool River::touches(const Boat& boat) const
{
    const Size size = _boatSizes[boat.index];
    return std::abs(boat.x - HERO_X) < (size.width + _heroSize.width) / 2
        && std::abs(boat.y - _heroY) < (size.height + _heroSize.height) / 2;
}

} // namespace vizazirizuv

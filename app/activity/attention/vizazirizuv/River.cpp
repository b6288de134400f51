/*
 * Simulates the river in fixed steps, without drawing it. begin goes to the first tile of a level,
 * and goOn clears the boats and puts the hero in a random lane. advance then moves everything by
 * one step, tests for a crash and, on a new tile, may take an entry of the map. heroShift is what
 * the next advance will add to _heroY, so a caller can draw positions between two steps. A
 * _targetLane of 0 means that no change of lanes is under way.
 */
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
constexpr float MAX_SHIFT = 30; // units per step, of the player's boat when it changes lanes
constexpr int QUIET_TILES = 3;  // without boats, before the map begins
constexpr float ENTRY_X = Stage::WIDTH + Stage::OUT_OF_SIGHT, EXIT_X = -Stage::OUT_OF_SIGHT;

} // namespace

River::River(Random random, Size heroSize, std::vector<Size> boatSizes, float laneDistance)
    : _random(random), _heroSize(heroSize), _boatSizes(std::move(boatSizes)), _laneDistance(laneDistance)
{
    std::vector<int> indices(_boatSizes.size());
    std::iota(indices.begin(), indices.end(), 0);
    _indices = Ring<int>::shuffled(std::move(indices), _random);
    begin(1);
}

// Returns a map of groups of one to three boats, equally many groups in each lane. Gaps before and after each
// group leave room to change lanes.
Ring<River::MapTile> River::makeMap(Random& random)
{
    constexpr int GAP_TILES = 2;
    std::vector<std::pair<int, int>> groups; // number of boats, lane
    for (const int lane : {-1, 1})
        for (const int boatCount : {1, 1, 1, 1, 1, 2, 2, 2, 3})
            groups.emplace_back(boatCount, lane);
    random.shuffle(groups);

    // Each lane has 9 groups with 14 boats in all, so the map gets 2 + 28 + 18 * 2 = 66 tiles.
    std::vector<MapTile> mapTiles(GAP_TILES, {false, 0});
    for (const auto& [boatCount, lane] : groups)
    {
        mapTiles.insert(mapTiles.end(), boatCount, {true, lane});
        mapTiles.insert(mapTiles.end(), GAP_TILES, {false, 0});
    }
    return Ring<MapTile>(std::move(mapTiles));
}

void River::begin(int level)
{
    _level = level;
    _tileIndex = _firstTileIndex = (level - 1) * TILES_PER_LEVEL;
    _distance = _tileIndex * static_cast<int>(TILE_LENGTH);
    goOn();
}

void River::goOn()
{
    // Level, distance and tile index stay untouched, so after a crash the river continues where it
    // stopped.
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

River::StepResult River::advance()
{
    _distance += static_cast<int>(speed());
    for (Boat& boat : _boats)
        boat.x -= speed();
    // Boats enter at the same x and move equally fast, so the front one is the furthest left. At
    // most one enters in a step, so removing one is enough.
    if (!_boats.empty() && _boats.front().x < EXIT_X)
        _boats.pop_front();
    const float shift = heroShift();
    _heroY += shift;
    // With 70 units to go the shifts are 30, 30 and 10, and the 10 ends the change. With 60 a
    // third shift of 0 ends it.
    if (std::abs(shift) < MAX_SHIFT) // the boat is in its lane
        _targetLane = 0;

    if (const auto hit = std::ranges::find_if(_boats, [this](const Boat& boat) { return touches(boat); });
        hit != _boats.end())
    {
        // Copied before the erase destroys it. A tile reached in this same step is left for the
        // next one to report, as _tileIndex hasn't changed yet.
        _hitBoat = *hit;
        _boats.erase(hit);
        return StepResult::CRASH;
    }

    const int tileIndex = _distance / static_cast<int>(TILE_LENGTH);
    if (tileIndex == _tileIndex)
        return StepResult::UNEVENTFUL;
    _tileIndex = tileIndex;
    const bool isNewLevel = tileIndex / TILES_PER_LEVEL >= _level;
    if (isNewLevel)
    {
        ++_level;
        _map = makeMap(_random);
    }
    if (tileIndex - _firstTileIndex >= QUIET_TILES)
        if (const MapTile mapTile = _map.next(); mapTile.hasBoat)
            addBoat(mapTile.lane);
    return isNewLevel ? StepResult::NEW_LEVEL : StepResult::NEW_TILE;
}

void River::addBoat(int lane)
{
    _boats.push_back({_indices.next(), ENTRY_X, laneY(lane)});
}

bool River::touches(const Boat& boat) const
{
    // x and y are centres, so hulls 100 and 60 long overlap when their centres are less than 80
    // apart; mere contact doesn't count.
    const Size size = _boatSizes[boat.index];
    return std::abs(boat.x - HERO_X) < (size.width + _heroSize.width) / 2
        && std::abs(boat.y - _heroY) < (size.height + _heroSize.height) / 2;
}

} // namespace vizazirizuv

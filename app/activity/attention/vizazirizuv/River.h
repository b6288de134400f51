#pragma once

#include "app/kit/Ring.h"
#include "stage/base/Geometry.h"

#include <deque>
#include <optional>

namespace vizazirizuv
{

// A river of two lanes with other boats in the way. It flows to the left; the player's boat keeps its x and
// changes lanes. A level is TILES_PER_LEVEL long. Each y is counted from the middle of the river.
class River
{
public:
    static constexpr float TILE_LENGTH = 128;
    static constexpr float HERO_X = 1.5f * TILE_LENGTH;
    static constexpr int TILES_PER_LEVEL = 50;

    enum class StepResult
    {
        UNEVENTFUL,
        NEW_TILE, // the boat has passed another tile
        NEW_LEVEL,
        CRASH
    };
    struct Boat
    {
        int index; // in _boatSizes
        float x, y;
    };

    // Needs at least ten `boatSizes`, since ten boats can be on the river at once. `laneDistance` is measured
    // between the middles of the lanes.
    River(stage::Random random, stage::Size heroSize, std::vector<stage::Size> boatSizes, float laneDistance);

    // Puts the player's boat at the start of a level, in a random lane.
    void begin(int level);
    // Goes on after a crash, with the other boats gone.
    void goOn();
    StepResult advance();
    // Sends the player's boat to the other lane. Returns false while it is still changing lanes.
    bool changeLane();

    const std::deque<Boat>& boats() const { return _boats; }
    const Boat& hitBoat() const { return _hitBoat; } // with which the player's boat last crashed
    float heroY() const { return _heroY; }
    // How far the river and the other boats move in the next step.
    float speed() const;
    float heroShift() const; // how far the player's boat moves in the next step; positive is down

    float distance() const { return static_cast<float>(_distance); }

private:
    struct MapTile
    {
        bool hasBoat;
        int lane; // -1 is the upper, 1 the lower
    };
    static Ring<MapTile> makeMap(stage::Random& random);

    float laneY(int lane) const { return static_cast<float>(lane) * _laneDistance / 2; }
    void addBoat(int lane);
    bool touches(const Boat& boat) const;

    stage::Random _random;
    stage::Size _heroSize;
    std::vector<stage::Size> _boatSizes;
    float _laneDistance;

    Ring<int> _indices; // in _boatSizes, in the order in which the boats appear
    Ring<MapTile> _map;
    std::deque<Boat> _boats; // from left to right
    Boat _hitBoat{};
    int _level = 1;
    int _distance = 0;
    int _tileIndex = 0, _firstTileIndex = 0;
    float _heroY = 0;
    int _targetLane = 0; // of the player's boat while it changes lanes, otherwise 0
};

} // namespace vizazirizuv

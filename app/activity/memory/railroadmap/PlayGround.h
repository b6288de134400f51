#pragma once

#include "app/activity/memory/railroadmap/Map.h"
#include "app/kit/PipeField.h"

namespace railroadmap
{

// A map as the player sees it. Its rocks can be hidden, and a rail can be laid from the train to the station.
class PlayGround : public PipeField
{
public:
    static constexpr double HIDE_TIME = 0.5;

    PlayGround(stage::Ref<stage::Assets> assets, const Map& map);

    void hideRocks();
    // Shows the rocks again and sends the train along its track, up to the first rock. Returns whether the
    // track is clear.
    bool testRail();

private:
    // Drives the train over the first `cellCount` cells of its track.
    void drive(const std::vector<Cell>& track, int cellCount);

    stage::Ref<stage::Assets> _assets;
    Map _map;
    stage::Ref<stage::Node> _rocks;
    stage::Ref<stage::Node> _train;
};

} // namespace railroadmap

#pragma once

#include "app/activity/attention/rarozuzi/Pillar.h"

#include <deque>
#include <map>

namespace rarozuzi
{

// The part of the track around the bunny. It slides to the left below the bunny, which stays where it is.
class Row : public GameNode
{
public:
    explicit Row(stage::Ref<GameContent> content);

    // Goes back to the beginning of the track.
    void restart();
    void advance(int tiles, double seconds, stage::Ease ease);
    // Returns the pillar or gap below the bunny once the latest advance() is over.
    Pillar& currentPillar() const { return *_pillars[_pillars.size() - 1 - TILES_AHEAD]; }

private:
    static constexpr int TILES_BEHIND = 3;    // to the left of the bunny's tile
    static constexpr int TILES_IN_MARGIN = 2; // further to the left, shown only by long phones
    static constexpr int TILES_AHEAD = 8;     // to the right, two of them beside the stage

    // Returns the row's x while the bunny stands on tile `place` of the track.
    static float xWithBunnyAt(int place) { return Pillar::WIDTH * static_cast<float>(TILES_BEHIND - place); }
    void addPillar(int place);

    Track _track;
    int _bunnyPlace = 0; // in tiles from the start of the track
    std::deque<stage::Ref<Pillar>> _pillars;
    std::map<Track::Tile, int> _addedCounts; // how many tiles of each kind were added
};

} // namespace rarozuzi

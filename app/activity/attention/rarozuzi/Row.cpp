/*
 * Keeps a moving window of the track as pillars. restart() lays the bunny's tile and the eight
 * ahead of it; advance() appends one tile for each step and slides the row, so that the bunny's
 * pillar keeps its distance from the deque's end.
 */
#include "app/activity/attention/rarozuzi/Row.h"

#include "stage/Stage.h"

using namespace stage;

namespace rarozuzi
{

Row::Row(Ref<GameContent> content) : GameNode(std::move(content)), _track(Stage::get().random())
{
    setTouchable(false);
    setY(Stage::get().height() - Pillar::pillarHeight());
}

void Row::restart()
{
    stopTweens();
    removeChildren();
    _pillars.clear();
    _bunnyPlace = 0;
    setX(xWithBunnyAt(_bunnyPlace));
    for (int place = 0; place <= TILES_AHEAD; ++place)
        addPillar(place);
}

void Row::advance(int tiles, double seconds, Ease ease)
{
    // Trims to 14 before adding, so the tiles passed in this hop stay in the row while they slide
    // out.
    for (; _pillars.size() > TILES_IN_MARGIN + TILES_BEHIND + 1 + TILES_AHEAD; _pillars.pop_front())
        _pillars.front()->removeFromParent();
    for (int i = 0; i < tiles; ++i)
        addPillar(++_bunnyPlace + TILES_AHEAD);
    tween(seconds, {.x = xWithBunnyAt(_bunnyPlace), .ease = ease});
}

void Row::addPillar(int place)
{
    const Track::Tile tile = _track[place];
    _pillars.push_back(add<Pillar>(content(), tile, _addedCounts[tile]++));
    _pillars.back()->setX(Pillar::WIDTH * static_cast<float>(place));
}

} // namespace rarozuzi

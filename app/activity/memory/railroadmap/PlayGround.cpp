/*
 * Draws a map over a field of pipes and plays out the rail laid on it. The rocks share one layer,
 * which hideRocks() fades out and testRail() fades in again before it marks the rocks on the rail
 * and starts the train. The verdict comes from the cells in _map, so it does not depend on what is
 * visible or on how far the train has got.
 */
#include "app/activity/memory/railroadmap/PlayGround.h"

#include "app/kit/LastingMark.h"

#include <algorithm>
#include <cmath>

using namespace stage;

namespace railroadmap
{

// The base class is initialised before the members, so `assets` is moved from only after its use
// there. The body has to use _assets.
PlayGround::PlayGround(Ref<Assets> assets, const Map& map)
    : PipeField(assets, map.size, {{map.ends}}), _assets(std::move(assets)), _map(map)
{
    const auto put = [this](Node& layer, const char* pictureName, Cell cell)
    {
        const auto image = layer.add<Image>(_assets->texture(pictureName));
        image->setTouchable(false);
        image->alignPivot();
        image->setPosition(lines().field().grid.middleOf(cell));
        return image;
    };
    _rocks = add<Node>();
    _rocks->setTouchable(false);
    for (const Cell rock : _map.rocks)
        put(*_rocks, "icon_blocked", rock);
    put(*this, "icon_home", _map.ends[1]);
    _train = put(*this, "icon_train", _map.ends[0]);
}

void PlayGround::hideRocks()
{
    _rocks->tween(HIDE_TIME, {.alpha = 0});
}

bool PlayGround::testRail()
{
    _rocks->tween(HIDE_TIME, {.alpha = 1});
    // The line may run from the station to the train, so it is turned round if necessary. The
    // search for the first rock and the drive both rely on the train's cell being first.
    std::vector<Cell> track = lines().line(0);
    if (track.front() != _map.ends[0])
        std::ranges::reverse(track);

    const auto isBlocked = [this](Cell cell) { return std::ranges::count(_map.rocks, cell) > 0; };
    for (const Cell cell : track)
        if (isBlocked(cell))
            _rocks->add<LastingMark>(_assets->texture("icon_wrong"))
                ->setPosition(lines().field().grid.middleOf(cell));
    // With six cells and a rock at index 3, this is 3 and the train covers cells 0 to 2. Without a
    // rock it is 6, which is cut to 5 for the drive.
    const auto freeLength = std::ranges::find_if(track, isBlocked) - track.begin();
    // The train stops in front of the first rock or, if the track is clear, in front of the station.
    drive(track, static_cast<int>(std::min(freeLength, std::ssize(track) - 1)));
    return freeLength == std::ssize(track);
}

void PlayGround::drive(const std::vector<Cell>& track, int cellCount)
{
    constexpr double MAX_TIME = 1.9, CELL_TIME = 0.4;
    // The track is captured by value because the animation goes on after drive() has returned.
    const auto placeTrain = [this, track, cellCount](float progress)
    {
        const float distance = progress * static_cast<float>(cellCount - 1);
        // A distance of 1.25 cells gives index 1 and fraction 0.75. The ride starts and ends in
        // the middle of a cell, and as cellCount is less than the track's length, index + 1 stays
        // within the track.
        const int index = std::lround(distance);
        const float fraction = distance - static_cast<float>(index) + 0.5f; // of the way through the cell
        const auto middleOf = [&](int i) { return lines().field().grid.middleOf(track[i]); };
        // A curve through the cell, from edge to edge, bent towards the middle.
        const Point middle = middleOf(index), exit = (middle + middleOf(index + 1)) * 0.5f;
        // The first cell has no predecessor, so its entry mirrors its exit and the train starts
        // out straight.
        const Point entry = index == 0 ? middle * 2 - exit : (middleOf(index - 1) + middle) * 0.5f;
        // Both points move along the legs of a quadratic Bézier curve. The line between them is
        // its tangent, which also gives the train's heading.
        const Point from = entry + (middle - entry) * fraction, to = middle + (exit - middle) * fraction;
        _train->setPosition(from + (to - from) * fraction);
        _train->setRotation(std::atan2(to.y - from.y, to.x - from.x));
    };
    steps().animate(std::min(MAX_TIME, CELL_TIME * static_cast<double>(cellCount)), placeTrain);
}

} // namespace railroadmap

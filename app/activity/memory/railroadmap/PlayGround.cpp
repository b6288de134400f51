#include "app/activity/memory/railroadmap/PlayGround.h"

#include "app/kit/LastingMark.h"

#include <algorithm>

using namespace stage;

namespace railroadmap
{

PlayGround::PlayGround(Ref<Assets> assets, const Map& map)
    : PipeField(assets, map.size, {{map.ends}}), _assets(std::move(assets)), _map(map)
{
    const auto put = [this](Node& layer, const char* picture, Cell cell)
    {
        const auto image = layer.add<Image>(_assets->texture(picture));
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
    std::vector<Cell> way = lines().line(0);
    if (way.front() != _map.ends[0])
        std::ranges::reverse(way);
    way.pop_back(); // it stops before the station

    const auto isBlocked = [this](Cell cell) { return std::ranges::count(_map.rocks, cell) > 0; };
    for (const Cell cell : way)
        if (isBlocked(cell))
            _rocks->add<LastingMark>(_assets->texture("icon_wrong"))
                ->setPosition(lines().field().grid.middleOf(cell));
    const auto rock = std::ranges::find_if(way, isBlocked);
    const bool isFree = rock == way.end();
    way.erase(rock, way.end());
    drive(way);
    return isFree;
}

void PlayGround::drive(const std::vector<Cell>& way)
{
    constexpr double MOST_TIME = 1.9, CELL_TIME = 0.4;
    const auto goOn = [this, way](float progress)
    {
        const float place = progress * static_cast<float>(way.size() - 1);
        const auto passed = std::min(static_cast<std::size_t>(place), way.size() - 1);
        const Grid& grid = lines().field().grid;
        const Point from = grid.middleOf(way[passed]);
        const Point to = grid.middleOf(way[std::min(passed + 1, way.size() - 1)]);
        _train->setPosition(from + (to - from) * (place - static_cast<float>(passed)));
        if (to.x != from.x)
            _train->setScale(to.x < from.x ? -1 : 1, 1);
    };
    steps().animate(std::min(MOST_TIME, CELL_TIME * static_cast<double>(way.size())), goOn);
}

} // namespace railroadmap

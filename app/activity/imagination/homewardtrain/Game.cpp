/*
 * Sends coloured cars along a railway whose switches the player turns, and scores whether they
 * reach the home of their colour. prepare() builds the road, the scenery and a shuffled list of
 * cars; init() then starts the departures. Each car drives itself frame by frame through drive(),
 * which hands it to arrive() at the end of its way. Lanes lie in a layer below the items, and the
 * items are kept sorted by depth as the cars move. The level is complete when no car is waiting or
 * on its way.
 */
#include "app/activity/imagination/homewardtrain/Game.h"

#include "app/view/base/RisingMark.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

#include <algorithm>

using namespace stage;

namespace homewardtrain
{

namespace
{

struct Pace
{
    double secondsBetweenCars;
    double secondsPerTile;
};
// One entry per level, read with level - 1, so levels have to lie between 1 and 3.
constexpr Pace PACES[] = {{5, 32. / 30}, {4, 32. / 30}, {3, 21. / 30}};

constexpr Color SUNLIGHT = 0xFFE07A;

constexpr float FOOT_HEIGHT = 40; // of a thing's foot above its picture's lower edge

} // namespace

void Game::initViews()
{
    constexpr float VILLAGE_HEIGHT = 448;
    const float height = Stage::get().height();
    add<TiledImage>(texture("isotile_earth"), Stage::WIDTH, height);
    const auto lighting = add<Quad>(Stage::WIDTH, height);
    lighting->setColors({SUNLIGHT, SUNLIGHT, SHADE, SHADE});
    lighting->setCornerAlphas({0.4f, 0.15f, 0.05f, 0.35f});
    _village = add<Node>();
    // Lowers the village by whole tiles, so that it fits the pattern of the ground.
    _village->setY(LANE_GRID.cellWidth / 2
                   * (std::floor((height - VILLAGE_HEIGHT) / LANE_GRID.cellWidth) + 1));
    _lanes = _village->add<Node>();
    _lanes->setTouchable(false); // lanes are rebuilt under the finger, so the ground takes the touch
    _items = _village->add<Node>();
    onTouch([this](const Touch& touch) { turnSwitch(touch); });
}

void Game::prepare(int level)
{
    const Json map = Json::parse(document().xml.child("railroad").text()).value_or(Json::record());
    _road.emplace(map);
    // The index of a home is also the index of its colour and the mark of its cars, so there may
    // be at most six homes.
    _colors = {0xFFFF00, 0xF284AB, 0x52CC00, 0x5090CD, 0x6F2784, 0xBF691E};
    Stage::get().random().shuffle(_colors);
    layLanes();

    _trains.clear();
    _items->removeChildren();
    addThing("iso_school", _road->school());
    for (std::size_t i = 0; i < _road->homes().size(); ++i)
    {
        const std::string number = std::to_string(i);
        const auto home = addThing("iso_home_" + number, _road->homes()[i]);
        home->add<Image>(texture("iso_roof_" + number))->setTint(_colors[i]);
    }
    for (const Json& thing : map["stuffs"].items())
        addThing(thing[0].text(), {thing[1].integer(), thing[2].integer()});

    _homesOfWaitingCars.clear();
    // Each home gets as many cars as the level's number: with three homes, level 2 gives 0, 0, 1,
    // 1, 2, 2 before shuffling.
    for (std::size_t i = 0; i < _road->homes().size() * level; ++i)
        _homesOfWaitingCars.push_back(static_cast<int>(i) / level);
    Stage::get().random().shuffle(_homesOfWaitingCars);
}

// Puts `item` behind everything that stands nearer to the viewer.
void Game::sortByDepth(Node& item)
{
    // Counts the items whose foot is as high or higher on the screen; that count is the index. It
    // works because the others are already in order, so whoever adds or moves an item has to call
    // this for it.
    const auto isBehind = [&item](const Ref<Node>& other)
    { return other != &item && other->y() <= item.y(); };
    item.setIndex(static_cast<int>(std::ranges::count_if(_items->children(), isBehind)));
}

Ref<Image> Game::addThing(const std::string& pictureName, Cell cell)
{
    const auto item = _items->add<Image>(texture(pictureName));
    // The pivot is the foot, so an item stands on the middle of its cell and its y can be compared
    // with that of others, however tall the picture is.
    item->setPivot(item->width() / 2, item->height() - FOOT_HEIGHT);
    item->setPosition(LANE_GRID.middleOf(cell));
    sortByDepth(*item);
    return item;
}

void Game::layLanes()
{
    _lanes->removeChildren();
    for (const Road::Tile& tile : _road->tiles())
    {
        const Rect box = LANE_GRID.boxOf(tile.cell);
        _lanes->add<Image>(texture(tile.pictureName()))->setPosition(box.x, box.y);
    }
    // A second pass, so that no tile is laid over a turntable.
    for (const Road::Tile& tile : _road->tiles())
        if (tile.isSwitch())
        {
            const Rect box = LANE_GRID.boxOf(tile.cell + Road::TURNTABLE_STEP);
            _lanes->add<Image>(texture("road_switch"))->setPosition(box.x, box.y);
        }
}

// Turns a switch as soon as the finger comes down: the player is in a hurry.
void Game::turnSwitch(const Touch& touch)
{
    Road::Tile* const tile = touch.began() ? switchAt(touch.in(*_village)) : nullptr;
    if (!tile)
        return;
    if (std::ranges::find(_trains, tile->cell, &Train::cell) != _trains.end())
        return play(SoundManager::WRONG); // a car is on the switch
    play(SoundManager::SELECT);
    tile->isBent = !tile->isBent;
    layLanes();
}

// Returns the switch whose tile or turntable is nearest to the finger, which may miss it a little. Distances
// are measured along the slanted ground.
Road::Tile* Game::switchAt(Point place)
{
    constexpr float MAX_DISTANCE = 112;
    const auto distanceTo = [place](Cell cell)
    {
        const Point offset = place - LANE_GRID.middleOf(cell);
        // The ground appears at half its depth, so the vertical offset counts double: 40 across
        // and 30 down make about 72, within reach, but 60 straight down makes 120, too far.
        return std::hypot(offset.x, 2 * offset.y);
    };
    Road::Tile* nearest = nullptr;
    float shortestDistance = MAX_DISTANCE;
    for (const Road::Tile& tile : _road->tiles())
        if (const float distance =
                std::min(distanceTo(tile.cell + Road::TURNTABLE_STEP), distanceTo(tile.cell));
            tile.isSwitch() && distance <= shortestDistance)
        {
            // The tile in the loop is constant; the caller needs the one in the road that it can
            // change.
            nearest = _road->switchAt(tile.cell);
            shortestDistance = distance;
        }
    return nearest;
}

void Game::init(int level)
{
    _departures = every(PACES[level - 1].secondsBetweenCars, [this] { releaseCar(); });
    // The first car leaves at once instead of after the first interval.
    releaseCar();
}

void Game::stopCars()
{
    _departures.cancel();
    for (const auto& train : _trains)
        train->pause();
}

void Game::releaseCar()
{
    // The timer may still fire after the last car has left.
    if (_homesOfWaitingCars.empty())
        return;
    const int homeIndex = _homesOfWaitingCars.back();
    _homesOfWaitingCars.pop_back();
    // The car carries the index of its home, which arrive() compares with the end of its way.
    const auto train = _items->add<Train>(content(), _colors[homeIndex], homeIndex, *_road);
    _trains.push_back(train);
    train->setAlpha(0);
    train->tween(0.4, {.alpha = 1});
    train->steps().everyFrame([this, &train = *train](double elapsed) { drive(train, elapsed); });
}

void Game::drive(Train& train, double elapsed)
{
    // Turns time into tiles: at level 3, 0.35 seconds are half a tile.
    const bool isOnItsWay = train.drive(static_cast<float>(elapsed / PACES[level() - 1].secondsPerTile));
    // Comes before arrive(), which removes the car.
    sortByDepth(train);
    if (!isOnItsWay)
        arrive(train);
}

void Game::arrive(Train& train)
{
    constexpr float MARK_RISE = 100; // less than the points, which start at the same place
    const Cell end = train.cell();
    // The result and the place are worked out before the car is removed, and it isn't used after
    // it has left _trains.
    const bool isRight = _road->at(end).homeIndex == train.homeIndex();
    const Point place = LANE_GRID.middleOf(end);
    _village->add<RisingMark>(make<Image>(texture(isRight ? "icon_correct" : "icon_wrong")), MARK_RISE)
        ->setPosition(place);
    train.removeFromParent();
    std::erase(_trains, &train);
    report(UPDATE_SCORE, isRight, _village->toStage(place));
    // An empty list of waiting cars isn't enough, as others may still be driving.
    if (_homesOfWaitingCars.empty() && _trains.empty())
        raise(LEVEL_COMPLETE);
}

} // namespace homewardtrain

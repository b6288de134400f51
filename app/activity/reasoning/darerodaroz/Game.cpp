/*
 * Turns taps into a route and then plays the route out. Until _route holds as many crystals as the
 * mine, taps only edit it; then touch goes off, and runToNext() and collect() take turns, one
 * crystal a round, until the route is empty or its next crystal is out of reach. The mine knows
 * where the robot stands, while _robot is only the picture, so run() moves the picture first and
 * collect() brings the two together again. A fetched crystal has to leave _crystals, _route and
 * _mine.
 */
#include "app/activity/reasoning/darerodaroz/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/display/SlicedImage.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace darerodaroz
{

namespace
{

constexpr double TILE_TIME = 0.2; // seconds that the robot takes for a tile
constexpr const char* IDLE_ANIMATION = "robot_idle_";
// run() uses the value of a Direction as the index, so the order here has to follow that enum.
constexpr const char* RUN_ANIMATIONS[] = {"robot_right_", "robot_down_", "robot_left_", "robot_up_"};

} // namespace

void Game::initVariables()
{
    _crystalPictures = Ring(textures("crystal_"));
}

void Game::initViews()
{
    constexpr float FRAME_SIZE = 8;
    constexpr float ROBOT_SCALE = 1.12f, LIGHT_HEIGHT = 54; // the light is this high above the robot's feet
    const Grid& floor = Mine::FLOOR;
    const auto field = add<Node>();
    field
        ->add<SlicedImage>(texture("frame"), Insets::all(FRAME_SIZE), floor.width() + 2 * FRAME_SIZE,
                           floor.height() + 2 * FRAME_SIZE)
        ->setPosition(-FRAME_SIZE, -FRAME_SIZE);
    field->add<TiledImage>(texture("tile_ground"), floor.width(), floor.height());
    for (const char* const name : {"lamplight", "veins"})
        field->add<Image>(texture(name));
    BaseDashBoard::fitBelow(*field);
    _crystals = field->add<PieceLayer<Crystal>>(floor);
    _crystals->onTapped([this](Cell cell) { select(cell); });
    _robot = field->add<Node>();
    // The robot lies over the crystals, so it must not take the taps that are meant for them.
    _robot->setTouchable(false);
    const auto light = _robot->add<Image>(texture("robot_light"));
    light->alignPivot();
    light->setY(-LIGHT_HEIGHT);
    _figure = _robot->add<Actor>(content()->assets, IDLE_ANIMATION, Actor::Style{.anchor = {0.5f, 1}});
    _figure->setScale(ROBOT_SCALE);
}

void Game::prepare(int level)
{
    _mine.emplace(document().level(level));
    _route.clear();
    _crystals->clear();
    for (const Cell cell : _mine->crystals())
        _crystals->put(cell, make<Crystal>(content(), _crystalPictures.next()));
    _crystals->setTouchable(true);
    _robot->setPosition(robotPlaceOn(_mine->robot()));
    // hideRobot() may have faded the robot out in the level before.
    _robot->setAlpha(1);
    _figure->act(IDLE_ANIMATION);
}

void Game::select(Cell cell)
{
    Crystal* const crystal = _crystals->at(cell);
    if (!crystal)
        return;
    play(SoundManager::SELECT);
    // A second tap takes a crystal off the route again, and the loop below closes the gap: with A,
    // B and C numbered 1 to 3, a tap on B leaves A with 1 and C with 2.
    if (std::erase(_route, cell))
        crystal->setNumber(0);
    else
        _route.push_back(cell);
    for (int i = 0; i < static_cast<int>(_route.size()); ++i)
        _crystals->at(_route[i])->setNumber(i + 1);
    if (_route.size() == _mine->crystals().size())
    {
        // From here on, the route is being used up from its front, so no tap may change it.
        _crystals->setTouchable(false);
        runToNext();
    }
}

void Game::runToNext()
{
    if (isOver())
        return;
    const Cell cell = _route.front();
    if (_mine->canReach(cell))
        run(cell, [this, cell] { collect(cell); });
    else
        runAway();
}

void Game::collect(Cell cell)
{
    constexpr double NEXT_CRYSTAL_DELAY = 3 * TILE_TIME, END_DELAY = 1;
    report(UPDATE_SCORE, true, _crystals->toStage(_crystals->placeOf(cell)));
    _crystals->takeOut(cell)->leave();
    movesFor(Crystal::LEAVE_TIME);
    _route.erase(_route.begin());
    _mine->fetch(cell);
    // fetch() has set the robot back to the tile in front of the crystal, so this must be read
    // after it. From column 1, the picture runs to a crystal in column 5 and then steps back to
    // column 4.
    const Point place = robotPlaceOn(_mine->robot());
    _robot->tween(TILE_TIME, {.x = place.x, .y = place.y, .then = [this] { _figure->act(IDLE_ANIMATION); }});
    if (!_route.empty())
    {
        after(NEXT_CRYSTAL_DELAY, [this] { runToNext(); });
        return;
    }
    // The clock stops at once, so the wait before LEVEL_COMPLETE costs no time.
    raise(STOP_TIMER);
    after(END_DELAY,
          [this]
          {
              play(SoundManager::SUCCESS);
              if (!isInstruction())
                  hideRobot();
          });
    raiseAfter(END_DELAY, LEVEL_COMPLETE, true);
}

// The robot runs off the floor, if there is a way out.
void Game::runAway()
{
    const auto direction = _mine->wayOut();
    if (!direction)
        return fail();
    Cell cell = _mine->robot();
    // Ends on the first tile beyond the edge: from column 2, counted from 0, a run to the left
    // goes to column -1, which is three tiles or 0.6 seconds.
    while (Mine::FLOOR.contains(cell))
        cell = cell + stepTo(*direction);
    run(cell, [this] { fail(); });
}

// The robot runs along a row or a column.
void Game::run(Cell to, std::function<void()> then)
{
    const Cell offset = to - _mine->robot();
    if (const auto direction = directionOf(offset))
        _figure->act(RUN_ANIMATIONS[static_cast<int>(*direction)]);
    // One of the two offsets is 0 on a straight run, so their sum is the distance. A crystal on
    // the robot's own tile gives 0, which is raised to 1 so that the tween still has a duration.
    const int tileCount = std::max(1, std::abs(offset.col + offset.row));
    const Point place = robotPlaceOn(to);
    movesFor(TILE_TIME * tileCount);
    _robot->tween(TILE_TIME * tileCount,
                  {.x = place.x, .y = place.y, .ease = Ease::LINEAR, .then = std::move(then)});
}

void Game::fail()
{
    hideRobot();
    report(LEVEL_COMPLETE, false);
}

void Game::hideRobot()
{
    _robot->tween(TILE_TIME, {.alpha = 0});
}

Point Game::robotPlaceOn(Cell cell)
{
    constexpr float FOOT_MARGIN = 10;
    const Rect box = Mine::FLOOR.boxOf(cell);
    return {box.center().x, box.bottom() - FOOT_MARGIN};
}

} // namespace darerodaroz

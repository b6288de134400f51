#include "app/activity/attention/shared/RoadGame.h"

#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

#include <algorithm>
#include <cmath>

using namespace stage;

namespace attention
{

namespace
{

constexpr int SIGN_STEP = 60; // after the last obstacle came onto the road
constexpr int OBSTACLE_STEP = 90;

constexpr int FAR_LINE = RoadCourse::LINES - 1;
constexpr int VEHICLE_LINE = 8;
constexpr int VEHICLE_WAY = FAR_LINE - VEHICLE_LINE; // from the far end to the vehicle
constexpr float VEHICLE_LANE_WIDTH = 400;            // from one to the next

float laneX(int lane)
{
    return static_cast<float>(lane - 1) * VEHICLE_LANE_WIDTH;
}

} // namespace

RoadGame::RoadGame(Ref<GameContent> content, Drive drive) : MovingGame(std::move(content)), _drive(drive) {}

void RoadGame::initViews()
{
    constexpr float MIRROR_SCALE = 1.5f;
    const float height = Stage::get().height();
    setClip(Rect{0, 0, Stage::WIDTH, height});
    const auto land = add<Image>(texture("land")), sky = add<Image>(texture("sky"));
    const float horizon = height - land->height(), left = (Stage::WIDTH - land->width()) / 2;
    land->setPosition(left, horizon);
    sky->setPosition(left, horizon - sky->height());
    addRow("mountain", _drive.mountains, horizon, 1);
    _road = add<Road>(content(), _drive.topSpeed);
    addRow("foggy", WHITE, horizon, 0.5f);
    if (_drive.hasHeadlights)
        addHeadlights();
    _traffic = add<Node>();
    for (Node* const layer : {static_cast<Node*>(_road.get()), _traffic.get()})
        layer->setPosition(Stage::WIDTH / 2, height);
    addVehicle();
    _mirror = add<RearMirror>(content());
    _mirror->setScale(MIRROR_SCALE);
    _mirror->setPosition(Stage::WIDTH / 2, height / 2 - _mirror->height());
    collectObstacles();
}

// Repeats a picture along the horizon, with `partAbove` of it above.
void RoadGame::addRow(const char* picture, Color tint, float horizon, float partAbove)
{
    const auto row = texture(picture);
    add<TiledImage>(row, Stage::WIDTH, row->height(), tint)->setY(horizon - row->height() * partAbove);
}

void RoadGame::addVehicle()
{
    _vehicle = _traffic->add<Clip>(textures(_drive.vehicle), _drive.framesPerSecond.value_or(0));
    _vehicle->alignPivot(0.5f, 1);
    _vehicle->setY(-VEHICLE_LINE * Road::LINE_HEIGHT);
}

// Adds lights that fall on the road in front of the vehicle, on whichever lane, and follow the bend.
void RoadGame::addHeadlights()
{
    constexpr float ABOVE = 38; // from the wheels up to the lights
    constexpr int END = 100;    // the line up to which they reach
    constexpr float SCALE = 2;  // of the road where the vehicle drives
    const auto lights = add<Image>(texture("headlights"));
    lights->alignPivot(0.5f, 1);
    lights->steps().everyFrame(
        [this, end = make<Node>(), &lights = *lights](double)
        {
            _road->putOnLane(*end, 1, END);
            const float x = _vehicle->x(), foot = _vehicle->y() - ABOVE;
            const float aside = end->x() + x * end->scaleX() / SCALE - x;
            const float skew = std::atan2(aside, foot - end->y());
            lights.setPosition(_traffic->position() + Point{x, foot});
            lights.setSkew(skew);
            lights.setScale(1, 1 / std::cos(skew)); // keeps their height despite the skew
        });
}

void RoadGame::collectObstacles()
{
    std::vector<Obstacle> obstacles;
    const auto add = [&](const Ref<Texture>& texture, int lane, bool isRoadBlock)
    {
        const auto picture = make<Image>(texture);
        picture->alignPivot(0.5f, 1);
        obstacles.push_back({picture, lane, isRoadBlock});
    };
    const auto rocks = textures("obstacle_");
    for (int lane = 0; lane < Road::LANES; ++lane)
        for (int i = 0; i < static_cast<int>(rocks.size()); ++i)
        {
            add(rocks[i], lane, false);
            if (_drive.hasRoadBlocks && i % 2 == 0)
                add(texture("icon_construction"), lane, true);
        }
    _obstacles = Ring<Obstacle>::shuffled(std::move(obstacles), Stage::get().random());
    _next = _obstacles.next();
}

void RoadGame::initControllers()
{
    MovingGame::initControllers();
    onTouch(
        [this](const Touch& touch)
        {
            if (touch.began())
                changeLane(_lane + (touch.in(*_traffic).x < laneX(_lane) ? -1 : 1));
        });
}

// Puts what was still moving in the last run into its place.
void RoadGame::prepare(int)
{
    _traffic->removeChildren();
    if (_obstacle)
        _traffic->add(_obstacle->picture);
    _traffic->add(_vehicle);
    _vehicle->setX(laneX(_lane));
    _vehicle->setRotation(0);
}

void RoadGame::showNextSign()
{
    _mirror->showSign(_next.lane);
}

void RoadGame::changeLane(int lane)
{
    constexpr double LEAN_TIME = 0.08, SWAY_TIME = 0.2;
    constexpr float LEAN = 0.07f;
    lane = std::clamp(lane, 0, Road::LANES - 1);
    if (lane == _lane)
        return;
    const float lean = lane < _lane ? -LEAN : LEAN;
    _lane = lane;
    _vehicle->tween(SWAY_TIME, {.x = laneX(lane), .ease = Ease::CUBIC_OUT});
    _vehicle->tween(LEAN_TIME, {.rotation = lean});
    _vehicle->tween(SWAY_TIME, {.rotation = 0, .delay = LEAN_TIME});
}

// --- The drive

void RoadGame::step()
{
    _road->advance();
    if (!_drive.framesPerSecond)
        _vehicle->setRate(static_cast<float>(_road->speed()));
    ++_stepsSinceObstacle;
    if (_stepsSinceObstacle == SIGN_STEP)
        showNextSign();
    if (_stepsSinceObstacle == OBSTACLE_STEP)
    {
        _stepsSinceObstacle = 0;
        _obstacleWay = 0;
        _obstacle = std::exchange(_next, _obstacles.next());
        _obstacle->picture->setRotation(0);
        _traffic->addAt(*_obstacle->picture, 0);
    }
    if (_obstacle)
        moveObstacle();
}

void RoadGame::moveObstacle()
{
    const int lines = _road->speed() / 2;
    _obstacleWay += lines;
    if (_obstacleWay >= FAR_LINE)
    {
        leave(*_obstacle->picture);
        _obstacle.reset();
        return hideSign();
    }
    const bool isPassing = _obstacleWay > VEHICLE_WAY;
    if (_obstacle->lane == _lane && _obstacleWay + lines >= VEHICLE_WAY && (!isPassing || _drive.meetsLate))
        return meetObstacle();
    if (isPassing)
        _obstacle->picture->toTop();
}

// Slides an obstacle out below the screen, whose edge its foot has reached.
void RoadGame::leave(Node& passed)
{
    constexpr double TIME = 0.25;
    passed.tween(TIME, {.dy = passed.height(), .ease = Ease::LINEAR, .then = [&passed] {
                            passed.removeFromParent();
                        }});
}

void RoadGame::meetObstacle()
{
    constexpr double TOSS_TIME = 0.5;
    Node& thrown = *_obstacle->picture;
    const float side = _lane == 0 ? -1 : 1;
    const bool isRoadBlock = _obstacle->isRoadBlock;
    _obstacle.reset();
    hideSign();
    thrown.tween(TOSS_TIME,
                 {.dx = side * 300, .dy = -200, .alpha = 0, .spin = side * 1.5f, .then = [&thrown] {
                      thrown.removeFromParent();
                  }});
    onMet(!isRoadBlock);
}

void RoadGame::show(float part)
{
    _road->show(part);
    if (!_obstacle)
        return;
    // Obstacles come out of the mist.
    constexpr float MIST = 24;
    const float way = static_cast<float>(_obstacleWay) + static_cast<float>(_road->speed() / 2) * part;
    _road->putOnLane(*_obstacle->picture, _obstacle->lane, static_cast<float>(FAR_LINE) - way);
    _obstacle->picture->setAlpha(std::min(way / MIST, 1.f));
}

} // namespace attention

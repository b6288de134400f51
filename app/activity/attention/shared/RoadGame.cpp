/*
 * Runs an endless drive in which obstacles come down the road towards a vehicle that changes
 * lanes. Each step() advances the road, counts towards the next sign and obstacle, and moves the
 * current obstacle until it is hit or has passed. show() only draws the state between two steps.
 * `_next` is always drawn from the ring ahead of time, so that the mirror can announce it before
 * it becomes `_obstacle`. Pictures that are tossed or slide out remove themselves from `_traffic`
 * when their tween ends.
 */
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

// When the next obstacle's sign and the obstacle itself appear, in steps since the previous obstacle.
constexpr int SIGN_STEP = 60, OBSTACLE_STEP = 90;

constexpr int FAR_LINE = RoadCourse::LINES - 1;
constexpr int VEHICLE_LINE = 8;
// 149 - 8 = 141 lines from the far end to the vehicle.
constexpr int LINES_TO_VEHICLE = FAR_LINE - VEHICLE_LINE;
constexpr float VEHICLE_LANE_WIDTH = 400; // between the middles of two lanes, where the vehicle drives

// Gives -400, 0 and 400 for lanes 0 to 2, relative to the middle of `_traffic`.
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
    addRow("mountain", _drive.mountainTint, horizon, 1);
    _road = add<Road>(content(), _drive.topSpeed);
    addRow("foggy", WHITE, horizon, 0.5f);
    if (_drive.hasHeadlights)
        addHeadlights();
    _traffic = add<Node>();
    // Both layers share one origin, the middle of the stage's lower edge. Thus positions that
    // Road::putOnLane() sets are also right for children of `_traffic`.
    for (Node* const layer : {static_cast<Node*>(_road.get()), _traffic.get()})
        layer->setPosition(Stage::WIDTH / 2, height);
    addVehicle();
    _mirror = add<RearMirror>(content());
    _mirror->setScale(MIRROR_SCALE);
    _mirror->setPosition(Stage::WIDTH / 2, height / 2 - _mirror->height());
    collectObstacles();
}

// Repeats a picture along the horizon. `fractionAbove` of its height, 0 to 1, lies above the horizon.
void RoadGame::addRow(const char* pictureName, Color tint, float horizon, float fractionAbove)
{
    const auto row = texture(pictureName);
    add<TiledImage>(row, Stage::WIDTH, row->height(), tint)->setY(horizon - row->height() * fractionAbove);
}

void RoadGame::addVehicle()
{
    // Without a rate of its own, the clip starts at 0 and gets the road's speed as its rate in
    // step().
    _vehicle = _traffic->add<Clip>(textures(_drive.vehicle), _drive.framesPerSecond.value_or(0));
    _vehicle->alignPivot(0.5f, 1);
    _vehicle->setY(-VEHICLE_LINE * Road::LINE_HEIGHT);
}

// Adds the headlights' beam on the road. It starts at the vehicle and follows the bend of the road.
void RoadGame::addHeadlights()
{
    constexpr float LIGHTS_HEIGHT = 38; // above the wheels
    constexpr int END_LINE = 100;       // the line of the road that the light reaches
    constexpr float LANE_SCALE = 2;     // VEHICLE_LANE_WIDTH relative to a lane of the road at scale 1
    const auto lights = add<Image>(texture("headlights"));
    lights->alignPivot(0.5f, 1);
    lights->steps().everyFrame(
        [this, farEnd = make<Node>(), &lights = *lights](double)
        {
            // `farEnd` is never displayed; it only lets the road work out the place and scale of
            // the middle lane at END_LINE.
            _road->putOnLane(*farEnd, 1, END_LINE);
            const float x = _vehicle->x(), lightsY = _vehicle->y() - LIGHTS_HEIGHT;
            const float shift = farEnd->x() + x * farEnd->scaleX() / LANE_SCALE - x;
            const float skew = std::atan2(shift, lightsY - farEnd->y());
            lights.setPosition(_traffic->position() + Point{x, lightsY});
            lights.setSkew(skew);
            lights.setScale(1, 1 / std::cos(skew)); // so that the skew doesn't change their height
        });
}

void RoadGame::collectObstacles()
{
    std::vector<Obstacle> obstacles;
    const auto add = [&](const Ref<Texture>& texture, int lane, bool isRoadBlock)
    {
        // Each obstacle has a picture of its own, since one may still be sliding out or flying off
        // when another appears.
        const auto picture = make<Image>(texture);
        picture->alignPivot(0.5f, 1);
        obstacles.push_back({picture, lane, isRoadBlock});
    };
    const auto rocks = textures("obstacle_");
    for (int lane = 0; lane < Road::LANES; ++lane)
        for (int i = 0; i < static_cast<int>(rocks.size()); ++i)
        {
            add(rocks[i], lane, false);
            // Every second rock, from the first, brings a road block along: four rock pictures
            // would make 12 rocks and 6 road blocks over the three lanes.
            if (_drive.hasRoadBlocks && i % 2 == 0)
                add(texture("icon_construction"), lane, true);
        }
    _obstacles = Ring<Obstacle>::shuffled(std::move(obstacles), Stage::get().random());
    // Must be filled before the first step, as showNextSign() and step() read it.
    _next = _obstacles.next();
}

void RoadGame::initControllers()
{
    // Registers the frame callback that drives step() and show(); without it the drive would stand
    // still.
    MovingGame::initControllers();
    onTouch(
        [this](const Touch& touch)
        {
            // Compares with the middle of the lane the vehicle is heading for, not with its
            // current x, so a quick second touch works during the sway.
            if (touch.began())
                changeLane(_lane + (touch.in(*_traffic).x < laneX(_lane) ? -1 : 1));
        });
}

// Tidies up after the last run: removes obstacles that were hit or passed, and puts the vehicle on its lane.
void RoadGame::prepare(int)
{
    _traffic->removeChildren();
    // An obstacle that was still on its way stays in play. It goes in before the vehicle, and so
    // is drawn behind it.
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
    // After the clamp, a touch beyond an outer lane ends here, without a lean.
    if (lane == _lane)
        return;
    const float lean = lane < _lane ? -LEAN : LEAN;
    _lane = lane;
    _vehicle->tween(SWAY_TIME, {.x = laneX(lane), .ease = Ease::CUBIC_OUT});
    // Leans for 0.08 s, then straightens up by 0.28 s, shortly after the sideways move ends at 0.2
    // s.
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
        _linesTravelled = 0;
        // The obstacle that the sign announced enters the road, and the one after it is drawn at
        // once for the next sign.
        _obstacle = std::exchange(_next, _obstacles.next());
        // A hit may have left the picture turned. Its place, scale and alpha need no reset here,
        // because show() sets them.
        _obstacle->picture->setRotation(0);
        _traffic->addAt(*_obstacle->picture, 0);
    }
    if (_obstacle)
        moveObstacle();
}

void RoadGame::moveObstacle()
{
    // Half the speed, rounded down: speed 10 gives 5 lines per step, and speed 1 gives none, so
    // just after brake() an obstacle stands still for a step.
    const int linesPerStep = _road->speed() / 2;
    _linesTravelled += linesPerStep;
    if (_linesTravelled >= FAR_LINE)
    {
        // The picture remains a child of `_traffic`, so it can finish its slide after `_obstacle`
        // is reset.
        slideOut(*_obstacle->picture);
        _obstacle.reset();
        return hideSign();
    }
    const bool isPassing = _linesTravelled > LINES_TO_VEHICLE;
    // A hit counts as soon as the next step would reach the vehicle. At 5 lines per step, an
    // obstacle at 135 is still free (140 < 141), and at 140 it is hit. At 145 it is already
    // passing, so only `canHitLate` still allows a hit.
    if (_obstacle->lane == _lane && _linesTravelled + linesPerStep >= LINES_TO_VEHICLE
        && (!isPassing || _drive.canHitLate))
        return hitObstacle();
    // It is now nearer than the vehicle and has to be drawn over it.
    if (isPassing)
        _obstacle->picture->toTop();
}

// Slides an obstacle off the screen after it has passed the vehicle.
void RoadGame::slideOut(Node& passedObstacle)
{
    constexpr double SLIDE_TIME = 0.25;
    passedObstacle.tween(SLIDE_TIME,
                         {.dy = passedObstacle.height(), .ease = Ease::LINEAR, .then = [&passedObstacle] {
                              passedObstacle.removeFromParent();
                          }});
}

void RoadGame::hitObstacle()
{
    constexpr double TOSS_TIME = 0.5;
    Node& tossedObstacle = *_obstacle->picture;
    // From the left lane the obstacle flies off to the left, from the other two to the right.
    const float side = _lane == 0 ? -1 : 1;
    const bool isRoadBlock = _obstacle->isRoadBlock;
    // Cleared before onHit(), so that the same obstacle can't be hit again in the next step. What
    // is needed later has been copied above.
    _obstacle.reset();
    hideSign();
    tossedObstacle.tween(
        TOSS_TIME, {.dx = side * 300, .dy = -200, .alpha = 0, .spin = side * 1.5f, .then = [&tossedObstacle] {
                        tossedObstacle.removeFromParent();
                    }});
    onHit(!isRoadBlock);
}

void RoadGame::show(float stepProgress)
{
    // The road has to be drawn first, because putOnLane() uses the progress stored there.
    _road->show(stepProgress);
    if (!_obstacle)
        return;
    // Obstacles fade in, as if they came out of mist.
    constexpr float MIST_LINES = 24;
    const float linesTravelled =
        static_cast<float>(_linesTravelled) + static_cast<float>(_road->speed() / 2) * stepProgress;
    _road->putOnLane(*_obstacle->picture, _obstacle->lane, static_cast<float>(FAR_LINE) - linesTravelled);
    _obstacle->picture->setAlpha(std::min(linesTravelled / MIST_LINES, 1.f));
}

} // namespace attention

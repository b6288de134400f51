#include "app/activity/space/ruvudodariz/Pitch.h"

#include "stage/Stage.h"

using namespace stage;

namespace ruvudodariz
{

namespace
{

constexpr Material SAND{.elasticity = 0.25f, .friction = 10, .rollingFriction = 10};
constexpr Material LEATHER{.elasticity = 0.75f, .friction = 10, .rollingFriction = 10};
constexpr Rect CRAB_BOX{-50, -80, 100, 80}; // relative to the crab's foot
constexpr double JUDGE_INTERVAL = 1. / 240; // short, so that a fast ball can't pass the goal unnoticed

// The bar, the post and the lower edge of the net, as the pictures show them.
const std::vector<std::vector<Point>> GOAL_OPEN_LEFT = {{{0, 0}, {80, 10}, {79, 11}, {0, 1}},
                                                        {{79, 11}, {80, 10}, {120, 200}, {119, 200}},
                                                        {{0, 119}, {119, 200}, {120, 200}, {0, 120}}};
const std::vector<std::vector<Point>> GOAL_OPEN_RIGHT = {{{40, 10}, {120, 0}, {120, 1}, {41, 11}},
                                                         {{40, 10}, {41, 11}, {1, 200}, {0, 200}},
                                                         {{1, 119}, {120, 199}, {120, 200}, {1, 120}}};

} // namespace

Pitch::Pitch(Steps& owner, const Beach& beach, float screenTop, Node& ball, Node& crab, Listener onResult)
    : _world(owner, {.gravity = {0, Shot::GRAVITY}}),
      // A ball counts as lost once half of it is beside the stage: it might come to rest out of sight.
      _goalArea(beach.goal.innerArea()), _visibleArea{0, screenTop - BALL_RADIUS, Stage::WIDTH,
                                                      beach.depth - screenTop + 2 * BALL_RADIUS},
      _onResult(std::move(onResult)), _judgingSteps(owner)
{
    _ground = _world.add(Body::Kind::STATIC);
    for (const Beach::Block& block : beach.ground)
        _ground->addPolygon(block, SAND);
    addGoal(beach.goal);
    if (beach.crab)
    {
        crab.setPosition(beach.crab->foot);
        const auto body = _world.add(crab, Body::Kind::CARRIER);
        body->addRect(CRAB_BOX);
        body->follow([jumper = *beach.crab](double time) { return jumper.footAt(time); });
    }

    ball.setPosition(beach.ball);
    ball.setRotation(0);
    _ball = _world.add(ball);
    _ball->addCircle(BALL_RADIUS, LEATHER);
    _ball->setMass(1);
    _judgingSteps.atFixedRate(JUDGE_INTERVAL,
                              [this]
                              {
                                  pushOutwards();
                                  judge();
                              });
}

void Pitch::addGoal(const Beach::Goal& goal)
{
    const auto frame = _world.add(Body::Kind::STATIC, goal.place);
    for (const std::vector<Point>& bar : goal.opensToTheLeft() ? GOAL_OPEN_LEFT : GOAL_OPEN_RIGHT)
        frame->addPolygon(bar);
}

void Pitch::onBounce(std::function<void(Point place)> listener)
{
    constexpr float MIN_SPEED = 60, PROBE_DEPTH = 4;
    _world.onContact(
        [this, listener = std::move(listener)](Body&, Body&)
        {
            const Point foot = _ball->position() + Point{0, BALL_RADIUS};
            if (_ball->velocity().y < -MIN_SPEED && _ground->contains(foot + Point{0, PROBE_DEPTH}))
                listener(foot);
        });
}

// Pushes a ball beside the stage farther out, so that it can't come to rest where long phones show it.
void Pitch::pushOutwards()
{
    constexpr float PUSH_SPEED = 8;
    const float x = _ball->position().x;
    if (x < 0 || x > Stage::WIDTH)
        _ball->setVelocity(_ball->velocity() + Point{x < 0 ? -PUSH_SPEED : PUSH_SPEED, 0});
}

void Pitch::judge()
{
    const Point ballPlace = _ball->position();
    const bool isGoal = _goalArea.contains(ballPlace);
    if (_hasResult || (!isGoal && _visibleArea.contains(ballPlace)))
        return;
    _hasResult = true;
    _onResult(isGoal);
}

} // namespace ruvudodariz

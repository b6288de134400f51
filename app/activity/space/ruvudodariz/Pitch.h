#pragma once

#include "app/activity/space/ruvudodariz/Beach.h"
#include "app/activity/space/ruvudodariz/Shot.h"
#include "stage/physics/World.h"

#include <functional>

namespace ruvudodariz
{

// The physics of a beach: what the ball bounces off, and whether it has gone into the goal or off the screen.
// It shows nothing, but it moves the pictures of ball and crab.
class Pitch
{
public:
    static constexpr float BALL_RADIUS = 40;
    using Listener = std::function<void(bool isGoal)>;

    // `screenTop`: the upper edge of the screen, in the beach's coordinates.
    Pitch(stage::Steps& owner, const Beach& beach, float screenTop, stage::Node& ball, stage::Node& crab,
          Listener onResult);

    // The listener is called with the place where the ball bounces up from the sand, unless the ball is slow.
    void onBounce(std::function<void(stage::Point place)> listener);

    // True when the ball lies still, neither in the goal nor lost.
    bool canShoot() const { return !_hasResult && _ball->rests(); }
    void shoot(const Shot& shot) { _ball->setVelocity(shot.velocity); }
    void standStill() { _world.pause(); }

private:
    void addGoal(const Beach::Goal& goal);
    void pushOutwards();
    void judge();

    stage::World _world;
    stage::Ref<stage::Body> _ground, _ball;
    stage::Rect _goalArea, _visibleArea;
    bool _hasResult = false;
    Listener _onResult;
    stage::Steps _judgingSteps;
};

} // namespace ruvudodariz

#include "app/activity/reasoning/dorazuzidozori/TestTube.h"

#include "stage/display/Image.h"

using namespace stage;

namespace dorazuzidozori
{

namespace
{

constexpr float SPHERE_DIAMETER = 80;
constexpr double MOVE_TIME = 0.2;

// The y of the middle of a sphere that rests on `sphereCountBelow` others. A lifted sphere is at 0.
float restingYAbove(int sphereCountBelow)
{
    return SPHERE_DIAMETER * static_cast<float>(Rack::TUBE_CAPACITY - sphereCountBelow);
}

} // namespace

TestTube::TestTube(Ref<GameContent> content, const Rack::Tube& spheres) : GameNode(std::move(content))
{
    add<Image>(texture("testtube_back"));
    _spheres = add<Node>();
    _spheres->setX(TUBE_WIDTH / 2);
    add<Image>(texture("testtube_front"));
    for (const int color : spheres)
    {
        const auto sphere = _spheres->add<Image>(texture("sphere_" + std::to_string(color)));
        sphere->alignPivot();
        sphere->setY(restingYAbove(sphere->index()));
    }
}

void TestTube::popUp()
{
    Node& sphere = topSphere();
    sphere.stopTweens();
    sphere.setTouchable(true);
    sphere.setScale(1);
    sphere.tween(MOVE_TIME, {.x = 0, .y = 0}); // it may still be on its way from another tube
}

void TestTube::putDown()
{
    topSphere().stopTweens();
    sink(topSphere());
}

void TestTube::passSphere(TestTube& to)
{
    Node& sphere = topSphere();
    sphere.changeParent(*to._spheres);
    sphere.setTouchable(false); // it flies past other tubes
    sphere.stopTweens();
    sphere.tween(MOVE_TIME, {.x = 0, .y = 0, .then = [&to, &sphere] { to.sink(sphere); }});
}

// The sphere falls, and bounces a little.
void TestTube::sink(Node& sphere)
{
    constexpr float BOUNCE_HEIGHT = 9;
    constexpr double BOUNCE_TIME = 0.08;
    const float restingY = restingYAbove(sphere.index());
    const auto fall = [&sphere, restingY]
    { sphere.tween(BOUNCE_TIME, {.y = restingY, .ease = Ease::QUAD_IN}); };
    const auto bounce = [&sphere, restingY, fall]
    { sphere.tween(BOUNCE_TIME, {.y = restingY - BOUNCE_HEIGHT, .then = fall}); };
    sphere.tween(MOVE_TIME, {.x = 0, .y = restingY, .ease = Ease::QUAD_IN, .then = bounce});
}

void TestTube::cheer()
{
    constexpr double DELAY_STEP = 0.05, SWELL_TIME = 0.12;
    double delay = 3 * MOVE_TIME; // the last sphere still has to land
    for (const auto& sphere : _spheres->children())
        sphere->tween(SWELL_TIME, {.scale = 1.16f, .delay = delay += DELAY_STEP, .then = [&sphere = *sphere] {
                                       sphere.tween(2 * SWELL_TIME, {.scale = 1});
                                   }});
}

} // namespace dorazuzidozori

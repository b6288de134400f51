#include "app/activity/space/shared/Course.h"

using namespace stage;

namespace space
{

namespace
{

constexpr Material BOUNCY{.elasticity = 1};
constexpr float ROUTE_THICKNESS = 4;

// The ground under a piece of a line is a thin triangle. Returns its third corner, never above the line.
Point cornerBelow(Point from, Point to)
{
    if (from.x == to.x)
        return {to.x + ROUTE_THICKNESS, to.y};
    const Point rightEnd = from.x < to.x ? to : from;
    return {rightEnd.x, rightEnd.y + ROUTE_THICKNESS};
}

} // namespace

Course::Course(Steps& owner, const Cliff& cliff, const Obstacles& obstacles, Node& piggy)
    : _cliff(cliff), _world(owner, {.spinDrag = 0})
{
    const auto rock = _world.add(Body::Kind::STATIC);
    for (int index = 0; index < cliff.size(); ++index)
        if (const Cell cell = cliff.cellOf(index); cliff.isRock(cell))
            rock->addRect(cliff.boxOf(cell), BOUNCY);
    for (const Cliff::Obstacle& obstacle : cliff.obstacles())
        obstacles.createBody(obstacle.name, _world, obstacle.place);

    piggy.setPosition(cliff.footOf(cliff.piggy) - Point{0, PIGGY_RADIUS});
    _piggy = _world.add(piggy);
    _piggy->addCircle(PIGGY_RADIUS, BOUNCY);
    _piggy->setMass(1);
    _world.pause();
}

void Course::addLine(const std::vector<Point>& line)
{
    // Skips points close to the previous one, so that a trembling hand draws no bumps that brake the piggy.
    constexpr float MIN_STEP = 24;
    const auto ground = _world.add(Body::Kind::STATIC);
    Point from = line.front();
    for (const Point& to : line)
    {
        const bool isLast = &to == &line.back();
        if ((to - from).length() < (isLast ? ROUTE_THICKNESS : MIN_STEP))
            continue;
        ground->addPolygon({from, to, cornerBelow(from, to)});
        from = to;
    }
}

void Course::roll(float spin)
{
    _piggy->setSpin(spin);
    _world.resume();
}

void Course::placeAtHome()
{
    _piggy->setPosition(homePosition());
    _piggy->setRotation(0);
    _piggy->setVelocity({});
}

} // namespace space

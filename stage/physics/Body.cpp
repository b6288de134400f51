/*
 * Wraps a Box2D body, converting between the stage's units and the library's metres, and adds what
 * the library lacks: rolling friction, pendulums that keep their swing, bodies that follow a path
 * and a test for rest. beforeStep() moves a body along its path; afterStep() copies the new place
 * to the picture and prepares the friction for the next step. After remove() the library's body is
 * null: the public methods then do nothing or return defaults, while the private helpers rely on a
 * body being there.
 */
#include "stage/physics/Body.h"

#include "stage/physics/Units.h"
#include "stage/physics/World.h"

#include <bit>

namespace stage
{

namespace
{

// In units. The physics library fails with thinner shapes, and with corners that are closer together.
constexpr float MIN_THICKNESS = 0.25f;
// Enough to hold a ball on a slope of 45 degrees, and some to spare.
constexpr float MAX_ROLLING_FRICTION = 1.2f;
constexpr float STILL_SPEED = 0.5f;   // units a second
constexpr float STILL_SPIN = 0.02f;   // radians a second
constexpr int STEPS_TO_REST = 24;     // a tenth of a second
constexpr float FOLLOW_FREQUENCY = 5; // hertz; the higher, the faster a grabbed body follows the finger

// How far `corner` stands out to the left of the way from `from` to `to`.
float bulge(Point from, Point corner, Point to)
{
    // The cross product divided by the length is a distance in units. On the way from (0, 0) to
    // (4, 0), the corner (2, -1) gives 1 and (2, 1) gives -1.
    const Point way = to - from, toCorner = corner - from;
    const float length = way.length();
    return length > 0 ? (way.y * toCorner.x - way.x * toCorner.y) / length : 0;
}

// The corners of the points' convex hull; fewer than three when it is thinner than MIN_THICKNESS.
std::vector<b2Vec2> convexHull(std::vector<Point> points)
{
    // Points that aren't finite would break the order that the sorting needs.
    for (const Point point : points)
        if (!std::isfinite(point.x) || !std::isfinite(point.y))
            return {};
    std::sort(points.begin(), points.end(),
              [](Point a, Point b) { return a.x != b.x ? a.x < b.x : a.y < b.y; });

    std::vector<b2Vec2> corners;
    // The first pass goes from left to right, the second back over the reversed points.
    for (int side = 0; side < 2; ++side)
    {
        std::vector<Point> chain; // the hull's upper or lower half
        for (const Point point : points)
        {
            // Drops corners that bend inwards, repeat a point or hardly stand out. Between (0, 0)
            // and (10, 0), the point (5, -0.1) bulges by 0.1 and goes, while (5, -1) stays.
            while (chain.size() > 1 && bulge(chain[chain.size() - 2], chain.back(), point) < MIN_THICKNESS)
                chain.pop_back();
            chain.push_back(point);
        }
        // The last point of each chain is left out, since the other chain starts with it.
        for (std::size_t i = 0; i + 1 < chain.size(); ++i)
            corners.push_back(toMetres(chain[i]));
        std::reverse(points.begin(), points.end());
    }
    return corners;
}

b2FixtureDef definitionOf(const b2Shape& shape, const Material& material)
{
    b2FixtureDef definition;
    definition.shape = &shape;
    definition.density = material.density;
    definition.friction = material.friction;
    definition.restitution = material.elasticity;
    // The float's bits travel in the user data, so nothing has to be allocated or freed.
    // rollingFrictionOf() turns them back.
    definition.userData.pointer = std::bit_cast<std::uint32_t>(material.rollingFriction);
    return definition;
}

float rollingFrictionOf(b2Fixture* shape)
{
    return std::bit_cast<float>(static_cast<std::uint32_t>(shape->GetUserData().pointer));
}

} // namespace

Body::Body(World& world, b2Body* body, Ref<Node> picture)
    : _world(&world), _body(body), _picture(std::move(picture)), _position(toUnits(body->GetPosition())),
      _rotation(body->GetAngle())
{
    // Leads from the library's body back to this object, which must therefore keep its address.
    _body->GetUserData().pointer = reinterpret_cast<std::uintptr_t>(this);
}

// Doesn't destroy the library's body; remove() does that.
Body::~Body() = default;

// --- Shapes

bool Body::addCircle(float radius, Material material, Point center)
{
    // Written as a negation so that a radius that is not a number is refused as well.
    if (!_body || !(radius >= MIN_THICKNESS))
        return false;
    b2CircleShape circle;
    circle.m_radius = radius / UNITS_PER_METRE;
    circle.m_p = toMetres(center);
    const auto definition = definitionOf(circle, material);
    _body->CreateFixture(&definition);
    // In metres. The largest circle is the lever arm in resistRolling().
    _radius = std::max(_radius, circle.m_radius);
    // One joint to the ground serves all circles of the body. Its force limit stays at zero, so it
    // brakes only turning, and only as far as resistRolling() allows.
    if (!_rollingJoint && _body->GetType() == b2_dynamicBody)
    {
        b2FrictionJointDef joint;
        joint.Initialize(_world->_ground, _body, _body->GetPosition());
        _rollingJoint = static_cast<b2FrictionJoint*>(_body->GetWorld()->CreateJoint(&joint));
    }
    return true;
}

bool Body::addBox(float width, float height, Material material)
{
    return addRect({-width / 2, -height / 2, width, height}, material);
}

bool Body::addRect(Rect area, Material material)
{
    return addPolygon(
        {{area.x, area.y}, {area.right(), area.y}, {area.right(), area.bottom()}, {area.x, area.bottom()}},
        material);
}

bool Body::addPolygon(const std::vector<Point>& points, Material material)
{
    // A hull with more corners than the library takes is refused, not simplified.
    const std::vector<b2Vec2> corners = convexHull(points);
    if (!_body || corners.size() < 3 || corners.size() > b2_maxPolygonVertices)
        return false;
    b2PolygonShape polygon;
    polygon.Set(corners.data(), static_cast<int>(corners.size()));
    const auto definition = definitionOf(polygon, material);
    _body->CreateFixture(&definition);
    return true;
}

// --- Movement

Point Body::velocity() const
{
    return _body ? toUnits(_body->GetLinearVelocity()) : Point{};
}

float Body::spin() const
{
    return _body ? _body->GetAngularVelocity() : 0;
}

void Body::setPosition(Point position)
{
    if (!_body)
        return;
    _body->SetTransform(toMetres(position), _body->GetAngle());
    // Moving a body doesn't wake it, and a sleeping body would stay in the air at its new place.
    _body->SetAwake(true);
    updatePosition();
}

void Body::setRotation(float radians)
{
    if (!_body)
        return;
    _body->SetTransform(_body->GetPosition(), radians);
    _body->SetAwake(true);
    updatePosition();
}

void Body::setVelocity(Point velocity)
{
    if (!_body)
        return;
    _body->SetLinearVelocity(toMetres(velocity));
    // The new speed sets the energy a pendulum has to keep; otherwise keepPendulumEnergy() would
    // work against it. The body also has to prove anew that it is still.
    _pendulumEnergy = totalEnergy();
    _stillStepCount = 0;
}

void Body::setSpin(float radiansPerSecond)
{
    if (!_body)
        return;
    _body->SetAngularVelocity(radiansPerSecond);
    _pendulumEnergy = totalEnergy();
    _stillStepCount = 0;
}

void Body::setMass(float mass)
{
    if (!_body)
        return;
    b2MassData massData;
    _body->GetMassData(&massData);
    // The inertia grows in proportion, so the mass stays distributed as before: from mass 2 to 6,
    // both triple. This needs the old mass and so comes first.
    massData.I *= mass / massData.mass;
    massData.mass = mass;
    _body->SetMassData(&massData);
}

void Body::follow(std::function<Point(double time)> path)
{
    _path = std::move(path);
    // beforeStep() advances the time before it asks for a place, so the path is first asked for
    // the end of one step, not for 0.
    _pathTime = 0;
}

bool Body::rests() const
{
    return _body && (!_body->IsAwake() || _stillStepCount >= STEPS_TO_REST);
}

bool Body::contains(Point point) const
{
    for (b2Fixture* shape = _body ? _body->GetFixtureList() : nullptr; shape; shape = shape->GetNext())
        if (shape->TestPoint(toMetres(point)))
            return true;
    return false;
}

// --- Holding the body

void Body::hang(Point pivot)
{
    // A body is held by one joint at a time, so hanging it ends a grab and the reverse.
    letGo();
    if (!_body)
        return;
    b2RevoluteJointDef joint;
    joint.Initialize(_world->_ground, _body, toMetres(pivot));
    _holdingJoint = _body->GetWorld()->CreateJoint(&joint);
    _pendulumEnergy = totalEnergy();
}

void Body::grab(Point finger)
{
    letGo();
    if (!_body)
        return;
    b2MouseJointDef joint;
    joint.bodyA = _world->_ground;
    joint.bodyB = _body;
    joint.target = toMetres(finger);
    // In proportion to the mass, so that heavy and light bodies follow equally fast.
    joint.maxForce = 1000 * _body->GetMass();
    // The damping ratio of 1 lets the body reach the finger without swinging past it.
    b2LinearStiffness(joint.stiffness, joint.damping, FOLLOW_FREQUENCY, 1, joint.bodyA, joint.bodyB);
    _holdingJoint = _body->GetWorld()->CreateJoint(&joint);
    allowTurning(false);
    _body->SetAwake(true);
}

void Body::pull(Point finger)
{
    // A hanging body has a joint of another type and ignores the finger.
    if (_holdingJoint && _holdingJoint->GetType() == e_mouseJoint)
        static_cast<b2MouseJoint*>(_holdingJoint)->SetTarget(toMetres(finger));
}

void Body::letGo()
{
    // Also covers a removed body, since remove() clears the joint.
    if (!_holdingJoint)
        return;
    _body->GetWorld()->DestroyJoint(std::exchange(_holdingJoint, nullptr));
    allowTurning(true);
    _body->SetAwake(true);
}

void Body::allowTurning(bool isAllowed)
{
    const float mass = _body->GetMass(); // which the next call would recompute
    _body->SetFixedRotation(!isAllowed);
    setMass(mass);
}

void Body::remove()
{
    if (!_body)
        return;
    // The world's list may hold the last other reference, and erasing it must not delete this
    // object in the middle of the call.
    const Ref<Body> self(this);
    // Destroys the body's joints too, so their pointers are only cleared below.
    _body->GetWorld()->DestroyBody(_body);
    _body = nullptr;
    _rollingJoint = nullptr;
    _holdingJoint = nullptr;
    _picture = nullptr;
    _path = nullptr;
    std::erase(_world->_bodies, self);
}

// --- Steps of the world

void Body::beforeStep()
{
    if (!_path)
        return;
    _pathTime += STEP_TIME;
    const Point place = _path(_pathTime);
    // A path that stands still leaves the body alone, so that it and its neighbours can fall
    // asleep.
    if (place == _position)
        return;
    setPosition(place);
    // Sleeping bodies that lie on this one wouldn't notice that their support has moved.
    for (b2ContactEdge* edge = _body->GetContactList(); edge; edge = edge->next)
        edge->other->SetAwake(true);
}

void Body::afterStep()
{
    // Comes before the check of the type, since bodies that aren't dynamic can move as well.
    updatePosition();
    if (_body->GetType() != b2_dynamicBody)
        return;
    float rollingFriction = 0;
    bool isTouching = false;
    // The list also holds pairs whose bounding boxes merely overlap, hence the check for touching.
    for (b2ContactEdge* edge = _body->GetContactList(); edge; edge = edge->next)
        if (edge->contact->IsTouching())
        {
            isTouching = true;
            // The geometric mean of both materials: 0.4 and 0.9 give 0.6, and a zero on either
            // side gives none. The contact with the most friction counts.
            rollingFriction = std::max(rollingFriction,
                                       std::sqrt(rollingFrictionOf(edge->contact->GetFixtureA())
                                                 * rollingFrictionOf(edge->contact->GetFixtureB())));
        }
    // Must be updated before the next two calls, which both read it.
    _touchingStepCount = isTouching ? _touchingStepCount + 1 : 0;
    resistRolling(rollingFriction);
    if (_holdingJoint && _holdingJoint->GetType() == e_revoluteJoint)
        keepPendulumEnergy();

    // A thrown body is still for a moment at its highest point, but nothing supports it there.
    // Without gravity, no support is needed.
    const bool isSupported = isTouching || _body->GetWorld()->GetGravity().LengthSquared() == 0;
    const bool isStill = velocity().length() < STILL_SPEED && std::abs(spin()) < STILL_SPIN;
    _stillStepCount = isSupported && isStill ? _stillStepCount + 1 : 0;
}

// Brakes a rolling body, but not in the first step of a contact, so that a bounce costs no speed.
void Body::resistRolling(float rollingFriction)
{
    if (!_rollingJoint)
        return;
    // The braking torque is the friction coefficient times radius times weight, so without gravity
    // nothing brakes.
    const float weight = _body->GetMass() * _body->GetWorld()->GetGravity().Length();
    _rollingJoint->SetMaxTorque(
        _touchingStepCount >= 2 ? std::min(rollingFriction, MAX_ROLLING_FRICTION) * _radius * weight : 0);
}

// Keeps a pendulum swinging: by itself, the library's pendulum slowly loses its swing.
void Body::keepPendulumEnergy()
{
    // Energy grows with the square of the speed, hence the root below. With 4 moving and 0.04
    // missing, the factor is about 1.005; with too much energy it falls below 1.
    const float movingEnergy = kineticEnergy(), missingEnergy = _pendulumEnergy - totalEnergy();
    // A collision rightly changes the energy, so what is left becomes the new goal.
    if (_touchingStepCount > 0)
        _pendulumEnergy = totalEnergy();
    else if (movingEnergy > 0 && movingEnergy + missingEnergy > 0)
    {
        // The factor is limited, since at the turning points there is next to no speed to scale.
        const float factor =
            std::clamp(std::sqrt((movingEnergy + missingEnergy) / movingEnergy), 0.99f, 1.01f);
        // Both speeds get the same factor, so the body still moves in a circle about its pivot.
        _body->SetLinearVelocity(factor * _body->GetLinearVelocity());
        _body->SetAngularVelocity(factor * _body->GetAngularVelocity());
    }
}

float Body::kineticEnergy() const
{
    const float mass = _body->GetMass(), spin = _body->GetAngularVelocity();
    // The library gives the inertia about the body's origin, but its linear velocity is that of
    // the center of mass. Subtracting mass times squared distance moves the inertia there.
    const float inertia = _body->GetInertia() - mass * _body->GetLocalCenter().LengthSquared();
    return (mass * _body->GetLinearVelocity().LengthSquared() + inertia * spin * spin) / 2;
}

float Body::totalEnergy() const
{
    // The second part is the energy of height. Its zero level doesn't matter, since only
    // differences are used.
    return kineticEnergy()
        - _body->GetMass() * b2Dot(_body->GetWorld()->GetGravity(), _body->GetWorldCenter());
}

void Body::updatePosition()
{
    const Point position = toUnits(_body->GetPosition());
    const float rotation = _body->GetAngle();
    // While the body doesn't move, its picture isn't touched.
    if (position == _position && rotation == _rotation)
        return;
    _position = position;
    _rotation = rotation;
    if (_picture)
    {
        _picture->setPosition(position);
        _picture->setRotation(rotation);
    }
}

} // namespace stage

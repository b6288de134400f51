/*
 * Runs a Box2D world on the owner's steps and keeps a Body for each thing in it. World::add()
 * turns stage units into metres, creates the Box2D body and wraps it in a Body. The constructor
 * has step() run at a fixed rate: it calls beforeStep() on the bodies, advances Box2D, then calls
 * afterStep(). Only after that does it report the touches that BeginContact() collected meanwhile.
 */
#include "stage/physics/World.h"

#include "stage/physics/Units.h"

#include <algorithm>
#include <iterator>
#include <utility>

namespace stage
{

namespace
{

Body& bodyOf(b2Fixture* shape)
{
    // Relies on the user data of the Box2D body holding the address of its Body. The ground has no
    // such address, but without a shape it can't touch anything.
    return *reinterpret_cast<Body*>(shape->GetBody()->GetUserData().pointer);
}

} // namespace

// Box2D keeps only the address of its listener, so this object must stay in place; World holds it
// through a unique_ptr.
struct World::Parts : b2ContactListener
{
    explicit Parts(const Forces& forces) : forces(forces), world(toMetres(forces.gravity))
    {
        world.SetContactListener(this);
    }

    void BeginContact(b2Contact* contact) override
    {
        b2Fixture *a = contact->GetFixtureA(), *b = contact->GetFixtureB();
        // Box2D by itself would take the larger value. The mean of 0.5 and 0 is 0.25.
        contact->SetRestitution((a->GetRestitution() + b->GetRestitution()) / 2);
        // Slow bodies bounce only in a world without gravity; otherwise they would never come to rest.
        if (world.GetGravity().LengthSquared() == 0)
            contact->SetRestitutionThreshold(0);
        // The listener is called after the step, since no body may change during it.
        newContacts.emplace_back(&bodyOf(a), &bodyOf(b));
    }

    Forces forces;
    b2World world;
    std::vector<std::pair<Ref<Body>, Ref<Body>>> newContacts;
};

World::World(Steps& owner, Forces forces) : _parts(std::make_unique<Parts>(forces)), _steps(owner)
{
    const b2BodyDef ground;
    _ground = _parts->world.CreateBody(&ground);
    _steps.atFixedRate(STEP_TIME, [this] { step(); });
}

World::~World()
{
    // Others may still hold bodies, so these are removed while the Box2D world exists.
    clear();
}

Ref<Body> World::add(Node& picture, Body::Kind kind)
{
    return add(kind, picture.position(), picture.rotation(), Ref(&picture));
}

Ref<Body> World::add(Body::Kind kind, Point position)
{
    return add(kind, position, 0, nullptr);
}

Ref<Body> World::add(Body::Kind kind, Point position, float rotation, Ref<Node> picture)
{
    b2BodyDef definition;
    // A kinematic body moves at its own velocity and isn't pushed by forces or hits, as a carrier
    // needs.
    definition.type = kind == Body::Kind::STATIC ? b2_staticBody
        : kind == Body::Kind::DYNAMIC            ? b2_dynamicBody
                                                 : b2_kinematicBody;
    definition.position = toMetres(position);
    definition.angle = rotation;
    definition.linearDamping = _parts->forces.drag;
    definition.angularDamping = _parts->forces.spinDrag;
    const auto body =
        Ref<Body>::adopt(new Body(*this, _parts->world.CreateBody(&definition), std::move(picture)));
    _bodies.push_back(body);
    return body;
}

std::vector<Ref<Body>> World::bodiesAt(Point point) const
{
    std::vector<Ref<Body>> found;
    std::ranges::copy_if(_bodies, std::back_inserter(found),
                         [&](const Ref<Body>& body) { return body->contains(point); });
    return found;
}

std::vector<Ref<Body>> World::movingBodies() const
{
    std::vector<Ref<Body>> found;
    std::ranges::copy_if(_bodies, std::back_inserter(found),
                         [](const Ref<Body>& body) { return !body->rests(); });
    return found;
}

void World::clear()
{
    for (const auto& body : bodies())
        body->remove();
}

void World::step()
{
    for (const auto& body : _bodies)
        body->beforeStep();
    // Velocities are solved in 8 rounds and positions in 3. Fewer would cost less, but let piles
    // sink and joints stretch.
    _parts->world.Step(STEP_TIME, 8, 3);
    for (const auto& body : _bodies)
        body->afterStep();

    // Copies, since the listener may remove bodies, and even destroy this world.
    const auto newContacts = std::exchange(_parts->newContacts, {});
    // Without a listener the collected pairs are dropped. A pair is skipped once an earlier call
    // has removed one of its bodies.
    if (const auto listener = _onContact)
        for (const auto& [a, b] : newContacts)
            if (a->isInWorld() && b->isInWorld())
                listener(*a, *b);
}

} // namespace stage

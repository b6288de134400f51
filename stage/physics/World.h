#pragma once

#include "stage/physics/Body.h"
#include "stage/time/Steps.h"

#include <functional>
#include <memory>
#include <vector>

namespace stage
{

// What acts on everything in a world.
struct Forces
{
    Point gravity{0, 600}; // units per second squared
    float drag = 0;        // 1 brakes a body to about a third of its speed in a second
    float spinDrag = 1;    // the same for its spin; without any, a pile may never come to rest
};

// A place where things fall, bounce, roll and come to rest, in the stage's units. Its bodies move by
// themselves, together with their pictures, except while the owner is paused.
//     World _world{steps()};
//     const auto ball = _world.add(*picture);     ball->addCircle(64, {.elasticity = 0.5f});
class World
{
public:
    explicit World(Steps& owner, Forces forces = {});
    ~World();
    World(const World&) = delete;
    World& operator=(const World&) = delete;

    // The body begins where its picture stands; positions are in the coordinates of the picture's parent.
    Ref<Body> add(Node& picture, Body::Kind kind = Body::Kind::DYNAMIC);
    Ref<Body> add(Body::Kind kind, Point position = {}); // without a picture
    std::vector<Ref<Body>> bodies() const { return _bodies; }
    std::vector<Ref<Body>> bodiesAt(Point point) const;
    std::vector<Ref<Body>> movingBodies() const;
    void clear();

    void pause() { _steps.pause(); }
    void resume() { _steps.resume(); }

    // Called when two bodies begin to touch.
    void onContact(std::function<void(Body&, Body&)> listener) { _onContact = std::move(listener); }

private:
    friend class Body;
    struct Parts;

    Ref<Body> add(Body::Kind kind, Point position, float rotation, Ref<Node> picture);
    void step();

    std::unique_ptr<Parts> _parts;
    b2Body* _ground; // has no shape; bodies are held by joints to it
    std::vector<Ref<Body>> _bodies;
    std::function<void(Body&, Body&)> _onContact;
    Steps _steps;
};

} // namespace stage

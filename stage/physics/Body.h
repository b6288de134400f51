#pragma once

#include "stage/base/Geometry.h"
#include "stage/display/Node.h"

#include <functional>
#include <vector>

class b2Body;
class b2FrictionJoint;
class b2Joint;

namespace stage
{

class World;

// What a shape is made of. Where two shapes touch, the mean of their elasticities and the geometric mean of
// their frictions count.
struct Material
{
    float elasticity = 0; // part of the speed that is kept in a bounce, from 0 to 1
    float friction = 1;   // against sliding
    float rollingFriction = 0.01f;
    float density = 1;
};

// A rigid thing in a World, made by World::add. Its picture moves with it. A removed body keeps its last
// position and can't be moved any more.
class Body : public Shared
{
public:
    enum class Kind
    {
        STATIC,
        DYNAMIC,
        CARRIER // moves only as follow() says, and takes along what lies on it
    };

    ~Body() override;

    // --- Shapes, in the body's own coordinates. A body can have several. When a shape is thinner than a
    // quarter of a unit, these functions return false and add nothing.
    bool addCircle(float radius, Material material = {}, Point center = {});
    bool addBox(float width, float height, Material material = {}); // around the body's origin
    bool addRect(Rect area, Material material = {});
    bool addPolygon(const std::vector<Point>& points, Material material = {}); // convex, up to 8 corners

    // --- Movement, in units, radians and seconds.
    Point position() const { return _position; }
    float rotation() const { return _rotation; }
    Point velocity() const;
    float spin() const;
    void setPosition(Point position);
    void setRotation(float radians);
    void setVelocity(Point velocity);
    void setSpin(float radiansPerSecond);
    // Replaces the mass that results from the shapes. With density 1, a square 50 units wide has the mass 1.
    void setMass(float mass);
    // Moves a carrier along `path`, which returns its position `time` seconds after this call.
    void follow(std::function<Point(double time)> path);

    // Returns whether the body lies still on something (or, without gravity, anywhere). A ball at the top of
    // its flight doesn't rest.
    bool rests() const;
    bool contains(Point point) const;

    // --- Holding the body, in one way at a time. Points are in world coordinates.
    void hang(Point pivot);  // as a pendulum, which doesn't slow down by itself
    void grab(Point finger); // holds the body softly at the point under the finger
    void pull(Point finger); // makes the grabbed body follow the finger
    void letGo();

    Node* picture() const { return _picture.get(); }
    bool isInWorld() const { return _body != nullptr; }
    void remove();

private:
    friend class World;
    Body(World& world, b2Body* body, Ref<Node> picture);

    void allowTurning(bool isAllowed);
    void beforeStep();
    void afterStep();
    void resistRolling(float rollingFriction);
    void keepPendulumEnergy();
    float kineticEnergy() const;
    float totalEnergy() const; // kinetic and potential
    void updatePosition();

    World* _world;
    b2Body* _body;
    b2FrictionJoint* _rollingJoint = nullptr; // null without a round shape
    b2Joint* _holdingJoint = nullptr;
    Ref<Node> _picture;
    Point _position;
    float _rotation = 0;
    float _radius = 0; // of the largest circle, in metres
    float _pendulumEnergy = 0;
    int _touchingStepCount = 0; // steps in a row in which it touched another body
    int _stillStepCount = 0;
    std::function<Point(double)> _path;
    double _pathTime = 0;
};

} // namespace stage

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
    float elasticity = 0; // 1 throws everything back
    float friction = 1;   // against sliding
    float rollingFriction = 0.01f;
    float density = 1;
};

// A rigid thing in a World, made by World::add. Its picture follows it. Once removed, it keeps its last
// position and can't be moved any more.
class Body : public Shared
{
public:
    enum class Kind
    {
        STATIC,
        DYNAMIC,
        CARRIER // goes its own way and takes other bodies along, see follow()
    };

    ~Body() override;

    // --- Shapes, in the body's own coordinates; any number. These return false and add nothing when the
    // shape has no area, as may come from data or a drawn line.
    bool addCircle(float radius, Material material = {}, Point center = {});
    bool addBox(float width, float height, Material material = {}); // around the body's origin
    bool addRect(Rect area, Material material = {});
    bool addPolygon(const std::vector<Point>& points, Material material = {}); // convex, up to 8 corners

    // --- Movement, in units and radians a second.
    Point position() const { return _position; }
    float rotation() const { return _rotation; }
    Point velocity() const;
    float spin() const;
    void setPosition(Point position);
    void setRotation(float radians);
    void setVelocity(Point velocity);
    void setSpin(float radiansPerSecond);
    // Replaces the mass of its shapes. With density 1, a square 50 units wide has the mass 1.
    void setMass(float mass);
    // Moves a carrier along `path`, which returns its position `time` seconds after this call.
    void follow(std::function<Point(double time)> path);

    // Returns whether the body lies still on something (or, without gravity, anywhere). A ball at the top of
    // its flight doesn't rest.
    bool rests() const;
    bool contains(Point point) const;

    // --- What holds the body, one thing at a time; points are in world coordinates.
    void hang(Point pivot);  // as a pendulum, which doesn't slow down by itself
    void grab(Point finger); // softly, at the point that is under the finger
    void pull(Point finger); // makes the grabbed body follow
    void letGo();

    Node* picture() const { return _picture.get(); }
    bool isInWorld() const { return _body != nullptr; }
    void remove();

private:
    friend class World;
    Body(World& world, b2Body* body, Ref<Node> picture);

    void setTurning(bool isAllowed);
    void beforeStep();
    void afterStep();
    void resistRolling(float rollingFriction);
    void keepEnergy();
    float kineticEnergy() const;
    float energy() const; // potential energy included
    void showPlace();

    World* _world;
    b2Body* _body;
    b2FrictionJoint* _rollingJoint = nullptr; // null without a round shape
    b2Joint* _holdingJoint = nullptr;
    Ref<Node> _picture;
    Point _position;
    float _rotation = 0;
    float _radius = 0;
    float _pendulumEnergy = 0;
    int _touchingStepCount = 0; // steps in a row in which it touched another body
    int _stillStepCount = 0;
    std::function<Point(double)> _path;
    double _pathTime = 0;
};

} // namespace stage

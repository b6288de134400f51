#pragma once

#include "app/activity/space/shared/Cliff.h"
#include "stage/physics/World.h"

namespace space
{

// What a piggy rolls over: rock, obstacles and the lines that were drawn. The course shows nothing, but moves
// the piggy's picture. Until the piggy rolls, all stands still.
class Course
{
public:
    static constexpr float PIGGY_RADIUS = 29;

    Course(stage::Steps& owner, const Cliff& cliff, const Obstacles& obstacles, stage::Node& piggy);

    // Turns a line into ground, to roll over in either direction.
    void addLine(const std::vector<stage::Point>& line);
    void roll(float spin); // radians a second, clockwise
    void stop() { _world.pause(); }
    void placeAtHome(); // upright

    bool isHome() const { return _cliff.cellAt(_piggy->position()) == _cliff.home; }
    bool hasFallen() const { return _piggy->position().y >= _cliff.height(); }
    stage::Point homePosition() const { return _cliff.footOf(_cliff.home) - stage::Point{0, PIGGY_RADIUS}; }

private:
    Cliff _cliff;
    stage::World _world;
    stage::Ref<stage::Body> _piggy;
};

} // namespace space

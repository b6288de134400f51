#pragma once

#include "app/activity/attention/shared/MovingGame.h"
#include "app/activity/attention/shared/RearMirror.h"
#include "app/activity/attention/shared/Road.h"
#include "app/kit/Ring.h"
#include "stage/display/Clip.h"

namespace attention
{

// A drive on a road of three lanes. Every three seconds an obstacle appears; a second before, the mirror
// shows on which lane. A touch beside the vehicle moves it one lane to that side. To meet a rock is right, to
// meet a road block wrong; what it passes doesn't count. Another run goes on where the last one stopped.
class RoadGame : public MovingGame
{
public:
    struct Drive
    {
        const char* vehicle; // what its pictures' names begin with
        int topSpeed;
        // The rate of its animation; by default, the speed of the drive.
        std::optional<float> framesPerSecond = {};
        bool hasRoadBlocks = false;
        // Whether the vehicle can still meet an obstacle that it is just passing.
        bool meetsLate = false;
        bool hasHeadlights = false;
        stage::Color mountains = stage::WHITE;
    };
    RoadGame(stage::Ref<GameContent> content, Drive drive);

    // Shows the sign for the next obstacle before it is due.
    void showNextSign();
    void hideSign() { _mirror->hideSign(); }

protected:
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override;
    virtual void onMet(bool isRock) { report(UPDATE_SCORE, isRock); }
    void brake() { _road->brake(); }

private:
    struct Obstacle
    {
        stage::Ref<stage::Image> picture;
        int lane = 0;
        bool isRoadBlock = false;
    };

    void addRow(const char* picture, stage::Color tint, float horizon, float partAbove);
    void addVehicle();
    void addHeadlights();
    void collectObstacles();

    void step() override;
    void show(float part) override;
    void moveObstacle();
    void leave(stage::Node& passed);
    void meetObstacle();
    void changeLane(int lane);

    Drive _drive;
    stage::Ref<Road> _road;
    stage::Ref<stage::Node> _traffic; // what stands on the road
    stage::Ref<stage::Clip> _vehicle;
    stage::Ref<RearMirror> _mirror;

    Ring<Obstacle> _obstacles;
    Obstacle _next;
    std::optional<Obstacle> _obstacle; // on the road; there is one at most
    int _obstacleWay = 0;              // in lines, from the far end
    int _lane = 1;
    int _stepsSinceObstacle = 0;
};

} // namespace attention

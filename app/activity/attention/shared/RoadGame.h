#pragma once

#include "app/activity/attention/shared/MovingGame.h"
#include "app/activity/attention/shared/RearMirror.h"
#include "app/activity/attention/shared/Road.h"
#include "app/kit/Ring.h"
#include "stage/display/Clip.h"

namespace attention
{

// A drive on a road of three lanes. Every three seconds an obstacle appears; one second earlier, the mirror
// shows its lane. A touch beside the vehicle moves it one lane to that side. Hits on rocks are correct,
// on road blocks wrong; obstacles that are passed don't count. A new run goes on where the old run stopped.
class RoadGame : public MovingGame
{
public:
    struct Drive
    {
        const char* vehicle; // the prefix of the names of the vehicle's pictures
        int topSpeed;
        // The rate of the vehicle's animation; by default, its current speed.
        std::optional<float> framesPerSecond = {};
        bool hasRoadBlocks = false;
        // Whether the vehicle can still hit an obstacle that it is just passing.
        bool canHitLate = false;
        bool hasHeadlights = false;
        stage::Color mountainTint = stage::WHITE;
    };
    RoadGame(stage::Ref<GameContent> content, Drive drive);

    // Shows in the mirror on which lane the next obstacle will appear.
    void showNextSign();
    void hideSign() { _mirror->hideSign(); }

protected:
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override;
    virtual void onHit(bool isRock) { report(UPDATE_SCORE, isRock); }
    void brake() { _road->brake(); }

private:
    struct Obstacle
    {
        stage::Ref<stage::Image> picture;
        int lane = 0;
        bool isRoadBlock = false;
    };

    void addRow(const char* pictureName, stage::Color tint, float horizon, float fractionAbove);
    void addVehicle();
    void addHeadlights();
    void collectObstacles();

    void step() override;
    void show(float stepProgress) override;
    void moveObstacle();
    void slideOut(stage::Node& passedObstacle);
    void hitObstacle();
    void changeLane(int lane);

    Drive _drive;
    stage::Ref<Road> _road;
    stage::Ref<stage::Node> _traffic; // the vehicle and the obstacles
    stage::Ref<stage::Clip> _vehicle;
    stage::Ref<RearMirror> _mirror;

    Ring<Obstacle> _obstacles;
    Obstacle _next;
    std::optional<Obstacle> _obstacle; // on the road; there is one at most
    int _linesTravelled = 0;           // how far the obstacle has come from the far end
    int _lane = 1;
    int _stepsSinceObstacle = 0;
};

} // namespace attention

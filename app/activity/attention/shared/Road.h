#pragma once

#include "app/activity/attention/shared/RoadCourse.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"

namespace attention
{

// A road of three lanes through open land: strips one above the other, each narrower than the one below it.
// Its origin is the middle of its lower edge.
class Road : public GameNode
{
public:
    static constexpr int LANES = 3;
    static constexpr float LINE_HEIGHT = 2;

    Road(stage::Ref<GameContent> content, int topSpeed);

    void advance();
    void brake() { _course.brake(); }
    int speed() const { return _course.speed(); }
    // Draws the road as it is when `stepProgress` of the next step has passed, 0 to 1.
    void show(float stepProgress);
    // Puts a node on a lane, 0 to 2, of the road as last drawn, and scales it to its distance.
    void putOnLane(stage::Node& node, int lane, float line) const;

private:
    struct Strip
    {
        float line;
        stage::Ref<stage::Quad> shade; // darkens the land beside a striped part of the road
        stage::Ref<stage::Image> road;
    };

    RoadCourse _course;
    float _stepProgress = 0;
    stage::Ref<stage::Texture> _stripedRoad, _plainRoad;
    std::vector<Strip> _strips;
};

} // namespace attention

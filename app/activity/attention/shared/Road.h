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
    // Draws it as it is when `part` of the next step has passed.
    void show(float part);
    // Stands a thing on a lane, 0 to 2, scaled to its distance, as of the last show().
    void putOnLane(stage::Node& thing, int lane, float line) const;

private:
    struct Strip
    {
        float line;
        stage::Ref<stage::Quad> shade; // of the land beside the stripes
        stage::Ref<stage::Image> road;
    };

    RoadCourse _course;
    float _part = 0;
    stage::Ref<stage::Texture> _striped, _plain;
    std::vector<Strip> _strips;
};

} // namespace attention

/*
 * Draws a road as a stack of thin strips, whose bend and stripes come from a RoadCourse. The
 * constructor creates the strips once; advance() only moves the course on, and show() then shifts
 * the strips and swaps their textures. show() also stores the progress within the step, which
 * putOnLane() uses, so a node matches the road only if it is placed after show().
 */
#include "app/activity/attention/shared/Road.h"

#include "stage/Stage.h"

using namespace stage;

namespace attention
{

namespace
{

constexpr float LANE_DISTANCE = 200;
constexpr int STRIPS_PER_LINE = 3;

float scaleAt(float line)
{
    return (640 - line) / 80 - 5.7f;
}

} // namespace

Road::Road(Ref<GameContent> content, int topSpeed)
    : GameNode(std::move(content)),
      _course(Stage::get().random(), static_cast<int>(Stage::get().height()) / 4, topSpeed),
      _stripedRoad(texture("highway")), _plainRoad(texture("highway2"))
{
    constexpr float STRIP_HEIGHT = LINE_HEIGHT / STRIPS_PER_LINE;
    // Goes from the farthest strip to the nearest, so that nearer strips are drawn over farther
    // ones.
    for (int i = RoadCourse::LINES * STRIPS_PER_LINE - 1; i >= 0; --i)
    {
        const float line = static_cast<float>(i) / STRIPS_PER_LINE;
        const auto shade =
            add<Quad>(2 * Stage::WIDTH, STRIP_HEIGHT, SHADE, 0.07f); // also covers the side margins
        shade->setPosition(-Stage::WIDTH, -line * LINE_HEIGHT - STRIP_HEIGHT);
        const auto road = add<Image>(_plainRoad);
        road->setPivot(road->width() / 2, 0);
        road->setY(-line * LINE_HEIGHT - STRIP_HEIGHT);
        // Scales only the width: nearer strips hide all of the picture but its upper edge anyway.
        road->setScale(scaleAt(line), 1);
        _strips.push_back({line, shade, road});
    }
    show(0);
}

void Road::advance()
{
    _course.advance();
}

void Road::show(float stepProgress)
{
    _stepProgress = stepProgress;
    for (const auto& [line, shade, road] : _strips)
    {
        const bool isStriped = _course.isStriped(line, stepProgress);
        shade->setVisible(isStriped);
        road->setTexture(isStriped ? _stripedRoad : _plainRoad);
        road->setX(_course.bendAt(line, stepProgress));
    }
}

void Road::putOnLane(Node& node, int lane, float line) const
{
    const float scale = scaleAt(line);
    node.setScale(scale);
    node.setPosition(_course.bendAt(line, _stepProgress)
                         + static_cast<float>(lane - 1) * LANE_DISTANCE * scale,
                     -line * LINE_HEIGHT);
}

} // namespace attention

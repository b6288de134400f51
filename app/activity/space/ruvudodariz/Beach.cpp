#include "app/activity/space/ruvudodariz/Beach.h"

#include "stage/time/Motion.h"

#include <algorithm>
#include <cmath>

using namespace stage;

namespace ruvudodariz
{

namespace
{

float number(const Json& value)
{
    return static_cast<float>(value.number());
}

Point pointOf(const Json& list, int first = 0)
{
    return {number(list[first]), number(list[first + 1])};
}

std::vector<Point> pointsOf(const Json& list)
{
    std::vector<Point> points;
    for (const Json& point : list.items())
        points.push_back(pointOf(point));
    return points;
}

} // namespace

Beach::Beach(const Json& data)
    : tree(pointOf(data["tree"])),
      ball(pointOf(data["ball"])), goal{data["goalpost"][0].text(), pointOf(data["goalpost"], 1)},
      starfishes(pointsOf(data["starfishes"]))
{
    for (const Json& block : data["ground"].items())
        ground.push_back(pointsOf(block));
    const Point shore = pointOf(data["sea"]);
    sea = {shore.x, shore.y, number(data["sea"][2]) - shore.x, number(data["sea"][3])};
    for (const Json& cloud : data["clouds"].items())
        clouds.push_back({cloud[0].integer(), pointOf(cloud, 1), cloud[3].number() < 0});
    if (const Json& jump = data["jumpcrab"]; jump.isList())
        crab = Crab{pointOf(jump), number(jump[2]), jump[3].number()};
}

float Beach::depth() const
{
    float depth = 0;
    for (const Block& block : ground)
        for (const Point corner : block)
            depth = std::max(depth, corner.y);
    return depth;
}

Point Beach::Crab::footAt(double time) const
{
    const auto part = static_cast<float>(std::fmod(time / rise, 2));
    const float height = part < 1 ? eased(Ease::CUBIC_OUT, part) : 1 - eased(Ease::CUBIC_IN, part - 1);
    return {foot.x, foot.y + (top - foot.y) * height};
}

} // namespace ruvudodariz

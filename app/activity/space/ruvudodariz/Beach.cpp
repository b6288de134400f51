/*
 * Reads a beach's layout from JSON lists and works out where its jumping crab is at a given time.
 * The constructor gathers the ground first, takes the depth from its lowest corner and only then
 * extends the ground, since strips below the screen must not count towards the depth.
 */
#include "app/activity/space/ruvudodariz/Beach.h"

#include "stage/Stage.h"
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

Point pointOf(const Json& list, int firstIndex = 0)
{
    return {number(list[firstIndex]), number(list[firstIndex + 1])};
}

std::vector<Point> pointsOf(const Json& list)
{
    std::vector<Point> points;
    for (const Json& point : list.items())
        points.push_back(pointOf(point));
    return points;
}

// Extends ground that touches an edge of the stage beyond that edge: long phones show more at the sides.
std::vector<Beach::Block> extended(std::vector<Beach::Block> ground, float depth)
{
    constexpr float BOTTOM_EXTENSION = 40;
    // The loop runs over a copy, because push_back may move the blocks of the list that it adds
    // to.
    for (const Beach::Block& block : std::vector(ground))
        for (std::size_t i = 0; i < block.size(); ++i)
        {
            const Point from = block[i], to = block[(i + 1) % block.size()];
            // An edge that lies wholly on or beyond a border gets a convex strip of its own, and
            // the block keeps its shape. An edge from (0, 300) to (0, 200) gets a strip from x = 0
            // to -OUT_OF_SIGHT.
            const Point out = std::max(from.x, to.x) <= 0 ? Point{-Stage::OUT_OF_SIGHT, 0}
                : std::min(from.x, to.x) >= Stage::WIDTH  ? Point{Stage::OUT_OF_SIGHT, 0}
                : std::min(from.y, to.y) >= depth         ? Point{0, BOTTOM_EXTENSION}
                                                          : Point{};
            if (out != Point{})
                ground.push_back({from, from + out, to + out, to});
        }
    return ground;
}

} // namespace

Beach::Beach(const Json& data)
    : tree(pointOf(data["tree"])),
      ball(pointOf(data["ball"])), goal{data["goalpost"][0].text(), pointOf(data["goalpost"], 1)},
      starfishes(pointsOf(data["starfishes"]))
{
    for (const Json& block : data["ground"].items())
        ground.push_back(pointsOf(block));
    for (const Block& block : ground)
        for (const Point corner : block)
            depth = std::max(depth, corner.y);
    ground = extended(std::move(ground), depth);
    const Point seaCorner = pointOf(data["sea"]);
    // The third number is the right edge, not the width: [100, 300, 500, 80] gives a sea 400 wide
    // and 80 high.
    sea = {seaCorner.x, seaCorner.y, number(data["sea"][2]) - seaCorner.x, number(data["sea"][3])};
    for (const Json& cloud : data["clouds"].items())
        clouds.push_back({cloud[0].integer(), pointOf(cloud, 1), cloud[3].number() < 0});
    if (const Json& crabData = data["jumpcrab"]; crabData.isList())
        crab = Crab{pointOf(crabData), number(crabData[2]), crabData[3].number()};
}

Point Beach::Crab::footAt(double time) const
{
    // The phase is below 1 on the way up and from 1 to 2 on the way down. With a riseTime of 0.5,
    // a time of 0.75 gives 1.5, where the crab is still at 0.875 of its height.
    const auto phase = static_cast<float>(std::fmod(time / riseTime, 2));
    const float relativeHeight =
        phase < 1 ? eased(Ease::CUBIC_OUT, phase) : 1 - eased(Ease::CUBIC_IN, phase - 1);
    return {foot.x, foot.y + (topY - foot.y) * relativeHeight};
}

} // namespace ruvudodariz

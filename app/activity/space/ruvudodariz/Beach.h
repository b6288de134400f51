#pragma once

#include "stage/base/Geometry.h"
#include "stage/data/Json.h"

#include <optional>
#include <string>
#include <vector>

namespace ruvudodariz
{

// The layout of a beach, as the data document says it. Each y is measured down from the top of the ground.
struct Beach
{
    using Block = std::vector<stage::Point>;
    struct Cloud
    {
        int pictureIndex;
        stage::Point place;
        bool isMirrored;
    };
    struct Goal
    {
        std::string pictureName;
        stage::Point place; // upper left corner

        bool opensToTheLeft() const { return pictureName == "goalpost"; }
        // A ball whose middle is in this area is in the goal.
        stage::Rect innerArea() const
        {
            return {place.x + (opensToTheLeft() ? 10.f : 70.f), place.y + 20, 40, 170};
        }
    };
    struct Crab
    {
        stage::Point foot;
        float topY;      // of the foot, at the top of a jump
        double riseTime; // seconds from the ground to the top

        stage::Point footAt(double time) const;
    };

    explicit Beach(const stage::Json& data);

    std::vector<Block> ground; // convex blocks, which may touch
    float depth = 0;           // the y of the screen's lower edge, on which the ground stands
    stage::Rect sea;
    stage::Point tree; // its foot
    std::vector<Cloud> clouds;
    stage::Point ball;
    Goal goal;
    std::vector<stage::Point> starfishes;
    std::optional<Crab> crab;
};

} // namespace ruvudodariz

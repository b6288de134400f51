#pragma once

#include "app/activity/space/ruvudodariz/Beach.h"
#include "stage/display/Shape.h"

namespace ruvudodariz
{

// The flat soft shadow of a thing on the sand below it, the fainter the higher the thing is.
class Shadow : public stage::Shape
{
public:
    // `footOffset`: how far the thing reaches below its position.
    Shadow(std::vector<Beach::Block> ground, const stage::Node& thing, float width, float footOffset = 0);

private:
    void follow(const stage::Node& thing, float footOffset);

    std::vector<Beach::Block> _ground;
};

} // namespace ruvudodariz

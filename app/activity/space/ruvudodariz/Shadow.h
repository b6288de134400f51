#pragma once

#include "app/activity/space/ruvudodariz/Beach.h"
#include "stage/display/Shape.h"

namespace ruvudodariz
{

// The flat soft shadow of something on the sand below it, the fainter the higher that is.
class Shadow : public stage::Shape
{
public:
    // `feet`: how far below its position the thing ends.
    Shadow(std::vector<Beach::Block> ground, const stage::Node& thing, float width, float feet = 0);

private:
    void follow(const stage::Node& thing, float feet);

    std::vector<Beach::Block> _ground;
};

} // namespace ruvudodariz

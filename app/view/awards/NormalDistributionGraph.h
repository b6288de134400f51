#pragma once

#include "app/view/score/Hill.h"
#include "stage/data/Json.h"

namespace awards
{

// Shows how the player's number of stars this month compares with all players' numbers.
class NormalDistributionGraph : public stage::Node
{
public:
    NormalDistributionGraph(float width, float height);

    void update(); // reads everybody's stars again

private:
    void draw(const stage::Json& histogram);

    stage::Ref<score::Hill> _hill;
    stage::Ref<stage::Node> _star;
    stage::Ref<stage::Text> _standingText;
};

} // namespace awards

#pragma once

#include "app/view/score/Hill.h"
#include "app/view/score/Kestrel.h"

namespace analyzer
{

// The distribution of all players' BPIs as a hill, with 50 in the middle. A kestrel marks the player's BPI.
class NDGraph : public stage::Node
{
public:
    NDGraph(float width, float height);

    void update(double bpi);

private:
    float _width;
    stage::Ref<score::Hill> _hill;
    stage::Ref<score::Kestrel> _kestrel;
    stage::Ref<stage::Text> _txtRank;
};

} // namespace analyzer

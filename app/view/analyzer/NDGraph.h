#pragma once

#include "app/view/score/Hill.h"
#include "app/view/score/Kestrel.h"

namespace analyzer
{

// The player's BPI among all players' BPIs, with 50 in the middle. The kestrel marks the player's place.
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

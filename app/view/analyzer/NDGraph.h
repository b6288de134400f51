#pragma once

#include "app/view/score/Hill.h"
#include "app/view/score/Kestrel.h"

namespace analyzer
{

// The player's BPI among those of the whole world, with 50 in the middle. The kestrel marks its place.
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

#pragma once

#include "app/activity/observation/shared/OddOneOut.h"

namespace twinklestar
{

// Stars fly into the sky, one of them without a twin.
class Game : public observation::OddOneOut
{
public:
    using OddOneOut::OddOneOut;

protected:
    void bringIn(int level) override;
    void sendAway(stage::Node& star, int i) override;
};

} // namespace twinklestar

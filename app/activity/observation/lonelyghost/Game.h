#pragma once

#include "app/activity/observation/shared/OddOneOut.h"

namespace lonelyghost
{

// Eight ghosts drop in, in groups with one face each; one ghost is alone.
class Game : public observation::OddOneOut
{
public:
    using OddOneOut::OddOneOut;

    void stop() override; // sends all ghosts away

protected:
    void bringIn(int level) override;
    void sendAway(stage::Node& ghost, int i) override;
};

} // namespace lonelyghost

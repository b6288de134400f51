#pragma once

#include "app/activity/observation/shared/OddOneOut.h"

namespace lonelyghost
{

// Eight ghosts drop in. The ghosts of a group share a face; only one has a face of its own.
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
